/*
 * Takes payments for orders that live in three places: bonds, shares and the sister account. Each
 * order is reduced to the same shape, with an id, a price, a paid flag and a way to receive the
 * money, so the route needn't know its kind. A successful payment is noted here at once, while the
 * order itself is marked as paid later.
 */
import { randomBytes } from 'node:crypto';
import type { RazorpayCheckoutOptions, RazorpaySuccess } from '@/platform/sdk/razorpay';
import { bondOrdersOf } from '../bonds/orders';
import { isPaidInFull, pay } from '../bonds/purchase';
import { orRefuse, readBody, refuse, refuseIf, respond } from '../http';
import type { Person } from '../people';
import { createRouter } from '../router';
import { shareOrdersOf } from '../shares/orders';
import { receivePayment } from '../shares/payment';
import { sisterAccountOf } from '../sister/account';
import { type Sandbox, stateFor } from '../state';

/** Hosts learn of a payment from the app's report, or after this time from the gateway itself. */
const NOTICE_MS = 20_000;

/**
 * Covers the time between a payment and the moment the host marks its order. `isPaid` is still
 * false then, and only this set stops a second payment.
 */
const paidOrderIds = stateFor((_: Sandbox) => new Set<string>());

/** A person's orders on all hosts, under the ids that the checkout is opened with. */
const gatewayOrdersOf = (person: Person) => [
  ...bondOrdersOf(person).map((order) => ({
    id: order.orderId,
    rupees: order.amount,
    isPaid: isPaidInFull(order),
    receive: () => pay(order),
  })),
  ...shareOrdersOf(person).map((order) => ({
    id: order.gatewayOrderId,
    rupees: order.amount,
    isPaid: order.paidAt !== undefined,
    receive: () => receivePayment(order),
  })),
  ...sisterAccountOf(person).orders.map((order) => ({
    id: order.orderId,
    rupees: order.amount,
    isPaid: order.paidAt !== undefined,
    receive: () => {
      order.paidAt = Date.now();
    },
  })),
];

/**
 * Looks the order up again because `isPaid` is a snapshot from when the list was built. If the
 * order was marked as paid in the meantime, it isn't received twice; if it is gone, nothing
 * happens.
 */
function notifyHost({ people }: Sandbox, orderId: string): void {
  const order = people.flatMap(gatewayOrdersOf).find(({ id }) => id === orderId);
  if (!order?.isPaid) order?.receive();
}

interface Payment extends RazorpayCheckoutOptions {
  /** The user's bank refuses it. */
  isDeclined: boolean;
}

const DECLINED = 'Your bank declined the payment. Please try again or use another account.';

/** The gateway behind the checkout for bonds, debentures and shares. */
export const razorpay = createRouter().post('/razorpay/payments', async (context) => {
  const sandbox = context.get('sandbox');
  const { order_id = '', amount, isDeclined } = await readBody<Payment>(context);
  const orders = sandbox.people.flatMap(gatewayOrdersOf);
  const order = orRefuse(
    orders.find(({ id }) => id === order_id),
    'order',
  );
  const paid = paidOrderIds(sandbox);
  if (order.isPaid || paid.has(order_id)) {
    return refuse(context, 'This order has been paid already.', { reason: 'order_already_paid' });
  }
  // The checkout sends paise, the orders hold rupees. Rounding removes floating-point residue:
  // 19.99 * 100 gives 1998.9999999999998, which becomes 1999. A missing amount turns into NaN,
  // which equals nothing and is refused.
  refuseIf(
    Number(amount) !== Math.round(order.rupees * 100) && 'The amount does not match the order.',
  );
  // This comes before the order is noted as paid, so the user can try again after a refusal by the
  // bank.
  if (isDeclined) {
    const fields = { source: 'bank', step: 'payment_authorization', reason: 'payment_failed' };
    return refuse(context, DECLINED, fields);
  }
  paid.add(order_id);
  setTimeout(() => notifyHost(sandbox, order_id), NOTICE_MS).unref();
  return respond(context, {
    razorpay_payment_id: `pay_${randomBytes(7).toString('hex')}`,
    razorpay_order_id: order_id,
    razorpay_signature: randomBytes(32).toString('hex'),
  } satisfies RazorpaySuccess);
});
