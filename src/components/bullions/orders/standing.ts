import { ageOf, type Entry } from '@/services/journal/entries';
import type { Purchase } from './purchase';
import type { Sale } from './sale';

const isUncertain = ({ stage, isDenied }: Purchase): boolean =>
  !isDenied && (stage === 'paying' || stage === 'checking');

/** The user's last purchase of a metal, while nobody knows whether it has been paid. */
export const findUncertainPurchase = <Own extends Purchase>(
  purchases: readonly Own[],
  productCode: string,
): Own | undefined =>
  purchases.findLast((purchase) => purchase.productCode === productCode && isUncertain(purchase));

/** The partner ends an order long before that. Whoever has no word of it by then can sell again. */
const MAX_BLOCK_MS = 60 * 60_000;

/** Whether it may have been carried out: the user must not sell more before that is known. */
export const mayBeSold = (sale: Sale & Entry): boolean =>
  (sale.stage === 'executing' || sale.stage === 'uncertain') && ageOf(sale) < MAX_BLOCK_MS;

/** The user's last sale of a metal, until it is certain that it has been paid out. */
export const findOpenSale = <Own extends Sale & Entry>(
  sales: readonly Own[],
  productCode: string,
): Own | undefined =>
  sales.findLast(
    (sale) => sale.productCode === productCode && (sale.stage === 'sold' || mayBeSold(sale)),
  );
