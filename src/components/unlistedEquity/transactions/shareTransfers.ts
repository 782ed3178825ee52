import type { UnlistedPaymentOrder } from '@/api/unlistedRecords';
import { createJournal, DAY_MS } from '@/services/oldJournal';

type Account = NonNullable<UnlistedPaymentOrder['receivers']>[number];

/**
 * How long a bank transfer may take: up to a day until the beneficiary is registered, another for
 * the payment, and one to spare. Later the user has probably given it up.
 */
export const TRANSFER_MS = 3 * DAY_MS;

/**
 * The accounts that orders are to be paid to. The host names an order's account only when the user
 * chooses the transfer, and choosing it again could change the account.
 */
export const shareTransfers = createJournal<{ orderId: string; account: Account }>(
  'shareTransfer',
  TRANSFER_MS,
);

export const findTransfer = (orderId?: string) =>
  shareTransfers
    .list()
    .filter((transfer) => transfer.orderId === orderId)
    .at(-1);
