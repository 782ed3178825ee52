import { orderedOn } from '@/services/payments/orderedOn';
import { Text, TextStyles } from '@/theme/typography';
import { WarningNotice } from '../WarningNotice';

interface Props {
  orderedAt?: number;
  paymentId: string;
  /** The label of the button that sends the report again. */
  buttonLabel: string;
}

export function UnconfirmedPaymentNotice({ orderedAt, paymentId, buttonLabel }: Props) {
  return (
    <WarningNotice
      title="Your payment has been made"
      text={`${orderedOn(orderedAt)}Only its confirmation is outstanding. Tap "${buttonLabel}" to send it again: you will not be charged a second time.`}
    >
      <Text selectable defaultStyle={TextStyles.Compact.Regular.XS} color="mid">
        Payment ID: {paymentId}
      </Text>
    </WarningNotice>
  );
}
