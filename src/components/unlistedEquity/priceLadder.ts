import type { UnlistedEquityAsset } from '@/api/unlistedRecords';
import { formatRupees } from '@/utils/money';

/** First unit, last unit, discount as a fraction and, once derived, the price per share. */
type Band = readonly (number | null)[];

/** Rounds to the nearest price tick; halves go up. */
export function roundToNearestStepSize(value: number, step = 0.1): number {
  if (!value || !step) return value;
  // 1.15 / 0.1 is 11.499999999999998: without `toPrecision` such halves would round down.
  const ticks = Math.round(Number((value / step).toPrecision(12)));
  return Number((ticks * step).toFixed(4));
}

/** Appends the discounted price per share to each band. */
export const updateStaggeredPrice = (bands: readonly Band[], price: number, step: number): Band[] =>
  bands.map((band) => [...band, roundToNearestStepSize(price - price * (band[2] ?? 0), step)]);

/** "₹815 - ₹840", from the best volume price to the list price. Undefined without both. */
export function formatPriceRange(share: UnlistedEquityAsset): string | undefined {
  const { staggeredPrice = [], priceStepSize } = share;
  const price = share.price?.price;
  if (!price) return undefined;
  const bands = priceStepSize
    ? updateStaggeredPrice(staggeredPrice, price, priceStepSize)
    : staggeredPrice;
  const prices = bands.flatMap((band) => band[3] ?? []);
  if (prices.length === 0) return undefined;
  return `${formatRupees(Math.min(...prices))} - ${formatRupees(price)}`;
}
