import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { AssetRecord, PortfolioRecord } from '@/api/bondRecords';
import { Touchable } from '@/components/common/Touchable';
import { fitText } from '@/constants/metrics';
import { legacyColors } from '@/theme/palette';
import { Text, TextStyles } from '@/theme/typography';
import { formatDate } from '@/utils/dates';
import { formatNumber, formatPercent, MISSING } from '@/utils/figures';
import { formatMoney } from '../formatMoney';
import { SectionPlaceholder } from '../SectionCard';
import { CouponPayoutModal } from './CouponPayoutModal';
import { HoldingCell, HoldingGrid } from './HoldingGrid';
import { totalOf } from './paymentSchedule';

interface Props {
  portfolio?: PortfolioRecord;
  portfolioLoading: boolean;
  assetType?: string;
  assetDetails?: AssetRecord;
}

const GRID_HEIGHT = 284;

const CURRENT_VALUE_INFO =
  'Current Value is the multiplication of per unit current price of asset (dirty price) and number of units held by investors.';

/** What the user holds of one bond or debenture. */
export function InvestmentOverview({
  portfolio,
  portfolioLoading,
  assetType,
  assetDetails,
}: Props) {
  const [showsSchedule, setShowsSchedule] = useState(false);
  const { pfStats, userXirr, absoluteReturns } = portfolio ?? {};
  const { mtm, userInvestedAmnt = 0, units, pastCoupons, futureCoupons } = pfStats ?? {};
  if (portfolioLoading) return <SectionPlaceholder height={GRID_HEIGHT} />;
  if (userInvestedAmnt <= 0) return null;

  const isMld = assetType === 'mld';
  const payouts = pastCoupons && totalOf(pastCoupons, 'CouponPerMonth');

  return (
    <>
      <HoldingGrid>
        <HoldingCell
          isFilled
          label="Current Value"
          info={CURRENT_VALUE_INFO}
          value={`₹${formatNumber(mtm)}`}
        />
        <HoldingCell
          label="Payouts"
          value={`₹${formatNumber(payouts)}`}
          action={!isMld && <ShowMore onPress={() => setShowsSchedule(true)} />}
        />
        <HoldingCell label="Amount Invested" value={formatMoney(userInvestedAmnt)} />
        <HoldingCell label="Units" value={units ?? MISSING} />
        {isMld ? (
          <HoldingCell
            label="Absolute Returns"
            value={absoluteReturns ? formatPercent(absoluteReturns, { style: 'fixed' }) : '0%'}
          />
        ) : (
          <HoldingCell
            label="XIRR"
            value={userXirr ? `${formatPercent(userXirr)} p.a.` : MISSING}
          />
        )}
        {isMld && (
          <HoldingCell
            label="Maturity Date"
            value={formatDate(assetDetails?.maturityDate, 'MM/DD/YYYY', 'Do MMM YYYY')}
          />
        )}
      </HoldingGrid>
      <CouponPayoutModal
        mode="payout"
        units={units ?? 0}
        pastCoupons={pastCoupons}
        futureCoupons={futureCoupons}
        showPayoutToolTipModal={showsSchedule}
        setShowPayoutToolTipModal={setShowsSchedule}
      />
    </>
  );
}

function ShowMore({ onPress }: { onPress(): void }) {
  return (
    <Touchable hitSlop={14} onPress={onPress}>
      <Text defaultStyle={fitText(TextStyles.Compact.Medium['2XS'])} style={styles.link}>
        Show more
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: { color: legacyColors.secondary, textDecorationLine: 'underline' },
});
