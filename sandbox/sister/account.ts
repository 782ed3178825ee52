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

/** Whether it was paid, or has failed. */
export const isDone = ({ paidAt, hasFailed }: SisterOrder): boolean =>
  paidAt !== undefined || hasFailed === true;

/** The order that waits for its payment; a new one when there is none. */
export function openOrder({ orders }: SisterAccount, offer: Offer): SisterOrder {
  const open = orders.find((order) => order.product === offer.product && !isDone(order));
  if (open) return open;
  const order = newOrder(offer, Date.now());
  orders.push(order);
  return order;
}

/** What the checkout told: a payment has an id, a failure has none. */
export interface CheckoutReport {
  razorpay_payment_id?: string;
}

/** Takes in how the payment of an asset went; undefined when nobody has ordered it. */
export function settle(
  { orders }: SisterAccount,
  product: string,
  { razorpay_payment_id }: CheckoutReport,
): 'success' | 'failed' | undefined {
  const order = orders.find((each) => each.product === product && !isDone(each));
  if (!order) return undefined;
  if (razorpay_payment_id) order.paidAt = Date.now();
  else order.hasFailed = true;
  return razorpay_payment_id ? 'success' : 'failed';
}
