import { randomUUID } from 'node:crypto';

/** An order for securities, on whichever host it was placed. */
export interface Order {
  orderId: string;
  productType: 'bonds' | 'mld' | 'ipo' | 'unlistedEquities';
  /** The asset's code. */
  product: string;
  ISIN: string;
  displayName: string;
  units: number;
  /** What all units cost, in rupees. */
  amount: number;
  createdAt: number;
  /** When its document was signed, and when it was paid. */
  signedAt?: number;
  paidAt?: number;
  paymentType?: 'upi' | 'netbanking' | 'neft';
  /** How it ended without securities. */
  ended?: 'rejected' | 'failed' | 'cancelled';
}

/** From the payment to the securities in the demat account: days outside, half a minute here. */
const SETTLING = 30_000;

export const isSettled = (
  { paidAt, ended }: Pick<Order, 'paidAt' | 'ended'>,
  now = Date.now(),
): boolean => !ended && paidAt !== undefined && now - paidAt >= SETTLING;

export const newOrderId = () => `PVM${randomUUID().slice(0, 8).toUpperCase()}`;

/** What the server tells of a user's last order for a product; without one of their first steps. */
export function orderCheckpoints(orders: readonly Order[], product?: string) {
  const concerned = orders.filter((order) => !product || order.product === product);
  const last = concerned.findLast(({ ended }) => ended !== 'cancelled');
  const isPaid = last?.paidAt !== undefined;
  return {
    obUserNotInvested: !orders.some(({ paidAt }) => paidAt !== undefined),
    obOrderAttempted: last !== undefined,
    obDocSigned: last?.signedAt !== undefined,
    obPaymentDone: isPaid,
    obOrderApproved: last !== undefined && isSettled(last),
    obOrderRejected: isPaid && last.ended === 'rejected',
  };
}
