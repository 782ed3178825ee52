import type { OrderRecord } from '@/api/bondRecords';
import { newOrderId, type Order } from '../orders';
import type { Series } from './catalogue/issues';
import type { Offer } from './catalogue/offer';

/** An order for a bond or an MLD, or a bid for one series of a public issue. */
export interface BondOrder extends Order {
  productType: 'bonds' | 'mld' | 'ipo';
  bid?: Bid;
}

export interface Bid {
  /** The code of the issue; the order itself names the series. */
  issue: string;
  /** Several series can be bid for in one application. */
  applicationNo: string;
  /** Absent for offline applications, which use a paper form. */
  upiId?: string;
}

export function newOrder(offer: Offer, units: number, amount: number): BondOrder {
  const { product, productType, ISIN, displayName } = offer;
  const orderId = newOrderId();
  const createdAt = Date.now();
  return { orderId, product, productType, ISIN, displayName, units, amount, createdAt };
}

export function newBid(series: Series, units: number, bid: Bid): BondOrder {
  const { product, ISIN, displayName, faceValue } = series;
  return {
    orderId: newOrderId(),
    productType: 'ipo',
    product,
    ISIN,
    displayName,
    units,
    amount: units * faceValue,
    createdAt: Date.now(),
    bid,
  };
}

/** The fields that the app needs to start the checkout. */
export const orderRecord = ({ orderId, amount }: BondOrder): OrderRecord => ({
  orderId,
  amountBreakup: { userAmount: amount },
  key_id: 'sandbox',
  amount: Math.round(amount * 100),
  currency: 'INR',
});
