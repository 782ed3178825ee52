import { ageOf, type Entry } from '@/services/journal/entries';
import { isUnclear, judgeOrder } from '@/services/payments/assetOrders';
import type { Purchase } from './purchase';
import { mayBeSold, type Sale } from './sale';

/** The user's last purchase of a metal, while nobody knows whether it has been paid. */
export const findUncertainPurchase = <Own extends Purchase>(
  purchases: readonly Own[],
  productCode: string,
): Own | undefined =>
  purchases.findLast(
    (purchase) => purchase.productCode === productCode && isUnclear(judgeOrder(purchase)),
  );

/** The user's last sale of a metal, until it is certain that it has been paid out. */
export const findOpenSale = <Own extends Sale>(
  sales: readonly Own[],
  productCode: string,
): Own | undefined =>
  sales.findLast(
    (sale) => sale.productCode === productCode && (mayBeSold(sale) || sale.stage === 'sold'),
  );

/** The partner ends an order long before that. Whoever has no word of it by then can sell again. */
const MAX_BLOCK_MS = 60 * 60_000;

/** Whether the user can't sell more before it is known if this has been sold. */
export const blocksSales = (sale: Sale & Entry): boolean =>
  mayBeSold(sale) && ageOf(sale) < MAX_BLOCK_MS;
