import { StyleSheet, View } from 'react-native';
import type { UnlistedEquityAsset, UnlistedPriceDiff } from '@/api/unlistedRecords';
import { Picture } from '@/components/common/Picture';
import { Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { describePriceChange } from '../priceChange';

interface Props {
  asset: UnlistedEquityAsset;
  price: string;
  /** Over the last month. */
  priceChange?: UnlistedPriceDiff;
}

export function PriceHeader({ asset: { company, isBasket }, price, priceChange }: Props) {
  const change = describePriceChange(priceChange);
  return (
    <View style={[styles.header, !isBasket && styles.row]}>
      <Picture uri={company?.logoUrl} style={[styles.logo, isBasket && styles.wide]} />
      <View style={styles.texts}>
        <Text defaultStyle={TextStyles.Compact.Medium.S}>{company?.displayName}</Text>
        <View style={styles.figures}>
          <Text defaultStyle={TextStyles.Title.XS}>{price}</Text>
          {!isBasket && (
            <Text defaultStyle={TextStyles.Compact.Medium.XS} style={{ color: change.color }}>
              {change.text} <Text color="dim">1M</Text>
            </Text>
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: Space.S6 },
  row: { flexDirection: 'row', alignItems: 'center' },
  logo: { width: 48, height: 48, borderRadius: Radius.M },
  wide: { width: 120 },
  texts: { flexShrink: 1 },
  figures: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: Space.S5 },
});
