import { RegularButton } from '@/components/common/buttons/RegularButton';
import { UncertainPaymentNotice } from '@/components/common/payment/UncertainPaymentNotice';
import { UnconfirmedPaymentNotice } from '@/components/common/payment/UnconfirmedPaymentNotice';
import { UnconfirmedTransferNotice } from '@/components/common/payment/UnconfirmedTransferNotice';
import type { ShareOrder } from '@/components/unlistedEquity/orders/shareOrder';
import { shareOrders } from '@/components/unlistedEquity/orders/shareOrders';
import { noticeOf } from '@/components/unlistedEquity/orders/standing';
import { useAction } from '@/hooks/useAction';
import { useIsMounted } from '@/hooks/useIsMounted';
import type { Entry } from '@/services/journal/entries';
import { confirmPayments } from './purchase/confirmPayments';

const CONFIRM = 'Confirm payment';

/** An order that its host hasn't confirmed. */
export function OpenOrder({ order }: { order: ShareOrder & Entry }) {
  const { id, isin, startedAt } = order;
  const isMounted = useIsMounted();
  const [confirm, isConfirming] = useAction(() => confirmPayments(isin, () => isMounted.current));
  const notice = noticeOf(order);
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
        <>
          <UnconfirmedPaymentNotice
            orderedAt={startedAt}
            paymentId={notice.receipt.razorpay_payment_id}
            buttonLabel={CONFIRM}
          />
          <RegularButton size="M" label={CONFIRM} disabled={isConfirming} onPress={confirm} />
        </>
      );
    default:
      return null;
  }
}
