import { StyleSheet, View } from 'react-native';
import type { UnlistedEquityAsset } from '@/api/unlistedRecords';
import { Collapsible } from '@/components/common/Collapsible';
import { PageList } from '@/components/common/lists/PageList';
import { Picture } from '@/components/common/Picture';
import { Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { formatRupees } from '@/utils/money';
import { CompanySections } from '../company/CompanySections';
import { PriceSpinner } from '../company/PriceSpinner';
import { useOutlines } from '../company/useOutlines';
import { useConstituentQuotes } from './useConstituentQuotes';

export function BasketProducts({ basket }: { basket: UnlistedEquityAsset }) {
  const { card, lineAbove } = useOutlines();
  const constituents = basket.basketConstituents ?? [];
  const { getUnit, isLoading } = useConstituentQuotes(constituents);
  return (
    <View style={card}>
      <Text role="heading" defaultStyle={TextStyles.Title['3XS']} style={styles.heading}>
        Unlisted High Returns Basket
      </Text>
      <PageList
        keepsRows
        data={constituents}
        estimatedRowHeight={82}
        keyExtractor={({ ISIN }, index) => ISIN ?? String(index)}
        renderItem={(item) => {
          const price = getUnit(item.ISIN);
          return (
            <Collapsible
              style={lineAbove}
              title={(isOpen) => (
                <ProductTitle item={item} isOpen={isOpen} price={price} isLoading={isLoading} />
              )}
            >
              <CompanySections
                isConstituent
                item={item}
                currentPrice={price}
                currentPriceLoading={isLoading}
              />
            </Collapsible>
          );
        }}
      />
    </View>
  );
}

interface TitleProps {
  item: UnlistedEquityAsset;
  isOpen: boolean;
  price?: number;
  isLoading: boolean;
}

function ProductTitle({ item: { ISIN, company }, isOpen, price, isLoading }: TitleProps) {
  return (
    <View style={styles.product}>
      <Picture uri={company?.logoUrl} style={styles.logo} />
      <View style={styles.texts}>
        <Text defaultStyle={TextStyles.Compact.Semibold.S}>{company?.displayName ?? MISSING}</Text>
        <View style={styles.subtitle}>
          <Text color="mid" defaultStyle={TextStyles.Compact.Regular.XS} style={styles.label}>
            {isOpen ? (company?.sector ?? MISSING) : 'Current Price :'}
          </Text>
          {!isOpen && isLoading && <PriceSpinner />}
          {!isOpen && !isLoading && !!ISIN && (
            <Text defaultStyle={TextStyles.Compact.Semibold.XS}>
              {formatRupees(price, { style: 'plain' })}
            </Text>
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { paddingVertical: Space.S7 },
  product: { flexDirection: 'row', alignItems: 'center', gap: Space.S6 },
  logo: { width: 50, height: 50, borderRadius: Radius.M },
  texts: { flex: 1, gap: Space.S2 },
  subtitle: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: Space.S3,
    minHeight: 20,
  },
  label: { flexShrink: 1 },
});
