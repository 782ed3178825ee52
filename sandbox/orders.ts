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
  /** Total price in rupees. */
  amount: number;
  createdAt: number;
  signedAt?: number;
  paidAt?: number;
  paymentType?: 'upi' | 'netbanking' | 'neft';
  /** Set if the order ended without delivering securities. */
  ended?: 'rejected' | 'failed' | 'cancelled';
}

/** Time from payment to delivery into the demat account (days in production). */
const SETTLEMENT_MS = 30_000;

export const isSettled = (
  { paidAt, ended }: Pick<Order, 'paidAt' | 'ended'>,
  now = Date.now(),
): boolean => !ended && paidAt !== undefined && now - paidAt >= SETTLEMENT_MS;

export const newOrderId = () => `PVM${randomUUID().slice(0, 8).toUpperCase()}`;

/** Checkpoint flags for the user's latest order, optionally limited to one product. */
export function orderCheckpoints(orders: readonly Order[], product?: string) {
  const matching = orders.filter((order) => !product || order.product === product);
  const last = matching.findLast(({ ended }) => ended !== 'cancelled');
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
