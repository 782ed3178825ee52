import { AwaitedTransferNotice } from '@/components/common/payment/AwaitedTransferNotice';
import { PaymentNotice } from '@/components/common/payment/PaymentNotice';
import type { ShareOrder } from '@/components/unlistedEquity/orders/shareOrder';
import { adoptTransfer, shareOrders } from '@/components/unlistedEquity/orders/shareOrders';
import { TransferDetails } from '@/components/unlistedEquity/transactions/TransferDetails';
import { useAction } from '@/hooks/useAction';
import { useIsMounted } from '@/hooks/useIsMounted';
import { isRefusal } from '@/http/HttpError';
import type { Entry } from '@/services/journal/entries';
import type { AssetOrder } from '@/services/payments/assetOrders';
import { lastOf } from '@/services/payments/payment';
import { confirmPayments } from './purchase/confirmPayments';
import type { AssetDetails } from './useAssetDetails';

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

interface TransferProps {
  order: AssetOrder<ShareOrder & Entry>;
  details: AssetDetails;
}

/** An order that waits for its user's transfer. On another phone, the host has to name the account again. */
export function OpenTransfer({ order, details }: TransferProps) {
  const { record, listed, isOvertaken } = order;
  const account = record && lastOf(record, 'transferAwaited')?.account;
  const amount = account?.amount ?? listed?.amount;
  const orderId = record?.orderId ?? listed?.orderId ?? '';

  function findAccount(): Promise<void> {
    const { isin, asset, assetCode, transactions } = details;
    const name = asset?.company?.displayName ?? assetCode;
    const { units = 0 } = transactions.find((one) => one.orderId === orderId) ?? {};
    return adoptTransfer({ isin, orderId, name, units }, listed?.orderedAt).catch((error) => {
      // It may have ended. A reload without a connection would take the notice away.
      if (isRefusal(error)) void details.reloadOrders();
      throw error;
    });
  }

  return (
    <AwaitedTransferNotice
      orderedAt={record?.startedAt ?? listed?.orderedAt}
      amount={amount}
      isOvertaken={isOvertaken}
    >
      {(account || !record) && (
        <TransferDetails
          orderId={orderId}
          amount={amount}
          account={account}
          findAccount={findAccount}
        />
      )}
    </AwaitedTransferNotice>
  );
}
