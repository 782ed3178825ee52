import type { BullionTransactionItem, PartnerId } from '@/api/bullionRecords';
import { parseDate } from '@/utils/dates';

export type ListedTransaction = BullionTransactionItem & { orderId: PartnerId };

const hasId = (item: BullionTransactionItem): item is ListedTransaction =>
  item.orderId !== undefined && item.orderId !== '';

/** The newest first. Those without a readable time come last. */
export const listedTransactions = (
  transactions: readonly BullionTransactionItem[],
): ListedTransaction[] =>
  transactions
    .filter(hasId)
    .map((item) => ({ item, time: parseDate(item.createdAt, 'ISO')?.valueOf() ?? 0 }))
    .sort((a, b) => b.time - a.time)
    .map(({ item }) => item);
