import { StyleSheet, View } from 'react-native';
import type { UnlistedHolding } from '@/api/unlistedRecords';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, type TextColor, TextStyles } from '@/theme/typography';
import { formatNumber, formatPercent, MISSING } from '@/utils/figures';

interface Props {
  holding?: UnlistedHolding;
  loading: boolean;
}

/** Unlike `formatRupees`, keeps the sign before a missing amount. */
const rupees = (amount?: number) => `₹${formatNumber(amount)}`;

/** The user's holding of the page's share. */
export function InvestmentOverview({ holding = {}, loading }: Props) {
  const { theme } = useTheme();
  const { amountInvested = 0, currentMTM, profitInPerc, profitInAmount, units } = holding;
  if (amountInvested <= 0) return null;
  if (loading) return <SkeletonLoader height={200} borderRadius={Radius.XL} />;

  const border = { borderColor: Color.Stroke.default[theme] };
  return (
    <View style={[styles.card, border]}>
      <Text role="heading" defaultStyle={TextStyles.Eyebrow.S}>
        INVESTMENT OVERVIEW
      </Text>
      <View style={styles.figure}>
        <Text color="mid" defaultStyle={TextStyles.Compact.Regular.XS}>
          Current value
        </Text>
        <View style={styles.currentValue}>
          <Text defaultStyle={TextStyles.Title.S}>{rupees(currentMTM)}</Text>
          <Text color="validation.success" defaultStyle={TextStyles.Compact.Semibold.S}>
            {profitInPerc ? formatPercent(profitInPerc, { style: 'fixed' }) : '0%'}
          </Text>
        </View>
      </View>
      <View style={[styles.columns, border]}>
        <Figure label="Invested" value={rupees(amountInvested)} />
        <Figure label="Units" value={units ?? MISSING} />
        <Figure label="P&L" value={rupees(profitInAmount)} color="validation.success" />
      </View>
    </View>
  );
}

interface FigureProps {
  label: string;
  value: string | number;
  color?: TextColor;
}

function Figure({ label, value, color }: FigureProps) {
  return (
    <View style={styles.figure}>
      <Text color="mid" defaultStyle={TextStyles.Compact.Regular.XS}>
        {label}
      </Text>
      <Text color={color} defaultStyle={TextStyles.Compact.Semibold.S}>
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: Space.S7, padding: Space.S7, borderWidth: 1, borderRadius: Radius.XL },
  figure: { gap: Space.S3 },
  currentValue: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: Space.S5,
  },
  columns: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: Space.S6,
    paddingTop: Space.S7,
    borderTopWidth: 1,
  },
});
