import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AssetRecord, CouponRow } from '@/api/bondRecords';
import { formatMoney } from '@/components/bonds/formatMoney';
import { CouponPayoutModal } from '@/components/bonds/holding/CouponPayoutModal';
import { logBondEvent } from '@/components/bonds/logBondEvent';
import { Touchable } from '@/components/common/Touchable';
import { AlertText } from '@/components/common/text/AlertText';
import { FigureRow } from '@/components/common/text/FigureRow';
import { useLastShown } from '@/hooks/useShowing';
import { legacyColors } from '@/theme/palette';
import { GlobalColors, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatNumber } from '@/utils/figures';
import { amountsOf, isAboveMaximum, isBelowMinimum, type Selection } from './investRules';

interface Props {
  selection: Selection;
  /** The price of the units is still loading. */
  isOutdated: boolean;
  offerBenefit?: string;
}

const { Regular, Medium, Semibold } = TextStyles.Compact;

export function Amounts({ selection, isOutdated, offerBenefit }: Props) {
  const { bond, price } = selection;
  const { total, cleanPrice, couponPayout, atMaturity } = amountsOf(selection);
  const isTooMuch = total !== undefined && !isBelowMinimum(selection) && isAboveMaximum(selection);
  return (
    <View style={[styles.amounts, isOutdated && styles.outdated]}>
      <FigureRow label="Total Investment Amount" value={formatMoney(total)} isTotal />
      {isTooMuch && (
        <AlertText defaultStyle={Regular.XS} color="validation.error">
          {`Maximum total investment amount has to be less than ${formatMoney(bond.maxAmt)}`}
        </AlertText>
      )}
      <FigureRow
        label="Clean Price"
        value={formatMoney(cleanPrice)}
        info="The clean price is the price of a bond excluding accrued interest payments."
      />
      <View style={styles.divider} />
      <View>
        <FigureRow label="Total Coupon Payout" value={formatMoney(couponPayout)} />
        <ScheduleLink
          bond={bond}
          futureCoupons={couponPayout === undefined ? undefined : price?.futureCoupons}
        />
      </View>
      <FigureRow
        label="Amount till Maturity"
        value={formatMoney(atMaturity)}
        info={`Amount to be received till Maturity will be face value of bond (₹${formatNumber(bond.faceValue)}/unit) and coupon payment received for the period.`}
      />
      {offerBenefit && (
        <View style={styles.offer}>
          <Text defaultStyle={Medium.S} style={styles.offerText}>
            🎁 Offer Benefit
          </Text>
          <Text defaultStyle={Semibold.S} style={styles.offerText}>
            {offerBenefit}
          </Text>
        </View>
      )}
    </View>
  );
}

interface ScheduleProps {
  bond: AssetRecord;
  /** Absent while there is no price for the units. */
  futureCoupons?: readonly CouponRow[];
}

function ScheduleLink({ bond, futureCoupons }: ScheduleProps) {
  const [isOpen, setIsOpen] = useState(false);
  const shownCoupons = useLastShown(isOpen, futureCoupons);
  const disabled = !futureCoupons;

  function open() {
    setIsOpen(true);
    logBondEvent('payment_scheduled', bond);
  }

  return (
    <>
      <Touchable disabled={disabled} hitSlop={8} onPress={open} style={styles.link}>
        <Text defaultStyle={Medium.XS} style={[styles.linkText, disabled && styles.outdated]}>
          View Payment Schedule
        </Text>
      </Touchable>
      <CouponPayoutModal
        mode="coupon"
        futureCoupons={shownCoupons}
        showPayoutToolTipModal={isOpen}
        setShowPayoutToolTipModal={setIsOpen}
      />
    </>
  );
}

const styles = StyleSheet.create({
  amounts: { gap: Space.S6 },
  outdated: { opacity: 0.5 },
  divider: { height: 1, backgroundColor: GlobalColors.strokeLight },
  link: { alignSelf: 'flex-start', paddingTop: Space.S4 },
  linkText: { color: legacyColors.secondary, textDecorationLine: 'underline' },
  offer: { flexDirection: 'row', justifyContent: 'space-between', gap: Space.S4 },
  offerText: { color: legacyColors.primary },
});
