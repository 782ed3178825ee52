/*
 * Draws the price trend of the active metal: the change in percent, the line and the tabs that
 * choose the period. The stored history becomes sorted points, which are cut to the period and
 * thinned out; the figure and the line both use that same result, so they agree on where the
 * period starts. Only the period and the measured width are local state.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BullionPricePoint } from '@/api/bullionRecords';
import { LineChart } from '@/components/common/charts/LineChart';
import { PillTabs } from '@/components/common/tabs/PillTabs';
import { useAppSelector } from '@/store/store';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatPercent } from '@/utils/figures';
import { formatRupees } from '@/utils/money';
import { ChartPlaceholder } from './ChartPlaceholder';
import {
  changeOver,
  filterPricesByPeriod,
  PERIODS,
  type Period,
  type PricePoint,
  toPricePoints,
} from './priceHistory';

const HEIGHT = 190;
const LABEL_WIDTH = 80;
/**
 * A constant keeps the same reference from render to render, which a literal `[]` in the component
 * would not.
 */
const NO_HISTORY: BullionPricePoint[] = [];

/** How the price of the active metal has developed over a chosen period. */
export function Chart() {
  // Prices are stored per product code, so another metal brings its own history, or undefined if
  // it has none yet.
  const history = useAppSelector(({ bullions }) => bullions.prices[bullions.activeProductCode]);
  const isLoading = useAppSelector(
    ({ bullions }) => bullions.isFetchingBuyPrice[bullions.activeProductCode] === true,
  );
  const [period, setPeriod] = useState<Period>('1Y');
  // Separate steps, so that another period doesn't read and sort the whole history again.
  const points = toPricePoints(history ?? NO_HISTORY);
  // Thinning keeps the first and the last point of the period, so `changeOver` gets the same
  // result from these as from all the points in it.
  const shown = filterPricesByPeriod(points, period);

  // A reload with a history in the store leaves the chart in place. If loading has ended without
  // one, the section appears with a change of 0 and no line.
  if (isLoading && !history) return <ChartPlaceholder />;
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Text role="heading" defaultStyle={TextStyles.Title.XS}>
          Price trend
        </Text>
        <Change percent={changeOver(shown, period)} period={period} />
      </View>
      <PriceLine points={shown} />
      <PillTabs aria-label="Period" titles={PERIODS} activeTitle={period} onSelect={setPeriod} />
    </View>
  );
}

function Change({ percent, period }: { percent?: number; period: Period }) {
  // Picks between rise and fall only. Zero and undefined are both falsy below and get the default
  // colour, so -3.2 is shown as an error but 0 is not.
  const color = (percent ?? 0) > 0 ? 'validation.success' : 'validation.error';
  return (
    <View style={styles.change}>
      <Text defaultStyle={TextStyles.Title.S} color={percent ? color : 'default'}>
        {formatPercent(percent, { style: 'grouped', signed: true })}
      </Text>
      <Text defaultStyle={TextStyles.Compact.Regular.S} color="dim">
        {period}
      </Text>
    </View>
  );
}

function PriceLine({ points }: { points: PricePoint[] }) {
  const { theme } = useTheme();
  // Zero until the first layout. `LineChart` needs a width in numbers, so it is left out until
  // `onLayout` has measured the container.
  const [width, setWidth] = useState(0);
  return (
    <View style={styles.line} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {width > 0 && points.length > 0 && (
        <LineChart
          aria-label="Price history"
          points={points}
          width={width}
          height={HEIGHT}
          color={Color.Icon.brand.primary[theme]}
          label={{
            // The line break puts the date above the price.
            text: ({ value, time }) =>
              `${dayjs(time).format('MM/DD/YYYY')}\n${formatRupees(value, { style: 'plain' })}`,
            width: LABEL_WIDTH,
            lift: 100,
            // Moves the label by half its width, with the sign chosen by the point's position: of
            // 30 points, 0 to 9 get 40 and 10 to 29 get -40.
            shift: (index) => (index < points.length / 3 ? LABEL_WIDTH / 2 : -LABEL_WIDTH / 2),
            style: [styles.label, { backgroundColor: Color.Canvas.alternate[theme] }],
            textStyle: [
              styles.labelText,
              { backgroundColor: Color.Fill.brand['primary-light'][theme] },
            ],
          }}
        />
      )}
    </View>
  );
}

/**
 * `line` has the chart's height even while it is empty, so the period tabs don't jump when the
 * line appears.
 */
const styles = StyleSheet.create({
  section: { gap: Space.S7 },
  header: { gap: Space.S3 },
  change: { flexDirection: 'row', alignItems: 'baseline', gap: Space.S5 },
  line: { height: HEIGHT },
  label: { borderRadius: Radius.M, overflow: 'hidden' },
  labelText: {
    ...TextStyles.Compact.Medium.XS,
    paddingVertical: Space.S4,
    textAlign: 'center',
  },
});
