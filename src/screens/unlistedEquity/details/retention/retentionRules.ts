import type { UnlistedTransaction } from '@/api/unlistedRecords';

/** Others buy this share, and the user has no order of it other than failed ones. */
export const shouldRetain = (purchaseCount: number, transactions: UnlistedTransaction[]): boolean =>
  purchaseCount !== 0 &&
  transactions.every(({ status }) => status?.toLowerCase() === 'order failed');

export const retentionHeadline = (purchaseCount: number, template = ''): string =>
  purchaseCount > 0 ? template.replace('5000', String(purchaseCount)) : '';
