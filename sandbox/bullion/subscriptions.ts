/*
 * Lets a customer browse SIP plans, start a SIP, follow its orders, cancel it and archive it. Each
 * route first identifies the customer from the bearer token, then works on the SIPs and trades
 * held in that customer's account. Creating a SIP only opens a payment mandate; the SIP joins the
 * account when the mandate's `approve` callback runs. After that a SIP moves one way, from running
 * to ended to archived, and its record is derived afresh for each response.
 */
import { randomUUID } from 'node:crypto';
import type {
  BullionSubscription,
  BullionSubscriptionOrder,
  BullionSubscriptionPlan,
} from '@/api/bullionRecords';
import { fail, readBody, refuse, respond } from '../http';
import { roundToPaise } from '../money';
import { openMandate } from '../partners/paymentGateway';
import type { Person } from '../people';
import { createRouter, type SandboxContext } from '../router';
import { urlsOf } from '../urls';
import { accountOf, accountStatusOf } from './account';
import { dayOf, debitTimeOn } from './debitDates';
import { FAILING_AMOUNTS } from './limits';
import { newestFirst, stepsOf } from './orders';
import { PLANS } from './plans';
import { toTenthOfMilligram } from './rounding';
import { newSip, type Sip } from './sips';
import { currentCustomer } from './tokens';
import { stateOf, type Trade } from './trades';

/**
 * `endedAt` alone decides the status: while it is undefined the SIP is active and has a next debit
 * date, afterwards it is cancelled and the date becomes "-".
 */
const recordOf = ({ id, plan, amount, endedAt, ...sip }: Sip): BullionSubscription => ({
  subscription_id: id,
  plan_id: plan.plan_id,
  product_id: plan.product_id,
  plan_name: plan.plan_name,
  amount,
  status: endedAt === undefined ? 'active' : 'cancelled',
  start_date: dayOf(sip.startedAt),
  next_sip_date: endedAt === undefined ? dayOf(sip.nextDebitAt) : '-',
  is_archived: sip.isArchived,
});

/**
 * The status is worked out when the order is read, so it changes without a write: a payment
 * settled as PENDING reads as pending for one minute and as accepted from then on.
 */
const orderOf = (trade: Trade): BullionSubscriptionOrder => ({
  order_id: trade.orderId,
  created_at: new Date(trade.at).toISOString(),
  order_status: stateOf(trade),
  quantity: trade.grams,
  amount: trade.total,
  order_timeline: stepsOf(trade),
});

/** Returns the refusal message if the user can't start this SIP. */
function validateSip(plan: BullionSubscriptionPlan, amount: number, person: Person) {
  const { is_registered, is_active, is_validated, is_subscription_enabled } =
    accountStatusOf(person);
  if (!is_registered) return 'Please open your gold and silver account first.';
  if (!is_active || !is_subscription_enabled) return 'SIPs are not available for you yet.';
  if (!plan.is_active) return 'This plan is no longer on offer.';
  // Plans are compared by reference, so `plan` has to be the object from `PLANS`, not a copy. An
  // ended SIP doesn't block a new one on the same plan.
  const isRunning = accountOf(person).sips.some(
    (sip) => sip.plan === plan && sip.endedAt === undefined,
  );
  if (isRunning) return `You already have a ${plan.plan_name} SIP. Please end it first.`;
  const limit = is_validated ? 'kyced' : 'non_kyced';
  // A plan without limits for this customer's tier gets 0 for both, so no positive amount passes.
  const min = plan.minimum_sip_amounts?.[limit] ?? 0;
  const max = plan.maximum_sip_amounts?.[limit] ?? 0;
  // The negated form also refuses NaN, which is what a missing or non-numeric amount becomes.
  // Testing `amount < min || amount > max` instead would let NaN through.
  if (!(amount >= min && amount <= max)) {
    return `Please choose an amount between ₹${min} and ₹${max}.`;
  }
  if (amount === FAILING_AMOUNTS.quote) return 'Your SIP cannot be set up at the moment.';
  return undefined;
}

/**
 * Searches only the caller's own SIPs, so the id of somebody else's SIP gives the same 404 as an
 * unknown one.
 */
function findSip(context: SandboxContext): Sip {
  const { sips } = accountOf(currentCustomer(context));
  const sip = sips.find(({ id }) => id === context.req.param('id'));
  return sip ?? fail(404, 'There is no such SIP.');
}

/** SIP plans and the user's subscriptions. */
export const subscriptions = createRouter()
  .get('/subscriptions/subscription-plans', (context) => {
    // Called only for its check: it aborts the request if the token is missing or unknown.
    currentCustomer(context);
    return context.json({ success: true, subscription_plans: PLANS });
  })
  .get('/subscriptions/subscriptions', (context) => {
    const { sips } = accountOf(currentCustomer(context));
    return context.json({ success: true, subscriptions: sips.map(recordOf) });
  })
  .get('/subscriptions/order-timeline', (context) => {
    const { trades } = accountOf(currentCustomer(context));
    const all = trades.filter(({ plan }) => plan?.plan_id === context.req.query('plan_id'));
    // The totals and the count come from `all`, not from the list that `newestFirst` returns. Sums
    // are rounded once at the end, which removes the tiny errors of adding fractions.
    return context.json({
      success: true,
      timeline: newestFirst(all, context).map(orderOf),
      summary: {
        total_amount: roundToPaise(all.reduce((sum, { total }) => sum + total, 0)),
        total_quantity: toTenthOfMilligram(all.reduce((sum, { grams }) => sum + grams, 0)),
      },
      pagination: { total: all.length },
    });
  })
  .post('/subscriptions/create-subscription', async (context) => {
    const person = currentCustomer(context);
    const { plan_id, amount, first_charge_date } = await readBody(context);
    const plan = PLANS.find((candidate) => candidate.plan_id === plan_id);
    if (!plan) return refuse(context, 'Please choose a plan.');
    const sipAmount = Number(amount);
    const refusal = validateSip(plan, sipAmount, person);
    if (refusal) return refuse(context, refusal);
    const isDaily = plan.interval_type === 'day';
    const secondDebitAt = isDaily ? undefined : debitTimeOn(String(first_charge_date));
    // Daily plans skip this check and ignore `first_charge_date`. For other plans the second debit
    // must lie in the future, and a date that yields no time is refused as well.
    if (!isDaily && !(secondDebitAt && secondDebitAt > Date.now())) {
      return refuse(context, 'Please choose a day to come for your instalments.');
    }

    // Chosen before the mandate opens because the callback URL, the new SIP and the response must
    // all carry the same id.
    const id = randomUUID();
    const callback = `v1/bullion/subscriptions/${id}/payment-callback?payment_status=`;
    const subscription_session_id = openMandate(context, {
      terms: {
        Amount: `₹${sipAmount} every ${plan.interval_type}`,
        'First instalment': 'Today',
        'Next instalment': secondDebitAt ? dayOf(secondDebitAt) : 'Tomorrow',
      },
      // Until this runs the account has no such SIP, so cancelling or archiving the returned id
      // gives a 404.
      approve: () =>
        accountOf(person).sips.push(newSip({ id, plan, amount: sipAmount, secondDebitAt })),
      returnTo: urlsOf(context).host('bullion', callback),
    });
    const subscription_context = { subscription_session_id, subscription_id: id };
    return context.json({ success: true, subscription_context });
  })
  .post('/subscriptions/:id/cancel', (context) => {
    const sip = findSip(context);
    // `??=` keeps the first end time, so cancelling twice succeeds without moving it.
    sip.endedAt ??= Date.now();
    return respond(context, undefined, { message: 'Subscription cancelled successfully' });
  })
  .post('/subscriptions/:id/archive', (context) => {
    const sip = findSip(context);
    if (sip.endedAt === undefined) return refuse(context, 'This SIP is still running.');
    // Only sets a flag: the SIP stays in the account and is still listed, with `is_archived` true.
    sip.isArchived = true;
    return respond(context, undefined, { message: 'Subscription archived successfully' });
  });
