import { StyleSheet, View } from 'react-native';
import { ToolTipModal } from '@/components/common/sheets/ToolTipModal';
import { fitEnlarged } from '@/constants/metrics';
import { legacyColors } from '@/theme/palette';
import { Color, FontSize, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatDate } from '@/utils/dates';
import { formatMoney } from '../formatMoney';
import { type Payment, paymentSchedule, type ScheduleSource } from './paymentSchedule';

interface Props extends ScheduleSource {
  showPayoutToolTipModal: boolean;
  setShowPayoutToolTipModal(isShown: boolean): void;
}

export function CouponPayoutModal({
  showPayoutToolTipModal,
  setShowPayoutToolTipModal,
  ...source
}: Props) {
  return (
    <ToolTipModal isOpen={showPayoutToolTipModal} onClose={() => setShowPayoutToolTipModal(false)}>
      <Schedule {...source} />
    </ToolTipModal>
  );
}

function Schedule(source: ScheduleSource) {
  const { payments, totalLabel, total } = paymentSchedule(source);
  return (
    <View style={styles.page}>
      <Text role="heading" defaultStyle={TextStyles.Title.XS} style={styles.centred}>
        Payment Schedule
      </Text>
      <View style={styles.summary}>
        <Text defaultStyle={TextStyles.Compact.Regular.S} color="static.always-white">
          {totalLabel}
        </Text>
        <Text defaultStyle={TextStyles.Title.XS} color="static.always-white">
          {formatMoney(total)}
        </Text>
      </View>
      <View style={styles.table}>
        <View style={[styles.row, styles.header]}>
          <Heading isFirst label="Date" />
          {source.pastCoupons && <Heading label={'Payment\nStatus'} />}
          <Heading isAmount label={'Principal\nRepayment'} />
          <Heading isAmount label={'Coupon\nPayment'} />
        </View>
        {payments.map((payment, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: rows have no id and no state
          <PaymentRow key={index} payment={payment} />
        ))}
        <View style={[styles.row, styles.divided, styles.total]}>
          <Text defaultStyle={TextStyles.Compact.Bold.XS}>{totalLabel}</Text>
          <Text defaultStyle={TextStyles.Compact.Bold.XS}>{formatMoney(total)}</Text>
        </View>
      </View>
      <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid">
        Interest amount is calculated from the last interest payment date to the next interest date.
        The actual amount may differ slightly based on the actual date of payment.
      </Text>
    </View>
  );
}

const STATUS_COLORS = { Confirmed: legacyColors.primary, Upcoming: legacyColors.secondary };

function PaymentRow({ payment: { date, status, principal, coupon } }: { payment: Payment }) {
  return (
    <View accessible style={[styles.row, styles.divided]}>
      <Cell isFirst label={formatDate(date, 'MM/DD/YYYY', 'DD-MM-YYYY')} />
      {status && <Cell label={status} color={STATUS_COLORS[status]} />}
      <Cell isAmount label={formatMoney(principal)} />
      <Cell isAmount label={formatMoney(coupon)} />
    </View>
  );
}

interface CellProps {
  label: string;
  isFirst?: boolean;
  isAmount?: boolean;
  isBold?: boolean;
  color?: string;
}

const Heading = (props: CellProps) => <Cell {...props} isBold color={legacyColors.secondary} />;

function Cell({ label, isFirst, isAmount, isBold, color }: CellProps) {
  return (
    <View
      style={[styles.cell, isFirst ? styles.first : styles.bordered, isAmount && styles.amount]}
    >
      <Text
        defaultStyle={isBold ? TextStyles.Compact.Bold.XS : TextStyles.Compact.Regular.XS}
        style={[
          styles.text,
          isAmount ? styles.right : styles.centred,
          color !== undefined && { color },
        ]}
      >
        {label}
      </Text>
    </View>
  );
}

const borderColor = Color.Stroke.default.LIGHT;

const styles = StyleSheet.create({
  page: { gap: Space.S7 },
  text: { fontSize: fitEnlarged(FontSize.XS) },
  centred: { textAlign: 'center' },
  right: { textAlign: 'right' },
  summary: {
    alignItems: 'center',
    gap: Space.S3,
    padding: Space.S7,
    borderRadius: Radius.L,
    backgroundColor: legacyColors.secondary,
  },
  table: { overflow: 'hidden', borderWidth: 1, borderRadius: Radius.M, borderColor },
  row: { flexDirection: 'row' },
  header: { backgroundColor: legacyColors.secondaryLight },
  divided: { borderTopWidth: 1, borderColor },
  total: {
    justifyContent: 'space-between',
    paddingVertical: Space.S6,
    paddingHorizontal: Space.S4,
  },
  cell: { flex: 0.92, justifyContent: 'center', paddingVertical: 10 },
  first: { flex: 1.08 },
  bordered: { borderLeftWidth: 1, borderColor },
  amount: { flex: 1.05, paddingRight: Space.S4 },
});
