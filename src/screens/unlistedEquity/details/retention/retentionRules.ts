import type { AssetOrder } from '@/services/payments/assetOrders';

/** Others buy this share, and the user has no order of it other than failed ones. */
export const shouldRetain = (
  purchaseCount: number,
  orders: readonly Pick<AssetOrder, 'standing'>[],
): boolean => purchaseCount !== 0 && orders.every(({ standing }) => standing === 'failed');

export const retentionHeadline = (purchaseCount: number, template = ''): string =>
  purchaseCount > 0 ? template.replace('5000', String(purchaseCount)) : '';
