import { startSandboxAs } from '@/testing/sandbox';
import { UnlistedEquityService } from './UnlistedEquityService';

const service = UnlistedEquityService;

/** In order: an exchange, low stock, sold out, upcoming, and one that rejects large orders. */
const KELVARA = 'INE9KLV01013';
const BHOOMERA = 'INE9BHM01019';
const RUVANTA = 'INE9RVT01011';
const VAIDYORA = 'INE9VDY01011';
const ONDIRA = 'INE9ODR01010';

const NEW_INVESTOR = '9000000005';

/** Today in the app's format, "MM/DD/YYYY". */
const tradeDate = new Date().toLocaleDateString('en-US', {
  month: '2-digit',
  day: '2-digit',
  year: 'numeric',
});

afterEach(() => jest.restoreAllMocks());
function advanceSeconds(seconds: number) {
  const later = Date.now() + seconds * 1000;
  jest.restoreAllMocks();
  jest.spyOn(Date, 'now').mockReturnValue(later);
}

/** Returns the redirect URL of the "Sign" button on the e-sign page. */
async function sign(orderId: string): Promise<string> {
  const { data } = await service.generateEsignUrl({ orderId });
  const page = await (await fetch(data.data?.eSigningUrl ?? '')).text();
  return (/data-to="([^"]+)"/.exec(page)?.[1] ?? '').replaceAll('&amp;', '&');
}

async function placeOrder(isin: string, units: number) {
  const { data } = await service.createOrder({ isin, units, tradeDate });
  return { isin, orderId: data.data?.orderId ?? '' };
}

async function pay(order: { isin: string; orderId: string }) {
  const { data } = await service.updateOrder({ ...order, paymentType: 'upi' });
  const paid = { razorpay_payment_id: 'pay_1', razorpay_order_id: data.data?.orderId };
  return service.razorpayPaymentCallback({ isin: order.isin, data: { platform: 'app', ...paid } });
}

const statuses = async (isin: string) =>
  (await service.getPortfolioTransactions({ isin })).data.data?.map(({ status }) => status);

test('".." cannot traverse the path, and the returned list is not parsed as an asset', async () => {
  const { requests } = await startSandboxAs(NEW_INVESTOR);
  expect((await service.getList({ isin: '..' })).data).toEqual({ success: true });
  expect(requests[0]?.url.pathname).toBe('/uat/stocks/unlisted/equities/isins/');
});

test.each([
  ['isins/', () => service.getList()],
  ['portfolio/', () => service.getPortfolio()],
  [`isins/${KELVARA}/prices/all`, () => service.getPrice({ isin: KELVARA })],
  [
    `isins/${KELVARA}/prices?tradeDate=${tradeDate}`,
    () => service.getPrice({ isin: KELVARA, params: { tradeDate } }),
  ],
  [
    `isins/${KELVARA}/prices/difference`,
    () => service.getPriceDiff({ isin: KELVARA, numberOfDays: 0 }),
  ],
])('requests %s', async (path, send) => {
  const { requests } = await startSandboxAs(NEW_INVESTOR);
  expect((await send()).data).toMatchObject({ success: true, data: expect.anything() });
  const [url] = decodeURIComponent(requests[0]?.url.href ?? '').split(/[?&]token=/);
  expect(url).toBe(`http://localhost:8080/uat/stocks/unlisted/equities/${path}`);
});

test('order and e-sign requests send the expected headers and body', async () => {
  const { requests } = await startSandboxAs(NEW_INVESTOR);
  const { orderId } = await placeOrder(KELVARA, 50);
  await service.generateEsignUrl({ orderId });
  const [order, signing] = requests;
  const token = expect.any(String);
  expect(order?.headers.get('x-partner')).toBe('zefbonds:default');
  expect(order?.body).toEqual({
    ...{ units: 50, tradeDate, txnType: 'purchase', subPartner: 'Parvel' },
    token,
  });
  expect(signing?.headers.get('x-product')).toBe('zefbonds:default');
  expect(signing?.body).toEqual({ Platform: 'app', orderId, token });
});

test('the first order is quoted, signed and paid, and its shares arrive', async () => {
  await startSandboxAs(NEW_INVESTOR);
  const quote = { isin: KELVARA, params: { units: 50, tradeDate } };
  const amount = 50 * 1156; // 2% less than the listed 1180, in whole rupees
  const total = amount * 0.9975;
  expect((await service.getPrice(quote)).data.data).toMatchObject({
    amount,
    benefits: {
      total: { withBenefitAmount: total },
      referralBenefits: { cashBackToReferralOnFirstTxn: 200 },
    },
  });

  const order = await placeOrder(KELVARA, 50);
  expect((await service.getPendingTransactionList()).data.data).toMatchObject([
    { orderId: order.orderId },
  ]);
  expect((await pay(order)).data.success).toBe(false);

  const signed = await service.handleDigioRedirection(await sign(order.orderId));
  expect(signed.data.data).toEqual({ orderId: order.orderId });
  expect((await service.getOrderDetails(order)).data.data).toEqual({
    status: 'created',
    digioDocDetails: { agreement_status: 'completed' },
    allowedPaymentTypes: { upi: true, netbanking: true, neft: true },
    accountNumber: expect.stringMatching(/^\d+$/),
  });

  await service.updateOrderStatus({ ...order, status: 'failed' });
  expect(await statuses(KELVARA)).toEqual(['Order Failed']);
  expect((await pay(order)).data.data).toEqual({ paymentStatus: 'success' });

  expect(await statuses(KELVARA)).toEqual(['Payment Received']);
  advanceSeconds(20);
  expect(await statuses(KELVARA)).toEqual(['Order Processed']);
  expect((await service.getPortfolio()).data.data).not.toHaveProperty(KELVARA);
  advanceSeconds(20);
  expect(await statuses(KELVARA)).toEqual(['Order Settled']);
  const value = 50 * 1180;
  expect((await service.getPortfolio()).data.data).toMatchObject({
    [KELVARA]: { units: 50, amountInvested: total, currentMTM: value },
    cumulative: { amountInvested: total, currentMTM: value, profitInAmount: value - total },
  });
});

test('a bank transfer arrives later; a company may reject a large order', async () => {
  await startSandboxAs(NEW_INVESTOR);
  const order = await placeOrder(ONDIRA, 600);
  await service.handleDigioRedirection(await sign(order.orderId));
  const { data } = await service.updateOrder({ ...order, paymentType: 'neft' });
  expect(data.data?.receivers).toHaveLength(1);
  expect(await statuses(ONDIRA)).toEqual(['Order Created']);
  advanceSeconds(61);
  expect(await statuses(ONDIRA)).toEqual(['Payment Received']);
  advanceSeconds(20);
  expect(await statuses(ONDIRA)).toEqual(['Order Rejected']);
  advanceSeconds(40);
  expect(await statuses(ONDIRA)).toEqual(['Refund Processed']);
});

test('the first-order discount is restored when pending orders are cancelled', async () => {
  await startSandboxAs(NEW_INVESTOR);
  const discount = async () => {
    const params = { units: 50, tradeDate };
    return (await service.getPrice({ isin: KELVARA, params })).data.data?.benefits?.total
      ?.discountPerc;
  };
  const order = await placeOrder(KELVARA, 10);
  expect(await discount()).toBe(0);
  await service.cancelPendingTransactions();
  expect(await discount()).toBe(0.25);
  expect(await statuses(KELVARA)).toEqual(['Order Failed']);
  const { data } = await service.updateOrder({ ...order, paymentType: 'neft' });
  expect(data.message).toContain('cancelled');
});

test.each([
  ['9000000001', KELVARA, 50, 'Please complete your KYC'],
  [NEW_INVESTOR, KELVARA, 5, 'between 10 and 1000 units'],
  [NEW_INVESTOR, BHOOMERA, 1250, 'Only 1200 units'],
  [NEW_INVESTOR, RUVANTA, 50, 'not available'],
  [NEW_INVESTOR, VAIDYORA, 50, 'not available'],
])('%s cannot order %s x %s', async (phone, isin, units, reason) => {
  await startSandboxAs(phone);
  const { data } = await service.createOrder({ isin, units, tradeDate });
  expect(data).toEqual({ success: false, message: expect.stringContaining(reason) });
});

test('missing order fields become empty strings in the checkout options', () => {
  expect(service.createRazorPayOrder({ order: {} })).toMatchObject({
    ...{ key: '', amount: '', order_id: '', currency: '' },
    prefill: { name: '', email: '', contact: '' },
  });
});
