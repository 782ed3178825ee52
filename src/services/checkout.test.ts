import { BondsService } from '@/api/BondsService';
import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import { UserService } from '@/api/UserService';
import { productHeader } from '@/http/productHost';
import { type RazorpayCheckoutOptions, razorpay } from '@/platform/sdk/razorpay';
import { renderPrompt } from '@/platform/simulator/renderPrompt';
import { startSandboxAs } from '@/testing/sandbox';
import {
  type CheckoutResult,
  describeFailure,
  endingOf,
  failureReport,
  failureText,
  iosFailureReport,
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
  ['Close', 'closed'],
  [undefined, 'closed'],
  ['Approve later, and close', 'closed'],
  [FAIL, 'declined'],
  ['Lose the connection', 'unclear'],
])('each platform tells in its own way how a checkout ended: %s', async (choice, ending) => {
  for (const platform of ['android', 'ios']) {
    mockPlatform = platform;
    const result = await checkOut((await orderBond()).options, choice);
    expect(result.status === 'failed' && endingOf(result.failure)).toBe(ending);
  }
});

test('after a payment that failed, the checkout takes another, or is closed', async () => {
  const answer = (...choices: string[]) =>
    jest.mocked(renderPrompt).mockImplementation((_, choose) => {
      void Promise.resolve(choices.shift()).then(choose);
      return () => {};
    });
  const { options } = await orderBond();
  for (const platform of ['android', 'ios']) {
    mockPlatform = platform;
    answer(FAIL, 'Close');
    const result = await runCheckout(options);
    expect(result.status === 'failed' && endingOf(result.failure)).toBe('declined');
  }
  answer(FAIL, 'Pay');
  expect(await runCheckout(options)).toMatchObject({ status: 'paid' });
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
  const payUnclearly = async () => {
    const result = await checkOut(options, 'Pay');
    return result.status === 'failed' && endingOf(result.failure);
  };
  for (const fault of [
    { status: 503, body: 'Down' },
    { status: 200, body: { success: true, data: {} } },
  ]) {
    await sandbox.control('next', { path: 'razorpay/payments', ...fault });
    expect(await payUnclearly()).toBe('unclear');
  }
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Network request failed'));
  expect(await payUnclearly()).toBe('unclear');
});

test('an SDK that cannot start fails with its message on both platforms', async () => {
  const { options } = await orderBond();
  jest.spyOn(razorpay, 'open').mockRejectedValue(new Error('Not available'));
  const result = await runCheckout(options);
  expect(result).toMatchObject(failedWith('Not available'));
  mockPlatform = 'ios';
  expect(reportOf(result)).toMatchObject({ error: { description: 'Not available' } });
});

/** Android tells the error twice. */
const onAndroid = (code: number, description: string, reason = 'payment_error') => {
  const error = { code: 'BAD_REQUEST_ERROR', source: 'customer', description, reason };
  return { code, description: JSON.stringify({ error }), error };
};
const onIos = (code: number, description: string, reason?: string) => ({
  code,
  description,
  details: { ...PAYER, ...(reason && { error: { reason } }) },
});

test.each([
  [onAndroid(0, 'undefined'), 'closed', undefined],
  [onAndroid(0, 'You cancelled it', 'payment_cancelled'), 'closed', 'You cancelled it.'],
  [onAndroid(0, 'Too little money.', 'payment_failed'), 'declined', 'Too little money.'],
  [onAndroid(0, 'Paid', 'order_already_paid'), 'unclear', 'Paid.'],
  [onAndroid(2, 'undefined'), 'unclear', undefined],
  [onAndroid(3, 'Payment Error'), 'declined', undefined],
  [onAndroid(5, 'Too little money', 'payment_failed'), 'declined', 'Too little money.'],
  [onIos(0, 'Cancelled by user', 'payment_cancelled'), 'closed', 'Cancelled by user.'],
  [onIos(2, 'Cancelled'), 'closed', 'Cancelled.'],
  [onIos(2, 'Too little money', 'payment_failed'), 'declined', 'Too little money.'],
  [onIos(0, 'Webview error'), 'unclear', 'Webview error.'],
  [onIos(9, 'No internet'), 'unclear', 'No internet.'],
  [onIos(0, 'Too little money', 'payment_failed'), 'declined', 'Too little money.'],
  [onIos(1, 'No such order'), 'declined', 'No such order.'],
  [{ code: 9, description: '{"error"' }, 'unclear', undefined],
])('what the SDK tells: %j', (failure, ending, text) => {
  expect(endingOf(failure)).toBe(ending);
  expect(failureText(failure)).toBe(text);
  expect(JSON.stringify(describeFailure(failure))).not.toMatch(/Kavya|mail|9000000005/);
});

test("on Android, the hosts get the SDK's failure with the id of the order", () => {
  const failure = onAndroid(0, 'undefined');
  expect(failureReport(failure, 'order_1')).toEqual({
    ...failure,
    error: { ...failure.error, metadata: { order_id: 'order_1' } },
  });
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
