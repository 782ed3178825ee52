import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { UnlistedPriceQuote } from '@/api/unlistedRecords';
import { ClosableSheet } from '@/components/common/sheets/ClosableSheet';
import { fitLineBreaks } from '@/constants/metrics';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatNumber } from '@/utils/figures';
import { formatRupees } from '@/utils/money';

interface Props {
  isVisible: boolean;
  setStaggeredPriceModalVisible(isVisible: boolean): void;
  staggeredPrice: NonNullable<UnlistedPriceQuote['benefits']>['staggeredPrice'];
}

const PLAIN = { style: 'plain' } as const;

/** The price ladder: the rate per share for each band of quantities. */
export function StaggeredPriceModal({
  isVisible,
  setStaggeredPriceModalVisible,
  staggeredPrice,
}: Props) {
  const { theme } = useTheme();
  const bands = staggeredPrice?.priceLadder ?? [];
  return (
    <ClosableSheet
      isOpen={isVisible}
      label="Discounts by quantity"
      backdrop="rgba(0, 0, 0, 0.8)"
      onClose={() => setStaggeredPriceModalVisible(false)}
    >
      <Text role="heading" defaultStyle={TextStyles.Compact.Semibold.M} style={styles.title}>
        {fitLineBreaks('Get additional discount on purchasing\nhigher number of units')}
      </Text>
      <LinearGradient
        colors={[Color.Fill.tertiary[theme], Color.Fill.secondary[theme]]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.row}
      >
        <Text defaultStyle={TextStyles.Compact.Semibold.S}>Quantity</Text>
        <Text defaultStyle={TextStyles.Compact.Semibold.S}>Rate/Share</Text>
      </LinearGradient>
      <ScrollView>
        {bands.map(([lowest, highest, , rate], index) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: bands have no id and keep their order
            key={index}
            style={[styles.row, styles.band, { borderBottomColor: Color.Stroke.default[theme] }]}
          >
            <Text defaultStyle={TextStyles.Compact.Regular.S}>
              {`${formatNumber(lowest, PLAIN)} - ${formatNumber(highest, PLAIN)}`}
            </Text>
            <Text defaultStyle={TextStyles.Compact.Bold.S}>{formatRupees(rate, PLAIN)}</Text>
          </View>
        ))}
      </ScrollView>
    </ClosableSheet>
  );
}

const styles = StyleSheet.create({
  title: { paddingBottom: Space.S8, paddingHorizontal: Space.S5, textAlign: 'center' },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: Space.S7,
    padding: Space.S6,
  },
  band: { borderBottomWidth: 1 },
});
