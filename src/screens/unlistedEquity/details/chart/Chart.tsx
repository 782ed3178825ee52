/*
 * Shows one share's name, price summary, price history and period chips. The chosen period lives
 * in `Chart` and goes down to both the summary and the history, which load their own data, so one
 * press on a chip updates the two together. The history measures its own width first and draws the
 * line only once there are both a width and points.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { UnlistedEquityAsset } from '@/api/unlistedRecords';
import { LineChart } from '@/components/common/charts/LineChart';
import { PillTabs } from '@/components/common/tabs/PillTabs';
import { useTheme } from '@/theme/ThemeContext';
import { Color, GlobalColors, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { formatRupees } from '@/utils/money';
import { PriceSummary } from './PriceSummary';
import { PERIODS, type Period } from './periods';
import { useUnlistedGraphData } from './useUnlistedGraphData';

/**
 * Used for the container as well as the line, so the space is taken up before there is anything to
 * draw and the chips below don't move.
 */
const HEIGHT = 200;

interface Props {
  assetDetails?: UnlistedEquityAsset;
}

/** A share's price, with its change and its history over a chosen period. */
export function Chart({ assetDetails }: Props) {
  const { theme } = useTheme();
  const [period, setPeriod] = useState<Period>('1Y');

  // Until the asset is there, neither child is mounted, so nothing is requested for it.
  if (!assetDetails) {
    return <ActivityIndicator color={Color.Icon.brand.primary[theme]} aria-label="Loading" />;
  }
  return (
    <View style={styles.section}>
      <View>
        <Text defaultStyle={TextStyles.Title['3XS']} role="heading">
          {assetDetails.company?.displayName ?? MISSING}
        </Text>
        <PriceSummary asset={assetDetails} period={period} />
      </View>
      <PriceHistory isin={assetDetails.ISIN ?? ''} period={period} />
      <PillTabs aria-label="Period" titles={PERIODS} activeTitle={period} onSelect={setPeriod} />
    </View>
  );
}

/** Moves the label inwards near the edges. `position` runs from 0 at the left to 1 at the right. */
function labelShift(position: number) {
  // With 11 points, index 1 is at 0.1 and shifts by 40, index 5 is at 0.5 and stays, and index 9
  // is at 0.9 and shifts by -60. Exactly 0.2 and 0.8 count as the middle.
  if (position < 0.2) return 40;
  return position > 0.8 ? -60 : 0;
}

function PriceHistory({ isin, period }: { isin: string; period: Period }) {
  const { theme } = useTheme();
  // Stays 0 until the first layout. The outer view is therefore rendered even without data, as it
  // is what reports the width.
  const [width, setWidth] = useState(0);
  const { filteredData } = useUnlistedGraphData({ isin, period });

  return (
    <View style={styles.history} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {width > 0 && filteredData.length > 0 && (
        <LineChart
          key={period}
          aria-label="Price history"
          points={filteredData}
          width={width}
          height={HEIGHT}
          lowest={0}
          color={Color.Stroke.brand.primary[theme]}
          areaColor={GlobalColors['natural-green'][500]}
          stripColor="#4B4949"
          entryDuration={1000}
          label={{
            // The label joins the point's value and its date, so it needs no lookup in
            // `filteredData`.
            text: ({ value, date }) => `${formatRupees(value, { style: 'plain' })} | ${date}`,
            width: 120,
            lift: 90,
            // The last index gives 1. A single point gives 0 / 0, which is NaN; it fails both
            // comparisons in `labelShift`, so the label isn't shifted.
            shift: (index) => labelShift(index / (filteredData.length - 1)),
            style: [styles.label, { backgroundColor: Color.Fill.secondary[theme] }],
            textStyle: [styles.labelText, { color: Color.Text.mid[theme] }],
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: Space.S6 },
  history: { height: HEIGHT },
  label: { paddingVertical: Space.S3, borderRadius: Radius.XS },
  labelText: { ...TextStyles.Compact.Regular['2XS'], textAlign: 'center' },
});
