import { StyleSheet, View } from 'react-native';
import type { UnlistedHolding } from '@/api/unlistedRecords';
import { Card, Divider } from '@/components/common/Card';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Figure } from '@/components/common/text/Figure';
import { gainColor } from '@/theme/gainColor';
import { Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatNumber, formatPercent } from '@/utils/figures';

interface Props {
  holding?: UnlistedHolding;
  loading: boolean;
}

/** Unlike `formatRupees`, keeps the sign before a missing amount. */
const rupees = (amount?: number) => `₹${formatNumber(amount)}`;

/** The user's holding of the page's share. */
export function InvestmentOverview({ holding = {}, loading }: Props) {
  const { amountInvested = 0, currentMTM, profitInPerc, profitInAmount, units } = holding;
  if (amountInvested <= 0) return null;
  if (loading) return <SkeletonLoader height={200} borderRadius={Radius.XL} />;

  return (
    <Card>
      <Text role="heading" defaultStyle={TextStyles.Eyebrow.S}>
        INVESTMENT OVERVIEW
      </Text>
      <Figure label="Current value" value={rupees(currentMTM)} valueStyle={TextStyles.Title.S}>
        <Text color={gainColor(profitInPerc)} defaultStyle={TextStyles.Compact.Semibold.S}>
          {profitInPerc ? formatPercent(profitInPerc, { style: 'fixed' }) : '0%'}
        </Text>
      </Figure>
      <Divider />
      <View style={styles.columns}>
        <Figure label="Invested" value={rupees(amountInvested)} />
        <Figure label="Units" value={units} />
        <Figure label="P&L" value={rupees(profitInAmount)} valueColor={gainColor(profitInAmount)} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  columns: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: Space.S6,
  },
});
