import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LineChart } from '@/components/common/charts/LineChart';
import { Tabs } from '@/components/common/tabs/Tabs';
import { CONTENT_WIDTH } from '@/constants/metrics';
import { useTheme } from '@/theme/ThemeContext';
import { Color, GlobalColors, Radius } from '@/theme/tokens';
import { TextStyles } from '@/theme/typography';
import { formatDate } from '@/utils/dates';
import { formatRupees } from '@/utils/money';
import { Case } from '../Case';

interface Price {
  value?: number;
  date: string;
}

const DAY_MS = 24 * 60 * 60 * 1000;

/** Deterministic pseudo-random daily prices. */
function history(days: number, from: number, seed: number): Price[] {
  let value = from;
  let random = seed;
  return Array.from({ length: days }, (_, day) => {
    random = (random * 16807) % 2147483647;
    value *= 1 + (random / 2147483647 - 0.485) * 0.03;
    const date = Date.UTC(2026, 2, 31) - (days - 1 - day) * DAY_MS;
    return {
      value: Math.round(value * 100) / 100,
      date: formatDate(date, 'ISO', 'M/D/YY'),
    };
  });
}

const PERIODS = { '1M': 30, '1Y': 365, '3Y': 1095 };
const SHARE = history(1095, 900, 7);
const GOLD = history(52, 9400, 42);

export default function Charts() {
  const { theme } = useTheme();
  const [period, setPeriod] = useState<keyof typeof PERIODS>('3Y');
  const points = SHARE.slice(-PERIODS[period]);
  const gold = (prices: Price[], name: string) => (
    <LineChart
      aria-label={name}
      points={prices}
      width={CONTENT_WIDTH}
      height={190}
      color={Color.Icon.brand.primary[theme]}
      label={{
        text: ({ value, date }) => `${date}\n${formatRupees(value, { style: 'plain' })}`,
        width: 80,
        lift: 100,
        shift: (index) => (index < prices.length / 3 ? 50 : -50),
        style: [styles.box, { backgroundColor: Color.Fill.brand['primary-light'][theme] }],
        textStyle: TextStyles.Compact.Regular.XS,
      }}
    />
  );

  return (
    <>
      <Case name="LineChart: scale from zero, area, strip, 3 years of days; touch or press it">
        <LineChart
          key={period}
          aria-label="Price of the share"
          points={points}
          width={CONTENT_WIDTH}
          height={200}
          lowest={0}
          color="rgba(241, 93, 42, 1)"
          areaColor={GlobalColors['natural-green'][500]}
          stripColor="#4B4949"
          entryDuration={1000}
          label={{
            text: ({ value, date }) => `${formatRupees(value)} | ${date}`,
            width: 100,
            lift: 90,
            textStyle: styles.small,
          }}
        />
        <Tabs
          type="ButtonFilledTab"
          size="md"
          tabs={Object.keys(PERIODS).map((value) => ({ title: value, value }))}
          activeTab={period}
          onTabPress={(value) => setPeriod(value as keyof typeof PERIODS)}
        />
      </Case>
      <Case name="LineChart: line and label only, scale from the lowest point">
        {gold(GOLD, 'Price of gold')}
      </Case>
      <Case name="LineChart: one point; none">
        <View style={styles.low}>{gold(GOLD.slice(0, 1), 'One price')}</View>
        {gold([], 'No prices')}
      </Case>
    </>
  );
}

const styles = StyleSheet.create({
  small: { fontSize: 10, textAlign: 'center', color: 'grey' },
  box: { padding: 6, borderRadius: Radius.S },
  low: { height: 190 },
});
