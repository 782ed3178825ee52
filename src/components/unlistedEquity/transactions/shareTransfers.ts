import type { UnlistedPaymentOrder } from '@/api/unlistedRecords';
import { createJournal } from '@/services/journal';
import { TRANSFER_MS } from './transactionRules';

type Account = NonNullable<UnlistedPaymentOrder['receivers']>[number];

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
