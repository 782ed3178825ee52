import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatAmount } from '@/theme/formatAmount';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, type TextColor, TextStyles } from '@/theme/typography';
import { formatPercent } from '@/utils/figures';
import { gainColor } from '../parts/ReturnText';
import type { PortfolioType } from '../portfolioType';
import { DashboardStrip } from './DashboardStrip';
import {
  depositFigures,
  overallFigures,
  type ReturnFigures,
  shareFigures,
  type Totals,
} from './overviewFigures';

interface Props extends Totals {
  portfolioType: PortfolioType;
  /** Products that the sums lack, since they could not be loaded. */
  missing?: readonly string[];
  /** Opens the deposit partner's dashboard. */
  invokeUpswingInvestment(): void;
}

/** What the user's investments are worth: all of them, the shares or the deposits. */
export function PortfolioOverview({
  portfolioType,
  missing = [],
  invokeUpswingInvestment,
  ...totals
}: Props) {
  const { theme } = useTheme();
  if (portfolioType === 'bullion' || portfolioType === 'kivo') return null;

  return (
    <View style={[styles.card, { backgroundColor: Color.Fill.default[theme] }]}>
      <View style={styles.figures}>
        {portfolioType === 'overall' && <Returns {...overallFigures(totals)} />}
        {portfolioType === 'unlistedEquities' && (
          <Returns {...shareFigures(totals.equityPortfolio)} />
        )}
        {portfolioType === 'fd' && <Deposits {...depositFigures(totals.fdPortfolio)} />}
        {missing.length > 0 && (
          <Text defaultStyle={TextStyles.Paragraph.Regular.XS} color="mid">
            {`For now without ${missing.join(' and ')}`}
          </Text>
        )}
      </View>
      {portfolioType === 'fd' && <DashboardStrip onPress={invokeUpswingInvestment} />}
    </View>
  );
}

function Returns({ invested, current, returns, returnPercent }: ReturnFigures) {
  return (
    <>
      <Headline label="Current value" amount={current} />
      <View style={styles.row}>
        <Figure label="Invested" value={formatAmount(invested).value} />
        <Figure
          label="Absolute returns"
          value={formatAmount(returns, true).value}
          color={gainColor(returns)}
        >
          <Text defaultStyle={TextStyles.Paragraph.Semibold.XS} color={gainColor(returnPercent)}>
            {`(${formatPercent(returnPercent, { style: 'grouped' })})`}
          </Text>
        </Figure>
      </View>
    </>
  );
}

function Deposits({ invested, current, returns }: ReturnType<typeof depositFigures>) {
  return (
    <>
      <Headline label="Amount invested" amount={invested} />
      <View style={styles.row}>
        <Figure label="Total gain" value={formatAmount(returns).value} />
        <Figure
          label="Current value"
          value={formatAmount(current).value}
          color={gainColor(current)}
        />
      </View>
    </>
  );
}

function Headline({ label, amount }: { label: string; amount: number }) {
  return (
    <View>
      <Text defaultStyle={TextStyles.Compact.Regular.S} color="dim">
        {label}
      </Text>
      <Text defaultStyle={TextStyles.Paragraph.Bold['2XL']}>{formatAmount(amount).value}</Text>
    </View>
  );
}

interface FigureProps {
  label: string;
  value: string;
  color?: TextColor;
  /** Beside the value. */
  children?: ReactNode;
}

function Figure({ label, value, color, children }: FigureProps) {
  return (
    <View style={styles.figure}>
      <Text defaultStyle={TextStyles.Compact.Regular.S} color="dim">
        {label}
      </Text>
      <View style={styles.value}>
        <Text defaultStyle={TextStyles.Paragraph.Medium.M} color={color}>
          {value}
        </Text>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: Radius.XL, boxShadow: '0 1px 4px rgba(14, 15, 23, 0.16)' },
  figures: { gap: Space.S7, padding: Space.S7 },
  // A large sum moves the right figure to a line of its own.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: Space.S7,
    rowGap: Space.S6,
  },
  figure: { gap: Space.S2 },
  value: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: Space.S4 },
});
