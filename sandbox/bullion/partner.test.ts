/*
 * Runs the bullion flows end to end by sending HTTP requests to a sandbox, from sign-in through
 * quote, confirmation, payment or sale to invoice and payout. A helper signs a customer in and
 * returns functions bound to that customer's token, which the tests then call in the order the app
 * would. Seeded customers are told apart by phone number, and some tests depend on what their
 * accounts hold at the start.
 */
import type { BullionOrder } from '@/api/bullionRecords';
import { createSandbox } from '../app';
import { GOLD, METALS, SILVER } from './metals';

const BASE = '/uat/bullion/v1/bullion/partners/';
let sandbox: ReturnType<typeof createSandbox>;
// Several tests share a phone number, so each needs its own sandbox to keep trades from one out of
// the next.
beforeEach(() => {
  sandbox = createSandbox();
});
afterEach(() => jest.restoreAllMocks());

const post = (path: string, body: unknown, headers = {}) =>
  sandbox.request(path, {
    method: 'POST',
    body: JSON.stringify(body),
    headers: { 'content-type': 'application/json', ...headers },
  });

/** Signs a user in to the partner the way the app does. */
async function customer(phone: string) {
  // Three credentials follow one another: the session token buys an SSO token, which the partner
  // exchanges for the access token that all later calls carry.
  const { token, userId } = await (await post('/sandbox/sign-in', { phone })).json();
  const sso = await sandbox.request(`/uat/main/generateJwtForSso?token=${token}`);
  const jwt_token = (await sso.json()).data.jwt;
  const signIn = await post('/uat/bullion/v1/partners/customers/sso/verify', { jwt_token });
  const headers = { authorization: `Bearer ${(await signIn.json()).data.access_token}` };

  const read = async (path: string) => (await sandbox.request(BASE + path, { headers })).json();
  const send = async (path: string, body = {}) => (await post(BASE + path, body, headers)).json();
  return {
    read,
    send,
    userId,
    headers,
    holding: async () => (await read(`customers/${userId}/portfolio`)).data,
    orders: async (code = 'XAU'): Promise<BullionOrder[]> =>
      (await read(`orders/timeline?product_code=${code}&page=1&per_page=100`)).transactions,
    // Quotes are for gold only; 'A' means that `quantity` is in rupees, 'W' that it is in grams.
    quote: (side: 'purchase' | 'sell', unit_type: 'A' | 'W', quantity: number, mode = 'EXECUTE') =>
      send(`orders/${side}-quote`, { product_id: GOLD.productId, unit_type, quantity, mode }),
  };
}

/**
 * Plays the part of the gateway page, which knows the payment session but has no customer token.
 */
const pay = async (session: string, outcome: string) =>
  (await post('/partner/gateway/pay', { session, outcome })).json();

test('a new user opens an account, buys gold and gets an invoice', async () => {
  const { userId, read, send, quote, holding, orders } = await customer('9000000001');
  // An indicative quote is returned before the account is checked, so it works without one and
  // creates no order.
  expect((await quote('purchase', 'A', 500, 'CALCULATE')).data).not.toHaveProperty('order_id');
  expect((await quote('purchase', 'A', 500)).message).toContain(
    'open your gold and silver account',
  );
  await send(`customers/${userId}/signup`);
  const { order_id, quantity } = (await quote('purchase', 'A', 500)).data;

  const { pg_partner } = await send(`orders/${order_id}/validate-quote`, { order_id });
  const started = await send('payments/initiate/instant-payment', { order_id, pg_partner });
  // Starting a payment settles nothing: until the gateway reports an outcome, the order is pending
  // and adds no metal.
  expect((await send('payments/status', { order_id })).data.payment_status).toBe('PENDING');
  expect(await holding()).toMatchObject({ ALL: { total_quantity: 0 } });

  const session = started.payment_initiation_context.payment_session_id;
  expect((await pay(session, 'SUCCESS')).success).toBe(true);
  // A payment session can be completed only once.
  expect((await pay(session, 'SUCCESS')).success).toBe(false);
  expect((await send('payments/status', { order_id })).data.payment_status).toBe('SUCCESS');
  expect(await holding()).toMatchObject({ ALL: { total_quantity: quantity } });
  // A purchase by amount costs exactly that amount, tax included, hence 500 and not 515.
  expect(await orders()).toMatchObject([{ order_id, order_status: 'accepted', amount: 500 }]);

  const { invoice_url } = (await read(`orders/${order_id}/invoice`)).data;
  // Fetched without the customer's headers, as invoices open outside the app. The `s` flag lets
  // the pattern run across the line breaks of the PDF.
  expect(await (await sandbox.request(invoice_url)).text()).toMatch(/^%PDF.*Rs\. 500\.00/s);
});

test('a locked price expires after 30 seconds', async () => {
  const { send, quote } = await customer('9000000003');
  const { order_id, buffer_quote_validity_time } = (await quote('purchase', 'W', 1)).data;
  // One second past the lock. The clock is moved only after the quote, so the order keeps its real
  // creation time.
  const late = Date.now() + buffer_quote_validity_time + 1000;
  jest.spyOn(Date, 'now').mockReturnValue(late);
  const refusal = await send(`orders/${order_id}/validate-quote`);
  expect(refusal).toEqual({ success: false, message: expect.stringContaining('has run out') });
});

test('a holding can be sold to the last milligram, once, and is paid out', async () => {
  const { read, send, quote, holding } = await customer('9000000004');
  const { total_quantity } = (await holding()).XAU;
  // 0.0001 gm is the smallest step that survives rounding, so this is the least possible excess.
  expect((await quote('sell', 'W', total_quantity + 0.0001)).message).toContain('up to');

  // Both quotes are accepted because neither sale has been carried out yet. Only execution uses up
  // the holding, so the second order fails there.
  const first = (await quote('sell', 'W', total_quantity)).data.order_id;
  const second = (await quote('sell', 'W', total_quantity)).data.order_id;
  await send(`orders/${first}/validate-quote`);
  await send(`orders/${second}/validate-quote`);
  expect((await send(`orders/${first}/execute-order`)).success).toBe(true);
  expect((await send(`orders/${second}/execute-order`)).success).toBe(false);
  expect((await holding()).XAU).toMatchObject({ total_quantity: 0, invested_amount: 0 });

  // Index 1 is the id derived from the mobile number. It is in second place only because this
  // customer also has a UPI id from the KYC; without that, the list would have one entry.
  const { refrence_id } = (await read('payments/upi-ids')).upi_ids[1];
  const payout = { order_id: first, pg_partner: 'CASHFREE', upi_refrence_id: refrence_id };
  expect((await send('payments/initiate/payout', payout)).success).toBe(true);
  // The first payout is recorded on the order, which rules out a second.
  expect((await send('payments/initiate/payout', payout)).success).toBe(false);
});

test.each(['SUCCESS', 'FAILED', 'CANCELLED'])('a mandate ends with %s', async (outcome) => {
  const { read, send, orders } = await customer('9000000003');
  const sip = { plan_id: 'XAU-daily', amount: '250' };
  // The amount is sent as a string here, unlike in the quotes.
  const { subscription_context } = await send('subscriptions/create-subscription', sip);
  const { subscription_id, subscription_session_id } = subscription_context;
  const mandate = `/partner/gateway/mandates/${subscription_session_id}`;
  expect(await (await sandbox.request(mandate)).text()).toContain('₹250 every day');

  // The gateway answers with a redirect, and the test reads its target instead of following it.
  const redirect = await sandbox.request(`${mandate}/${outcome}`);
  expect(redirect.headers.get('location')).toBe(
    `http://localhost/uat/bullion/v1/bullion/subscriptions/${subscription_id}/payment-callback?payment_status=${outcome}`,
  );
  const { subscriptions } = await read('subscriptions/subscriptions');
  // The items are typed as plain objects, so `in` has to narrow them before the id can be read.
  const isSetUp = subscriptions.some(
    (subscription: object) =>
      'subscription_id' in subscription && subscription.subscription_id === subscription_id,
  );
  expect(isSetUp).toBe(outcome === 'SUCCESS');
  // The first debit is made at once, so a successful mandate puts a purchase of 250 at the top of
  // the newest-first list. After the other outcomes the newest order must be a different one.
  expect((await orders())[0]?.amount === 250).toBe(isSetUp);
});

test('seeded holdings, orders and prices are consistent', async () => {
  const { read, holding, orders, quote } = await customer('9000000003');
  const held = await holding();
  const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

  for (const { code } of METALS) {
    const accepted = (await orders(code)).filter(({ order_status }) => order_status === 'accepted');
    // Purchases count as plus and sales as minus, so the sum must equal the holding. Orders that
    // weren't accepted move no metal.
    const grams = accepted.map(
      ({ transaction_type, quantity_in_grams }) =>
        Number(quantity_in_grams) * (transaction_type === 'BUY' ? 1 : -1),
    );
    expect(held[code].total_quantity).toBeCloseTo(sum(grams), 6);
    // The seeded plans differ by metal: weekly for gold, monthly for silver. The id has the form
    // used in `PLANS`, such as XAU-weekly.
    const plan = `${code}-${code === SILVER.code ? 'monthly' : 'weekly'}`;
    const { timeline, summary } = await read(`subscriptions/order-timeline?plan_id=${plan}`);
    expect(summary.total_amount).toBe(sum(timeline.map(({ amount }: BullionOrder) => amount)));
  }
  expect(held.ALL.current_amount).toBeCloseTo(held.XAU.current_amount + held.XAG.current_amount, 2);

  const { price_per_gram } = (await quote('purchase', 'W', 1)).data;
  // Any time frame other than 1W gives the daily chart.
  const years = await read('products/XAU/prices?time_frame=5Y');
  const week = await read('products/XAU/prices?time_frame=1W');
  expect(years.live_price / price_per_gram).toBeCloseTo(1, 3);
  // The tolerance is wider than for the live price because the last hourly point may be almost an
  // hour old.
  expect(week.prices.at(-1).buy_pretax / price_per_gram).toBeCloseTo(1, 2);
  // The last but one daily point is yesterday's midnight in UTC, which is also a whole hour within
  // the last week. Both charts must give the same price for it.
  expect(week.prices).toContainEqual(years.prices.at(-2));
});

test('the test amounts fail at the intended step', async () => {
  const { send, quote } = await customer('9000000003');
  // 911 is refused when the price is locked, while 912 gets an order and fails only on
  // confirmation. Buying by amount makes the compared figure exactly these numbers.
  expect((await quote('purchase', 'A', 911)).success).toBe(false);
  const { order_id } = (await quote('purchase', 'A', 912)).data;
  expect((await send(`orders/${order_id}/validate-quote`)).success).toBe(false);
});

test('an account can only be read with its own token', async () => {
  const meera = await customer('9000000003');
  const { headers } = await customer('9000000004');
  const path = `${BASE}customers/${meera.userId}/portfolio`;
  // No token gives 401; a valid token of another customer gives 403.
  expect((await sandbox.request(path)).status).toBe(401);
  expect((await sandbox.request(path, { headers })).status).toBe(403);
});
