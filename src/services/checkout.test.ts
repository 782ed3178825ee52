import { BondsService } from '@/api/BondsService';
import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import { UserService } from '@/api/UserService';
import { productHeader } from '@/http/productHost';
import { type RazorpayCheckoutOptions, razorpay } from '@/platform/sdk/razorpay';
import { renderPrompt } from '@/platform/simulator/renderPrompt';
import { startSandboxAs } from '@/testing/sandbox';
import {
  type CheckoutResult,
  failureText,
  iosFailureReport,
  isClosedByUser,
  mayBePaid,
  runCheckout,
} from './checkout';

let mockPlatform = 'android';
jest.mock('@/platform/platformName', () => ({
  get platformName() {
    return mockPlatform;
  },
}));
jest.mock('@/platform/simulator/renderPrompt', () => ({ renderPrompt: jest.fn() }));

const PAYER = { name: 'Kavya Rao', email: 'kavya@mail.example', contact: '9000000005' };
const FAIL = 'Let the payment fail';

let sandbox: Awaited<ReturnType<typeof startSandboxAs>>;
beforeEach(async () => {
  mockPlatform = 'android';
  sandbox = await startSandboxAs(PAYER.contact);
});
afterEach(() => jest.restoreAllMocks());

/** Runs the checkout and presses a button of its sheet, or dismisses it. */
function checkOut(options: RazorpayCheckoutOptions, choice: string | undefined) {
  jest.mocked(renderPrompt).mockImplementation((_, choose) => {
    void Promise.resolve(choice).then(choose);
    return () => {};
  });
  return runCheckout(options);
}

function reportOf(result: CheckoutResult) {
  if (result.status === 'paid') return { platform: 'app', ...result.response };
  const { failure } = result;
  return { platform: 'app', ...(mockPlatform === 'ios' ? iosFailureReport(failure) : failure) };
}

/** The address to which "Sign" on the signing page leads. */
async function signedUrl(signingUrl = '') {
  const page = await (await fetch(signingUrl)).text();
  return (/data-to="([^"]+)"/.exec(page)?.[1] ?? '').replaceAll('&amp;', '&');
}

async function orderBond(product = 'deccan2', units = 5) {
  const headers = productHeader(product);
  const { ISIN = '' } = (await BondsService.getAsset({ product })).data.data?.[0] ?? {};
  const { demat = '', pan = '' } = (await UserService.getThirdPartyData()).data.data ?? {};
  const data = { units, product, ISIN, custId: '', demat, pan };
  const order = (await BondsService.createOrder({ headers, data })).data.data;
  const { orderId = '', key_id = '', amount = 0, currency = '' } = order ?? {};
  const link = await BondsService.getESignUrlForBonds({
    headers,
    data: { orderId, Platform: 'app', pan, email: '' },
  });
  await BondsService.handleDigioRedirection(await signedUrl(link.data.data?.eSigningUrl));
  return {
    options: BondsService.generateRazorPayOrder({
      ...{ key: key_id, amount, currency, orderId, product },
      customerName: PAYER.name,
      customerEmail: PAYER.email,
      customerContactNumber: PAYER.contact,
    }),
    report: (result: CheckoutResult) =>
      BondsService.sendRazorpayPayload({ product, data: reportOf(result) }),
    status: async () =>
      (await BondsService.getTimeline({ product })).data.data?.find(
        (each) => each.orderId === orderId,
      )?.status,
  };
}

async function orderShares() {
  const service = UnlistedEquityService;
  const isin = 'INE9KLV01013';
  const tradeDate = new Date().toLocaleDateString('en-US', {
    month: '2-digit',
    day: '2-digit',
    year: 'numeric',
  });
  const created = await service.createOrder({ isin, units: 50, tradeDate });
  const orderId = created.data.data?.orderId ?? '';
  const link = await service.generateEsignUrl({ orderId });
  await service.handleDigioRedirection(await signedUrl(link.data.data?.eSigningUrl));
  const order = (await service.updateOrder({ isin, orderId, paymentType: 'upi' })).data.data ?? {};
  return {
    options: service.createRazorPayOrder({ product: 'Kelvara', order }),
    report: (result: CheckoutResult) =>
      service.razorpayPaymentCallback({
        isin,
        data: {
          ...reportOf(result),
          ...(result.status === 'failed' && { orderId: order.orderId }),
        },
      }),
    status: async () => (await service.getOrderDetails({ isin, orderId })).data.data?.status,
  };
}

describe.each(['android', 'ios'])('on %s', (platform) => {
  test.each([
    ['a bond', 'Pay', 'success', 'Payment received', orderBond],
    ['a bond', 'Close', 'failed', 'Payment failed', orderBond],
    ['a debenture', 'Pay', 'success', 'Payment received', () => orderBond('mld4', 1)],
    ['a debenture', FAIL, 'failed', 'Payment failed', () => orderBond('mld4', 1)],
    ['shares', 'Pay', 'success', 'Payment Received', orderShares],
    ['shares', FAIL, 'failed', 'Order Failed', orderShares],
  ])('%s: "%s" is reported as %s', async (_, choice, paymentStatus, status, placeOrder) => {
    mockPlatform = platform;
    const order = await placeOrder();
    const { data } = await order.report(await checkOut(order.options, choice));
    expect(data.data).toEqual({ paymentStatus });
    expect(await order.status()).toBe(status);
  });
});

test('the sheet shows the payee and the amount in rupees', async () => {
  const { options } = await orderShares();
  await checkOut({ ...options, amount: 12_345_650 }, 'Close');
  expect(jest.mocked(renderPrompt).mock.lastCall?.[0]).toMatchObject({
    title: '₹1,23,456.50 to Parvel Money',
    message: 'Kelvara',
  });
});

test.each([
  ['Close', true],
  [undefined, true],
  [FAIL, false],
])('each platform marks a cancellation in its own way: %s', async (choice, isCancelled) => {
  const { options } = await orderBond();
  const failureOn = async (platform: string) => {
    mockPlatform = platform;
    const result = await checkOut(options, choice);
    return result.status === 'failed' ? result.failure : {};
  };
  const { error } = await failureOn('android');
  expect(error?.source === 'customer' && error.step === 'payment_authentication').toBe(isCancelled);
  const { description, details } = await failureOn('ios');
  expect(description?.includes('cancelled by user')).toBe(isCancelled);
  expect(isClosedByUser({ description })).toBe(isCancelled);
  expect(details).toEqual({ ...PAYER, error });
});

const failedWith = (text: string) => ({
  status: 'failed',
  failure: { error: { description: expect.stringContaining(text) } },
});

test.each([
  ['bonds', orderBond, 'Payment received'],
  ['shares', orderShares, 'Payment Received'],
])('the gateway takes the exact amount for known %s, once', async (_, placeOrder, paidStatus) => {
  const { options, report, status } = await placeOrder();
  const pay = (changes = {}) => checkOut({ ...options, ...changes }, 'Pay');
  expect(await pay({ order_id: '' })).toMatchObject(failedWith("can't find this order"));
  expect(await pay({ amount: Number(options.amount) - 1 })).toMatchObject(failedWith('amount'));

  const first = await pay();
  const second = await pay();
  expect(second).toMatchObject(failedWith('paid already'));
  await report(first);
  await report(second);
  expect(await status()).toBe(paidStatus);
});

test('a payment is booked on its own order, not on the latest one', async () => {
  const [first, latest] = [await orderBond(), await orderBond()];
  await first.report(await checkOut(first.options, 'Pay'));
  expect(await first.status()).toBe('Payment received');
  expect(await latest.status()).not.toBe('Payment received');
});

test('a gateway that is down or sends no payment id never yields a payment', async () => {
  const { options } = await orderBond();
  for (const fault of [
    { status: 503, body: 'Down' },
    { status: 200, body: { success: true, data: {} } },
  ]) {
    await sandbox.control('next', { path: 'razorpay/payments', ...fault });
    expect(await checkOut(options, 'Pay')).toMatchObject(failedWith('could not be reached'));
  }
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Network request failed'));
  expect(await checkOut(options, 'Pay')).toMatchObject(failedWith('could not be reached'));
});

test('an SDK that cannot start fails with its message on both platforms', async () => {
  const { options } = await orderBond();
  jest.spyOn(razorpay, 'open').mockRejectedValue(new Error('Not available'));
  const result = await runCheckout(options);
  expect(result).toMatchObject(failedWith('Not available'));
  mockPlatform = 'ios';
  expect(reportOf(result)).toMatchObject({ error: { description: 'Not available' } });
});

const androidFailure = (code: number, description: string, reason: string) => {
  const error = { code: 'BAD_REQUEST_ERROR', source: 'customer', description, reason };
  return { code, description: JSON.stringify({ error }), error };
};
const iosFailure = (code: number, description: string, error?: { reason: string }) => ({
  code,
  description,
  details: { ...PAYER, ...(error && { error }) },
});

test.each([
  [androidFailure(0, 'undefined', 'payment_error'), 'closed', undefined],
  [
    androidFailure(0, 'You may have cancelled it', 'payment_cancelled'),
    'closed',
    expect.any(String),
  ],
  [androidFailure(0, 'Paid', 'order_already_paid'), 'perhaps paid', 'Paid'],
  [androidFailure(2, 'undefined', 'payment_error'), 'perhaps paid', undefined],
  [androidFailure(5, 'Too little money', 'payment_failed'), 'failed', 'Too little money'],
  [
    iosFailure(0, 'Cancelled by user', { reason: 'payment_cancelled' }),
    'closed',
    expect.any(String),
  ],
  [iosFailure(2, 'Cancelled'), 'closed', 'Cancelled'],
  [iosFailure(0, 'Webview error'), 'perhaps paid', 'Webview error'],
  [iosFailure(0, 'Too little money', { reason: 'payment_failed' }), 'failed', 'Too little money'],
])('what the SDK tells: %j', (failure, meaning, text) => {
  const closed = isClosedByUser(failure) ? 'closed' : 'failed';
  expect(mayBePaid(failure) ? 'perhaps paid' : closed).toBe(meaning);
  expect(failureText(failure)).toEqual(text);
});

test.each([
  [{}, { code: '', description: '', name: '', email: '', contact: '' }, {}],
  [
    { code: 0, description: 'Closed', details: { ...PAYER, error: {} } },
    { code: 0, description: 'Closed', ...PAYER },
    { ...PAYER, error: {} },
  ],
  [
    { code: 1, description: 'Declined', details: { ...PAYER, error: { source: 'bank' } } },
    { code: 1, description: 'Declined', ...PAYER },
    { source: 'bank' },
  ],
])('the iOS report of %j', (failure, fields, error) => {
  const metadata = { order_id: 'order_1' };
  expect(iosFailureReport(failure, { metadata })).toEqual({
    ...fields,
    error: { ...error, metadata },
  });
});
