/*
 * Prepares orders for the list: those without an ID are dropped, and the rest are sorted by time.
 */
import type { BullionTransactionItem, PartnerId } from '@/api/bullionRecords';
import { sortNewestFirst } from '@/utils/sortNewestFirst';

export type ListedTransaction = BullionTransactionItem & { orderId: PartnerId };

/**
 * As a type guard it lets `filter` return `ListedTransaction[]`, so no cast is needed.
 */
const hasId = (item: BullionTransactionItem): item is ListedTransaction =>
  item.orderId !== undefined && item.orderId !== '';

/** The newest first. Those without a readable time come last. */
export const listedTransactions = (
  transactions: readonly BullionTransactionItem[],
): ListedTransaction[] => sortNewestFirst(transactions.filter(hasId));
