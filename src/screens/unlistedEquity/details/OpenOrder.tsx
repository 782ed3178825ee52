import { AwaitedTransferNotice } from '@/components/common/payment/AwaitedTransferNotice';
import { PaymentNotice } from '@/components/common/payment/PaymentNotice';
import type { ShareOrder } from '@/components/unlistedEquity/orders/shareOrder';
import { shareOrders } from '@/components/unlistedEquity/orders/shareOrders';
import { TransferDetails } from '@/components/unlistedEquity/transactions/TransferDetails';
import { useAction } from '@/hooks/useAction';
import { useIsMounted } from '@/hooks/useIsMounted';
import type { Entry } from '@/services/journal/entries';
import type { AssetOrder } from '@/services/payments/assetOrders';
import { lastOf } from '@/services/payments/payment';
import { confirmPayments } from './purchase/confirmPayments';

/** An order that its host hasn't confirmed. */
export function OpenOrder({ order }: { order: ShareOrder & Entry }) {
  const { id, isin, startedAt } = order;
  const isMounted = useIsMounted();
  const [confirm, isConfirming] = useAction(() => confirmPayments(isin, () => isMounted.current));
  return (
    <PaymentNotice
      payment={order}
      orderedAt={startedAt}
      isConfirming={isConfirming}
      onConfirm={confirm}
      onDeny={() => shareOrders.receive(id, { type: 'denied' })}
    />
  );
}

/** An order that waits for its user's transfer. Only the phone on which that was chosen knows the account. */
export function OpenTransfer({ order }: { order: AssetOrder<ShareOrder & Entry> }) {
  const { record, listed, isOvertaken } = order;
  const account = record && lastOf(record, 'transferAwaited')?.account;
  const amount = account?.amount ?? listed?.amount;
  return (
    <AwaitedTransferNotice
      orderedAt={record?.startedAt ?? listed?.orderedAt}
      amount={amount}
      isOvertaken={isOvertaken}
    >
      {account && <TransferDetails orderId={record.orderId} amount={amount} account={account} />}
    </AwaitedTransferNotice>
  );
}
