import { UncertainPaymentNotice } from '@/components/common/payment/UncertainPaymentNotice';
import { UnconfirmedPaymentNotice } from '@/components/common/payment/UnconfirmedPaymentNotice';
import { UnconfirmedTransferNotice } from '@/components/common/payment/UnconfirmedTransferNotice';
import type { ShareOrder } from '@/components/unlistedEquity/orders/shareOrder';
import { shareOrders } from '@/components/unlistedEquity/orders/shareOrders';
import { useAction } from '@/hooks/useAction';
import { useIsMounted } from '@/hooks/useIsMounted';
import type { Entry } from '@/services/journal/entries';
import { paymentNotice } from '@/services/payments/payment';
import { confirmPayments } from './purchase/confirmPayments';

/** An order that its host hasn't confirmed. */
export function OpenOrder({ order }: { order: ShareOrder & Entry }) {
  const { id, isin, startedAt } = order;
  const isMounted = useIsMounted();
  const [confirm, isConfirming] = useAction(() => confirmPayments(isin, () => isMounted.current));
  const notice = paymentNotice(order);
  switch (notice?.name) {
    case 'switching':
      return <UnconfirmedTransferNotice orderedAt={startedAt} />;
    case 'uncertain':
      return (
        <UncertainPaymentNotice
          orderedAt={startedAt}
          onDeny={() => shareOrders.receive(id, { type: 'deny' })}
        />
      );
    case 'unconfirmed':
      return (
        <UnconfirmedPaymentNotice
          orderedAt={startedAt}
          paymentId={notice.receipt.razorpay_payment_id}
          isConfirming={isConfirming}
          onConfirm={confirm}
        />
      );
    default:
      return null;
  }
}
