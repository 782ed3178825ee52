import { randomUUID } from 'node:crypto';
import type { UnlistedPaymentOrder, UnlistedPaymentType } from '@/api/unlistedRecords';
import type { Person } from '../people';
import { isUnpaid, type ShareOrder } from './progress';

/** UPI only accepts amounts below this. */
const UPI_LIMIT = 100_000;

/** Time until a bank transfer arrives (hours in production). */
const TRANSFER_MS = 60_000;

/** Non-resident accounts don't support UPI. */
export const allowedPayments = ({ residence }: Person, { amount }: ShareOrder) => ({
  upi: residence === 'resident' && amount < UPI_LIMIT,
  netbanking: true,
  neft: true,
});

/** Prepares a payment, or returns the refusal message. A failed order can be retried. */
export function choosePayment(
  person: Person,
  order: ShareOrder,
  type: UnlistedPaymentType,
): string | undefined {
  if (order.paidAt !== undefined) return 'This order has been paid already.';
  if (order.ended === 'cancelled') return 'This order was cancelled. Please place a new one.';
  if (order.signedAt === undefined) return 'Please sign the documents of this order first.';
  if (!allowedPayments(person, order)[type]) return 'Please choose another way to pay this order.';
  order.ended = undefined;
  order.paymentType = type;
  // One for all tries: the gateway takes each of its orders once.
  order.gatewayOrderId ??= `order_${randomUUID().replaceAll('-', '').slice(0, 14)}`;
  // A transfer still arrives if another way to pay is chosen after it, and no later if its account is asked for again.
  if (type === 'neft') order.transferDue ??= Date.now() + TRANSFER_MS;
  return undefined;
}

/** The fields that the app needs for the gateway's checkout or a bank transfer. */
export const gatewayOrder = (person: Person, order: ShareOrder): UnlistedPaymentOrder => ({
  orderId: order.gatewayOrderId,
  key_id: 'rzp_test_sandbox',
  amount: Math.round(order.amount * 100),
  rzpOrderDetails: { currency: 'INR' },
  name: person.name,
  email: person.email,
  receivers: [
    {
      accountNumber: `2223${Number.parseInt(order.orderId.slice(3), 16)}`,
      ifsc: 'SAHB0000777',
    },
  ],
});

/** Records a payment. Idempotent. */
export function receivePayment(order: ShareOrder): 'success' | 'refunded' {
  if (order.paidAt !== undefined) return 'success';
  if (order.ended === 'cancelled') return 'refunded';
  order.ended = undefined;
  order.paidAt = Date.now();
  return 'success';
}

/** Ends an unpaid order; returns false if it is already paid or ended. */
export function abandon(order: ShareOrder, ended: 'failed' | 'cancelled'): boolean {
  if (!isUnpaid(order)) return false;
  order.ended = ended;
  order.transferDue = undefined;
  return true;
}
