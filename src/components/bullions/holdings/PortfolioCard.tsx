/*
 * Sums up the whole portfolio: the value and the invested amount of all metals together, then the
 * weight of each metal held. The amounts come from `useHolding` under the code 'ALL', while the
 * weights are worked out per product from `useHoldings`. It draws nothing when no metal is held.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/common/Picture';
import { heldWeight } from '@/store/bullions/orderedWeight';
import { useAppSelector } from '@/store/store';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatGrams } from '@/utils/figures';
import { CURRENT_VALUE_HINT, HoldingFigure, INVESTED_HINT } from './HoldingFigure';
import { useHolding, useHoldings } from './useHolding';

/** What the user holds of all metals together. */
export function PortfolioCard() {
  const { theme } = useTheme();
  const products = useAppSelector(({ bullions }) => bullions.products);
  // Passed to `heldWeight` in place of the whole bullions state, which would redraw this card at
  // every new price.
  const holdings = useHoldings();
  // While an order is still missing from the totals both amounts are undefined, and the figures
  // say 'Updating...' instead.
  const { currentValue, invested } = useHolding('ALL');
  // A weight of 0 is falsy and drops the metal: with 1.5 for XAU and 0 for XAG, only XAU is
  // listed.
  const held = products.filter(({ code }) => heldWeight(holdings, code));
  // Has to follow the hooks above. The page still invites the user to invest, through the empty
  // card below its tabs.
  if (held.length === 0) return null;

  return (
    <View style={[styles.card, { backgroundColor: Color.Fill.default[theme] }]}>
      <View style={styles.row}>
        <HoldingFigure
          label="Current value"
          hint={CURRENT_VALUE_HINT}
          value={currentValue}
          valueStyle={TextStyles.Compact.Bold.L}
        />
        <HoldingFigure
          label="Invested"
          hint={INVESTED_HINT}
          value={invested}
          valueStyle={TextStyles.Compact.Medium.L}
        />
      </View>
      <View style={styles.weight}>
        <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid">
          Weight
        </Text>
        <View style={styles.metals}>
          {held.map(({ code, name, image }) => (
            <View key={code} style={styles.metal}>
              <Picture uri={image} alt={name} style={styles.image} />
              <Text defaultStyle={TextStyles.Compact.Medium.S}>
                {formatGrams(heldWeight(holdings, code))}
              </Text>
            </View>
          ))}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: Space.S7,
    padding: Space.S7,
    borderRadius: Radius.XL,
    boxShadow: '0 1px 4px rgba(14, 15, 23, 0.16)',
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: Space.S7 },
  weight: { gap: Space.S4 },
  metals: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Space.S9, rowGap: Space.S5 },
  metal: { flexDirection: 'row', alignItems: 'center', gap: Space.S5 },
  image: { width: 30, height: 30 },
});
