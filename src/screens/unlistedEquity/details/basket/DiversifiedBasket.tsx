import type { UnlistedEquityAsset } from '@/api/unlistedRecords';
import { Collapsible } from '@/components/common/Collapsible';
import { Text, TextStyles } from '@/theme/typography';
import { useOutlines } from '../company/useOutlines';

const extractCompanyInfo = ({ basketConstituents = [] }: UnlistedEquityAsset) =>
  basketConstituents.map(({ company }) => ({
    title: company?.displayName ?? '',
    description: company?.description ?? '',
  }));

export function DiversifiedBasket({ basket }: { basket: UnlistedEquityAsset }) {
  const { card } = useOutlines();
  return (
    <Collapsible title="About the Diversified Basket" style={card}>
      {extractCompanyInfo(basket).map(({ title, description }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: companies never change their order
        <Text key={index} color="mid" defaultStyle={TextStyles.Paragraph.Regular.S}>
          <Text defaultStyle={TextStyles.Paragraph.Semibold.S}>{title}:</Text> {description}
        </Text>
      ))}
    </Collapsible>
  );
}
