import { StyleSheet, View } from 'react-native';
import { formatAmount } from '@/theme/formatAmount';
import { gainColor } from '@/theme/gainColor';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatPercent } from '@/utils/figures';
import { LabelledAmount } from '../parts/LabelledAmount';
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
      <LabelledAmount isMain label="Current value" value={formatAmount(current).value} />
      <View style={styles.row}>
        <LabelledAmount label="Invested" value={formatAmount(invested).value} />
        <LabelledAmount
          label="Absolute returns"
          value={formatAmount(returns, true).value}
          valueColor={gainColor(returns)}
        >
          <Text defaultStyle={TextStyles.Paragraph.Semibold.XS} color={gainColor(returnPercent)}>
            {`(${formatPercent(returnPercent, { style: 'grouped' })})`}
          </Text>
        </LabelledAmount>
      </View>
    </>
  );
}

function Deposits({ invested, current, returns }: ReturnType<typeof depositFigures>) {
  return (
    <>
      <LabelledAmount isMain label="Amount invested" value={formatAmount(invested).value} />
      <View style={styles.row}>
        <LabelledAmount label="Total gain" value={formatAmount(returns).value} />
        <LabelledAmount
          label="Current value"
          value={formatAmount(current).value}
          valueColor={gainColor(current)}
        />
      </View>
    </>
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
});
