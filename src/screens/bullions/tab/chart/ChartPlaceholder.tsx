/*
 * Draws loading blocks in the arrangement of the chart section: heading, change, a framed area for
 * the line and the periods. `Chart` shows it while the first history of a metal is loading. The
 * last row maps `PERIODS`, so a new period adds a block here too.
 */
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { PERIODS } from './priceHistory';

export function ChartPlaceholder() {
  const { theme } = useTheme();
  return (
    <View style={styles.section}>
      <SkeletonLoader width={120} height={26} borderRadius={Radius.XS} />
      <View style={styles.change}>
        <SkeletonLoader width={76} height={31} borderRadius={Radius.XS} />
        <SkeletonLoader width={30} height={23} borderRadius={Radius.XS} />
        <SkeletonLoader width={16} height={16} borderRadius={8} />
      </View>
      <View style={[styles.line, { borderColor: Color.Stroke.default[theme] }]} />
      <View style={styles.periods}>
        {PERIODS.map((period) => (
          <SkeletonLoader key={period} width="16%" height={36} borderRadius={Radius.M} />
        ))}
      </View>
    </View>
  );
}

/**
 * Five blocks of 16% fill 80% of the row, and `space-between` spreads the other 20% over four gaps
 * of 5%. A seventh period would no longer fit.
 */
const styles = StyleSheet.create({
  section: { gap: Space.S5 },
  change: { flexDirection: 'row', alignItems: 'center', gap: Space.S5 },
  line: { height: 220, borderWidth: 1, borderRadius: Radius.XL },
  periods: { flexDirection: 'row', justifyContent: 'space-between' },
});
