import { type OwnProducts, productsWith } from '../ownProducts';
import { isProcessing, isRejected, type ShareOrder } from '../transactions/shareOrders';

/**
 * What the overall chip shows. "empty" is only for a user who is known to hold nothing: a product
 * that couldn't be loaded has a retry among the products. `isSlow` ends the wait for the last one.
 */
export function overallView(
  products: OwnProducts,
  orders: readonly ShareOrder[],
  isSlow: boolean,
): 'loading' | 'failed' | 'empty' | 'products' {
  const failed = productsWith(products, 'failed');
  if (failed.length === Object.keys(products).length) return 'failed';
  if (Object.values(products).some(({ isHeld }) => isHeld)) return 'products';
  if (orders.some(isRejected) && orders.some(isProcessing)) return 'products';
  const isLoading = productsWith(products, 'loading').length > 0;
  if (isLoading && !isSlow) return 'loading';
  return isLoading || failed.length > 0 ? 'products' : 'empty';
}
