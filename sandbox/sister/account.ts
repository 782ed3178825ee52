import type { Offer } from '../bonds/catalogue/offer';
import { findOffer } from '../bonds/catalogue/offers';
import { DAY } from '../calendar';
import { newOrderId } from '../orders';
import type { Person } from '../people';
import { stateFor } from '../state';

export interface SisterOrder {
  orderId: string;
  product: string;
  displayName: string;
  /** In rupees. */
  amount: number;
  paidAt?: number;
  hasFailed?: boolean;
}

export interface SisterAccount {
  /** The platform has a KYC of its own. */
  isVerified: boolean;
  /** Oldest first. */
  orders: SisterOrder[];
}

const newOrder = ({ product, displayName, priceOn, minUnits }: Offer, at: number): SisterOrder => ({
  orderId: newOrderId(),
  product,
  displayName,
  amount: Math.round(priceOn(at) * minUnits * 100) / 100,
});

export const sisterAccountOf = stateFor(({ name }: Person): SisterAccount => {
  const bought = name === 'Meera Nair' ? findOffer('godavari1') : undefined;
  const paidAt = Date.now() - 95 * DAY;
  return {
    isVerified: bought !== undefined,
    orders: bought ? [{ ...newOrder(bought, paidAt), paidAt }] : [],
  };
});

export const isDone = ({ paidAt, hasFailed }: SisterOrder): boolean =>
  paidAt !== undefined || hasFailed === true;

/** Returns the unpaid order for this offer, creating one if needed. */
export function openOrder({ orders }: SisterAccount, offer: Offer): SisterOrder {
  const open = orders.find((order) => order.product === offer.product && !isDone(order));
  if (open) return open;
  const order = newOrder(offer, Date.now());
  orders.push(order);
  return order;
}

/** The checkout result: it has these ids only on success. */
export interface CheckoutReport {
  razorpay_payment_id?: string;
  razorpay_order_id?: string;
}

/** Records the checkout result; undefined if there is no such order. A report may be repeated. */
export function settle(
  { orders }: SisterAccount,
  product: string,
  { razorpay_payment_id, razorpay_order_id }: CheckoutReport,
): 'success' | 'failed' | undefined {
  const order = orders
    .filter((candidate) => candidate.product === product)
    .find((candidate) =>
      razorpay_payment_id ? candidate.orderId === razorpay_order_id : !isDone(candidate),
    );
  if (!order) return undefined;
  if (razorpay_payment_id) order.paidAt ??= Date.now();
  else order.hasFailed = true;
  return razorpay_payment_id ? 'success' : 'failed';
}
