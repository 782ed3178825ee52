import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { UnlistedEquityService as service } from '@/api/UnlistedEquityService';
import { markSignOut } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import { navigationRef } from '@/platform/navigation';
import { type RazorpaySuccess, razorpay } from '@/platform/sdk/razorpay';
import { renderPrompt } from '@/platform/simulator/renderPrompt';
import { showResultToast } from '@/platform/toast';
import { AnalyticsService } from '@/services/AnalyticsService';
import { setSession } from '@/store/session';
import { store } from '@/store/store';
import { openRoute } from '@/testing/openRoute';
import { sharePayments } from './sharePayments';

jest.mock('@/platform/alert');
jest.mock('@/platform/toast');
jest.mock('@/platform/simulator/renderPrompt', () => ({ renderPrompt: jest.fn() }));
jest.mock('../details/AssetPage', () => ({ AssetPage: () => null }));
jest.mock('./neft/NEFTStepsScreen', () => ({ NEFTStepsScreen: () => null }));

const isin = 'INE9KLV01013';
const ASSET_PAGE = 'UnlistedEquityAssetDetailsScreen';
const REPORT = 'pg/callback';
const NOTICE = 'Your payment has been made';

const checkout = jest.mocked(renderPrompt);
const alert = jest.mocked(showAlert);
const currentRoute = () => navigationRef.getCurrentRoute();
const advance = (ms = 100) => act(() => jest.advanceTimersByTimeAsync(ms));
const goBack = () => act(async () => navigationRef.goBack());
const select = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));

async function pressPayNow() {
  fireEvent.press(screen.getByRole('button', { name: 'Pay Now' }));
  await advance();
}

async function answerCheckout(choice: string) {
  await waitFor(() => expect(checkout).toHaveBeenCalled());
  checkout.mock.lastCall?.[1](choice);
  await advance();
}

async function pay() {
  await pressPayNow();
  await answerCheckout('Pay');
}

/** Opens the screen for a newly signed order. `detailsFault` hits the order's first request. */
async function openPayment({ amount = 25_000, bankName = '', detailsFault = {} } = {}) {
  const { sandbox } = await openRoute(ASSET_PAGE, {
    as: '9000000003',
    params: { isin, assetCode: 'KELVARA', category: 'live' },
  });
  const tradeDate = dayjs().format('MM/DD/YYYY');
  const { orderId = '' } =
    (await service.createOrder({ isin, units: 50, tradeDate })).data.data ?? {};
  const link = await service.generateEsignUrl({ orderId });
  const page = await (await fetch(link.data.data?.eSigningUrl ?? '')).text();
  const signedUrl = /data-to="([^"]+)"/.exec(page)?.[1] ?? '';
  await service.handleDigioRedirection(signedUrl.replaceAll('&amp;', '&'));

  await sandbox.control('next', { path: orderId, ...detailsFault });
  const callbacks = { refresh: jest.fn(), setShowPaymentSuccess: jest.fn() };
  sharePayments.onLateVerdict(callbacks.refresh); // as the share's page does
  await act(async () =>
    navigationRef.navigate('PaymentModeScreen', {
      ...{ orderId, isin, amount, units: 50, userKycData: { bankName }, ...callbacks },
      assetDetails: { ISIN: isin, product: 'KELVARA', category: 'live' },
    }),
  );
  await advance();
  return {
    ...callbacks,
    orderId,
    inject: (path: string, fault: object) => sandbox.control('next', { path, ...fault }),
    posted: (path: string) =>
      sandbox.requests
        .filter(({ method, url }) => method === 'POST' && url.pathname.includes(path))
        .map(({ body }) => body),
    status: async () => (await service.getOrderDetails({ isin, orderId })).data.data?.status,
  };
}

const hasPayments = () => sharePayments.unsettled().length > 0;

/** They are kept for a day at most. */
function forgetPayments() {
  jest.setSystemTime(dayjs().add(25, 'hour').valueOf());
  expect(hasPayments()).toBe(false);
}

beforeEach(() => {
  jest.useFakeTimers();
  alert.mockClear();
  checkout.mockReset().mockReturnValue(() => {});
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(console, 'warn').mockImplementation(() => {}); // callbacks in route parameters
});
afterEach(() => {
  markSignOut();
  forgetPayments();
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test.each([
  [99_999.99, 3, 'UPI', false],
  [100_000, 2, 'Net Banking', false],
  [200_000, 2, 'Net Banking', true],
])('₹%d lists %d modes and selects %s', async (amount, count, name, hasNote) => {
  await openPayment({ amount });
  expect(screen.getAllByRole('radio')).toHaveLength(count);
  expect(screen.getByRole('radio', { name })).toBeChecked();
  expect(screen.queryByText(/net banking limits/) !== null).toBe(hasNote);
  select('NEFT/RTGS');
  expect(screen.queryByText(/net banking limits/)).toBeNull();
});

test.each([
  ['123456789012', ' Sahyadri Bank ', ['Account Number: XXXXXXXX9012', 'Bank Name: Sahyadri Bank']],
  ['123', ' NA ', ['Account Number: 123']],
])(
  'shows account %s at "%s", and only the allowed modes',
  async (accountNumber, bankName, lines) => {
    const data = { accountNumber, allowedPaymentTypes: { neft: 1 } };
    await openPayment({ bankName, detailsFault: { body: { success: true, data } } });
    expect(screen.getAllByText(/^(Account Number|Bank Name):/)).toHaveLength(lines.length);
    for (const line of lines) expect(screen.getByText(line)).toBeOnTheScreen();
    expect(screen.getByRole('radio')).toHaveTextContent('NEFT/RTGS');

    await pressPayNow(); // these details show no signed agreement
    expect(checkout).not.toHaveBeenCalled();
  },
);

test('a double press pays once, and returns to the share', async () => {
  const order = await openPayment();
  const button = screen.getByRole('button', { name: 'Pay Now' });
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(screen.getByText('Redirecting to payment page')).toBeOnTheScreen();
  await answerCheckout('Pay');

  expect(currentRoute()?.name).toBe(ASSET_PAGE);
  await advance(500);
  expect(order.setShowPaymentSuccess.mock.calls).toEqual([[true]]);
  expect(order.posted(order.orderId)).toMatchObject([{ paymentType: 'upi' }]);
  expect(order.posted(REPORT)).toHaveLength(1);
  expect(await order.status()).toBe('Payment Received');
});

test('a bank transfer opens its steps with the virtual account', async () => {
  await openPayment();
  select('NEFT/RTGS');
  await pressPayNow();
  expect(checkout).not.toHaveBeenCalled();
  expect(currentRoute()).toMatchObject({
    name: 'NEFTStepsScreen',
    params: { amount: 25_000, units: 50, virtualAccountDetails: [{ ifsc: 'SAHB0000777' }] },
  });
});

test('paying another way spares the order whose transfer may be on its way', async () => {
  const order = await openPayment();
  const answerAlert = async (choice: string) => {
    act(() => alert.mock.lastCall?.[2]?.find(({ text }) => text === choice)?.onPress?.());
    await advance();
  };
  select('NEFT/RTGS');
  await pressPayNow();
  await goBack();
  select('Net Banking');
  await pressPayNow();
  await answerAlert('Keep transfer');
  expect(order.posted(order.orderId)).toHaveLength(1);

  await pressPayNow();
  await answerAlert('Pay online');
  await answerCheckout('Close');
  expect(order.posted(REPORT)).toEqual([]);
  expect(await order.status()).toBe('created');
});

test.each([
  ['Close', [], 1],
  ['Let the payment fail', [['Error', expect.stringContaining('declined')]], 0],
])('after "%s" at the checkout the order can still be paid', async (choice, alerts, updates) => {
  const order = await openPayment();
  const logEvent = jest.spyOn(AnalyticsService, 'logEvent');
  await pressPayNow();
  await answerCheckout(choice);
  expect(alert.mock.calls).toEqual(alerts);
  expect(logEvent).toHaveBeenCalledWith({ eventName: 'US_Payment_Failed' });
  expect(order.posted('transactions/order_')).toHaveLength(updates);
  expect(await order.status()).toBe('Order Failed');

  await pay();
  expect(await order.status()).toBe('Payment Received');
});

test.each([
  [{ body: { success: false, message: 'Sold out' } }, ['', 'Sold out']],
  [{ status: 500 }, ['Error', 'Something went wrong, unable to create the order.']],
  [{ status: 401, body: { message: 'Please sign in again' } }, ['Error', 'Please sign in again']],
])('an update that ends in %j opens no checkout', async (fault, shown) => {
  const order = await openPayment();
  await order.inject(order.orderId, fault);
  await pressPayNow();
  expect(alert.mock.calls).toEqual([shown]);
  expect(checkout).not.toHaveBeenCalled();
  expect(screen.getByRole('button', { name: 'Pay Now' })).toBeOnTheScreen();
});

test('a slow update unblocks the screen, and a second press sends none beside it', async () => {
  const order = await openPayment();
  let respond = () => {};
  const updateOrder = service.updateOrder;
  const update = jest.spyOn(service, 'updateOrder').mockImplementationOnce(async (request) => {
    await new Promise<void>((resolve) => {
      respond = resolve;
    });
    return updateOrder(request);
  });
  await pressPayNow();
  await advance(15_000);
  await pressPayNow();
  expect(update).toHaveBeenCalledTimes(1);
  await act(async () => respond());
  await answerCheckout('Pay');
  expect(checkout).toHaveBeenCalledTimes(1);
  expect(await order.status()).toBe('Payment Received');
});

test('a checkout that names no payment is neither reported nor paid again', async () => {
  const order = await openPayment();
  jest.spyOn(razorpay, 'open').mockResolvedValueOnce({} as RazorpaySuccess);
  await pressPayNow();
  expect(order.posted(REPORT)).toEqual([]);
  expect(screen.queryByRole('button', { name: 'Pay Now' })).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'I did not pay' }));
  await advance();
  expect(screen.getByRole('button', { name: 'Pay Now' })).toBeOnTheScreen();
});

describe('order details', () => {
  test.each([
    [{ status: 500 }, [['Error', 'Something went wrong, please try again']]],
    [{ body: { success: false } }, []],
  ])('can be loaded again after %j', async (detailsFault, alerts) => {
    await openPayment({ detailsFault });
    expect(alert.mock.calls).toEqual(alerts);
    fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
    expect(await screen.findAllByRole('radio')).toHaveLength(3);
  });

  test('are waited for by an early press', async () => {
    const order = await openPayment({ detailsFault: { delay: 5000 } });
    expect(screen.queryByRole('radio')).toBeNull();
    await pay();
    expect(await order.status()).toBe('Payment Received');
  });
});

describe('a paid checkout', () => {
  test.each([
    [{ status: 502, body: { message: 'Bad gateway' } }, ['Bad gateway'], 1],
    [{ body: { success: false } }, ['', 'Something went wrong'], 0],
    [{ body: { success: true, data: {} } }, ['', 'Something went wrong'], 0],
    [
      { body: { success: true, data: { paymentStatus: 'pending' } } },
      ['', 'Payment Status: pending'],
      0,
    ],
  ])('is reported again after %j, never paid again', async (fault, shown, refreshes) => {
    const order = await openPayment();
    await order.inject(REPORT, fault);
    await pay();
    expect(alert.mock.calls).toEqual([shown]);
    expect(order.refresh).toHaveBeenCalledTimes(refreshes);
    expect(screen.getByText(NOTICE)).toBeOnTheScreen();

    select('NEFT/RTGS');
    await pressPayNow();
    const [first, second] = order.posted(REPORT);
    expect(second).toEqual(first);
    expect(order.posted(order.orderId)).toHaveLength(1);
    expect(checkout).toHaveBeenCalledTimes(1);
    expect(currentRoute()?.name).toBe(ASSET_PAGE);
    expect(await order.status()).toBe('Payment Received');
  });

  test('that the host declines is not kept', async () => {
    const order = await openPayment();
    await order.inject(REPORT, { body: { success: true, data: { paymentStatus: 'refunded' } } });
    await pay();
    expect(alert.mock.calls).toEqual([['', 'Payment Status: refunded']]);
    expect(screen.queryByText(NOTICE)).toBeNull();
    expect(hasPayments()).toBe(false);
  });

  test('stays unreported after the screen is left, until a report gets through', async () => {
    const order = await openPayment();
    await order.inject(REPORT, { status: 500, times: 3 });
    await pay();
    await goBack();
    await advance();
    expect(order.posted(REPORT)).toHaveLength(2);
    expect(await sharePayments.resendAll()).toBe(false);
    expect(alert).toHaveBeenCalledTimes(1);

    const results = await act(() => Promise.all([1, 2].map(sharePayments.resendAll)));
    expect(results).toEqual([true, true]);
    expect(order.refresh).toHaveBeenCalledTimes(2);
    expect(await order.status()).toBe('Payment Received');
  });
});

describe('going back', () => {
  test('during the update opens no checkout', async () => {
    const order = await openPayment();
    await order.inject(order.orderId, { delay: 2000 });
    await pressPayNow();
    await goBack();
    await advance(3000);
    expect(checkout).not.toHaveBeenCalled();
  });

  test('during a checkout that fails says that the order is not placed', async () => {
    const order = await openPayment();
    await pressPayNow();
    await goBack();
    await answerCheckout('Let the payment fail');
    expect(showResultToast).toHaveBeenLastCalledWith('error', expect.stringContaining('not paid'));
    expect(order.refresh).toHaveBeenCalledTimes(1);
  });

  test.each([
    [{}, 'Payment Received', []],
    [{ status: 500 }, 'created', [[NOTICE, expect.any(String)]]],
  ])('during the checkout still reports its payment: %j', async (fault, status, alerts) => {
    const order = await openPayment();
    await order.inject(REPORT, fault);
    await pressPayNow();
    await goBack();
    await answerCheckout('Pay');
    await advance(500);
    expect(await order.status()).toBe(status);
    expect(alert.mock.calls).toEqual(alerts);
    expect(order.refresh).toHaveBeenCalledTimes(1);
    expect(order.setShowPaymentSuccess).not.toHaveBeenCalled();
  });
});

describe('a sign-out', () => {
  test.each(['Pay', 'Close'])('during the checkout sends nothing after "%s"', async (choice) => {
    const order = await openPayment();
    await pressPayNow();
    markSignOut();
    await answerCheckout(choice);
    expect(order.posted(REPORT)).toEqual([]);
  });

  test('keeps a paid checkout for the same user, and from everyone else', async () => {
    const order = await openPayment();
    const { session } = store.getState().session;
    await pressPayNow();
    markSignOut();
    act(() => void store.dispatch(setSession({ userId: 'another user' })));
    await answerCheckout('Pay');
    await act(sharePayments.resume);
    expect([hasPayments(), ...order.posted(REPORT)]).toEqual([false]);

    act(() => void store.dispatch(setSession({ ...session })));
    await act(sharePayments.resume);
    expect(await order.status()).toBe('Payment Received');
    expect(showResultToast).toHaveBeenLastCalledWith('success', 'Your payment is confirmed.');
  });
});
