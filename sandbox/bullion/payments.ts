/*
 * Collects money for purchases and sends it out for sales. Starting a payment only opens a gateway
 * session; the order is settled later, when the gateway calls back, and the app asks for the
 * status meanwhile. A payout needs a sale that has already been accepted, and is recorded on the
 * order itself.
 */
import type { BullionPayoutAccount } from '@/api/bullionRecords';
import { fail, readBody, refuse, respond } from '../http';
import { kycOf } from '../kyc/record';
import { openPayment } from '../partners/paymentGateway';
import { createRouter, type SandboxContext } from '../router';
import { urlsOf } from '../urls';
import { FAILING_AMOUNTS } from './limits';
import { findOrder } from './orders';
import { amountOf } from './quote';
import { currentCustomer } from './tokens';
import { PAYMENT_STATUS, stateOf } from './trades';

/** The UPI id from the KYC, if any, plus one derived from the mobile number. */
function payoutAccounts(context: SandboxContext): BullionPayoutAccount[] {
  const person = currentCustomer(context);
  const { picture } = urlsOf(context);
  // The position sets both the logo and the reference suffix: 0 for the KYC id, 1 for the mobile
  // number. A missing KYC id is dropped afterwards, so the other keeps its suffix of 1.
  const ids = [kycOf(person).details.upiId, `${person.phone.slice(-10)}@upi`];
  return ids.flatMap((upi_id, index) => {
    if (typeof upi_id !== 'string' || !upi_id) return [];
    const image_url = picture(`logos/${index ? 'mobile-pay' : 'bank-upi'}.png`);
    return [{ upi_id, refrence_id: `${person.userId}-${index}`, image_url }];
  });
}

/** Payments for purchases and payouts for sales. */
export const payments = createRouter()
  .post('/payments/initiate/instant-payment', async (context) => {
    const { order_id } = await readBody(context);
    const order = findOrder(context, order_id);
    if (order.side !== 'BUY' || stateOf(order) !== 'initiated') {
      return fail(409, 'This order cannot be paid. Please ask for a new price.');
    }
    // Fails before a session is opened, so the order stays unsettled.
    if (amountOf(order) === FAILING_AMOUNTS.settlement) {
      return fail(503, 'Payments are not possible at the moment. Please try again later.');
    }
    // Runs once the gateway has an outcome. An order may have several open sessions, and `??=`
    // lets the first outcome stand.
    const payment_session_id = openPayment(context, (outcome) => {
      order.settled ??= { outcome, at: Date.now() };
    });
    const payment_initiation_context = { order_id: order.orderId, payment_session_id };
    return context.json({ success: true, payment_initiation_context });
  })
  .post('/payments/status', async (context) => {
    const { order_id } = await readBody(context);
    const state = stateOf(findOrder(context, order_id));
    return respond(context, { payment_status: PAYMENT_STATUS[state] });
  })
  .get('/payments/upi-ids', (context) => context.json({ upi_ids: payoutAccounts(context) }))
  .post('/payments/initiate/payout', async (context) => {
    const { order_id, upi_refrence_id } = await readBody(context);
    const order = findOrder(context, order_id);
    // The reference is looked up among the customer's own accounts, so money can't be sent to
    // another id.
    const account = payoutAccounts(context).find(
      (candidate) => candidate.refrence_id === upi_refrence_id,
    );
    if (!account) return fail(400, 'Please choose where the money should go.');
    if (order.side !== 'SELL' || stateOf(order) !== 'accepted' || order.paidTo) {
      return fail(409, 'There is nothing to be paid out for this order.');
    }
    // Refused before `paidTo` is set, so the order still counts as not paid out.
    if (amountOf(order) === FAILING_AMOUNTS.payout) {
      return refuse(context, 'The bank does not take the payment at the moment.');
    }
    // Blocks a second payout and supplies the account named on the receipt.
    order.paidTo = account.upi_id;
    return respond(context);
  });
