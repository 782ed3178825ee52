import { RegularButton } from '@/components/common/buttons/RegularButton';
import { UncertainPaymentNotice } from '@/components/common/payment/UncertainPaymentNotice';
import { UnconfirmedPaymentNotice } from '@/components/common/payment/UnconfirmedPaymentNotice';
import { UnconfirmedTransferNotice } from '@/components/common/payment/UnconfirmedTransferNotice';
import type { ShareOrder } from '@/components/unlistedEquity/orders/shareOrder';
import { shareOrders } from '@/components/unlistedEquity/orders/shareOrders';
import { noticeOf } from '@/components/unlistedEquity/orders/standing';
import { useAction } from '@/hooks/useAction';
import type { Entry } from '@/services/journal/entries';
import { showUnconfirmedAlert } from '@/services/payments/reportResult';

const CONFIRM = 'Confirm payment';

/** An order that its host hasn't confirmed. */
export function OpenOrder({ order }: { order: ShareOrder & Entry }) {
  const { id, startedAt } = order;
  const [confirm, isConfirming] = useAction(async () => {
    await shareOrders.ask(id);
    if (shareOrders.find(id)?.stage === 'paid') showUnconfirmedAlert();
  });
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
