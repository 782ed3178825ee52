import { StyleSheet, View } from 'react-native';
import type { UnlistedHolding } from '@/api/unlistedRecords';
import { Card, Divider } from '@/components/common/Card';
import { Picture } from '@/components/common/Picture';
import { Svg } from '@/components/common/Svg';
import { SeparatedRow } from '@/components/common/text/SeparatedRow';
import { ShortText } from '@/components/common/text/ShortText';
import { gainColor } from '@/theme/gainColor';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatNumber, formatPercent, MISSING } from '@/utils/figures';
import { formatRupees } from '@/utils/money';
import { CardFigure } from './CardFigure';
import { ListedBadge } from './ListedBadge';
import { NewsLine } from './NewsLine';
import { averagePrice, formatReturn, formatValue, newsForHolders } from './shareHoldings';
import { UnlistedSharesOffer } from './UnlistedSharesOffer';
import { useOpenShare } from './useOpenShare';

const MAX_NAME_LENGTH = 15;

interface Props {
  holding: UnlistedHolding;
}

/** What the user holds of one share. */
export function ShareCard({ holding }: Props) {
  const { product, price, currentMTM, amountInvested, profitInAmount, profitInPerc } = holding;
  const hasOffer = product?.offerOnShare?.enable && !!product.offerOnShare.text;
  const news = newsForHolders(product?.blogs);
  return (
    <Card>
      <Head holding={holding} />
      {product?.shareState === 'listed' && (
        <>
          <ListedBadge />
          <Divider />
        </>
      )}
      <View style={styles.row}>
        <CardFigure
          label="CURRENT VALUE"
          value={currentMTM === undefined ? '0' : formatRupees(currentMTM)}
        />
        <CardFigure label="UNITS" value={formatNumber(price?.units, { style: 'plain' })} />
      </View>
      <View style={styles.row}>
        <CardFigure label="INVESTED" value={formatValue(amountInvested)} />
        <CardFigure
          label="ABSOLUTE RETURNS"
          value={formatReturn(profitInAmount)}
          valueColor={gainColor(profitInAmount, 'mid')}
        >
          <Text
            defaultStyle={TextStyles.Paragraph.Regular['2XS']}
            color={gainColor(profitInPerc, 'mid')}
          >
            {`(${formatPercent(profitInPerc, { style: 'fixed', signed: true })})`}
          </Text>
        </CardFigure>
      </View>
      {hasOffer && <UnlistedSharesOffer item={holding} />}
      {news && <NewsLine item={news} style={!hasOffer && styles.lower} />}
    </Card>
  );
}

function Head({ holding }: Props) {
  const { product, price } = holding;
  const openShare = useOpenShare(product);
  const { logoUrl, displayName: name = MISSING } = product?.company ?? {};
  return (
    <View style={styles.head}>
      {logoUrl && <Picture uri={logoUrl} style={styles.logo} />}
      <View style={styles.texts}>
        <ShortText role="heading" length={MAX_NAME_LENGTH} defaultStyle={TextStyles.Title['3XS']}>
          {name}
        </ShortText>
        <SeparatedRow>
          <Price label="Avg. price" value={averagePrice(holding)} />
          <Price label="LTP" value={price?.unitPrice} />
        </SeparatedRow>
      </View>
      <Svg icon="arrow-narrow-right" aria-label={`Open ${name}`} onPress={openShare} />
    </View>
  );
}

const Price = ({ label, value }: { label: string; value?: number }) => (
  <Text defaultStyle={TextStyles.Paragraph.Regular.XS} color="dim">
    {`${label} ${formatRupees(value)}`}
  </Text>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: Space.S6 },
  logo: { width: 44, height: 44 },
  texts: { flex: 1, gap: Space.S2 },
  row: { flexDirection: 'row', gap: Space.S6 },
  lower: { marginTop: Space.S5 },
});
