import { lastOf, type Payment, paymentNotice } from '@/services/payments/payment';
import { UncertainPaymentNotice } from './UncertainPaymentNotice';
import { UnconfirmedPaymentNotice } from './UnconfirmedPaymentNotice';
import { UnconfirmedTransferNotice } from './UnconfirmedTransferNotice';

interface Props {
  payment: Payment;
  orderedAt?: number;
  isConfirming?: boolean;
  onConfirm(): void;
  onDeny(): void;
}

/** What there is to say of a payment until it is clear how it has ended. */
export function PaymentNotice({ payment, orderedAt, onDeny, ...confirmation }: Props) {
  const notice = paymentNotice(payment);
  switch (notice?.name) {
    case 'switching':
      return <UnconfirmedTransferNotice orderedAt={orderedAt} />;
    case 'uncertain': {
      const amount = lastOf(payment, 'opened')?.amount;
      return <UncertainPaymentNotice orderedAt={orderedAt} amount={amount} onDeny={onDeny} />;
    }
    case 'unconfirmed': {
      const paymentId = notice.receipt.razorpay_payment_id;
      return (
        <UnconfirmedPaymentNotice orderedAt={orderedAt} paymentId={paymentId} {...confirmation} />
      );
    }
    default:
      return null;
  }
}
