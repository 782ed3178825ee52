import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { UnlistedEquityService as service } from '@/api/UnlistedEquityService';
import { shareOrders } from '@/components/unlistedEquity/orders/shareOrders';
import { markSignOut } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import { presses } from '@/platform/lastPress';
import { navigationRef } from '@/platform/navigation';
import { type RazorpaySuccess, razorpay } from '@/platform/sdk/razorpay';
import { renderPrompt } from '@/platform/simulator/renderPrompt';
import { showResultToast } from '@/platform/toast';
import { AnalyticsService } from '@/services/AnalyticsService';
import { resumeJournals } from '@/services/journal/createJournal';
import { setSession } from '@/store/session';
import { store } from '@/store/store';
import { openRoute } from '@/testing/openRoute';
import { emptyJournal } from '@/testing/walkFlow';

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
const alerts = () => alert.mock.calls.map(([title, text]) => [title, text]);
const results = () => jest.mocked(showResultToast).mock.calls.map(([, text]) => text);
const currentRoute = () => navigationRef.getCurrentRoute();
const advance = (ms = 100) => act(() => jest.advanceTimersByTimeAsync(ms));
const goBack = () => act(async () => navigationRef.goBack());
const select = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));

async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await advance();
}
const pressPayNow = () => press('Pay Now');

const FAIL = 'Let the payment fail';

async function answerCheckout(choice: string) {
  await waitFor(() => expect(checkout).toHaveBeenCalled());
  checkout.mock.lastCall?.[1](choice);
  await advance();
  if (choice !== FAIL) return;
  checkout.mock.lastCall?.[1](choice); // the checkout has offered another try
  await advance();
}

async function answerAlert(choice: string) {
  act(() => alert.mock.lastCall?.[2]?.find(({ text }) => text === choice)?.onPress?.());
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
  const order = { isin, orderId, units: 50, name: 'Kelvara', earlierOrderIds: [], facts: [] };
  const record = await shareOrders.begin({ ...order, stage: 'payable' });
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
    record: () => shareOrders.find(record?.id ?? ''),
    leave: async () => {
      await act(async () => navigationRef.goBack());
      await act(() => shareOrders.receive(record?.id ?? '', { type: 'leave' }));
    },
    inject: (path: string, fault: object) => sandbox.control('next', { path, ...fault }),
    posted: (path: string) =>
      sandbox.requests
        .filter(({ method, url }) => method === 'POST' && url.pathname.includes(path))
        .map(({ body }) => body),
    status: async () => (await service.getOrderDetails({ isin, orderId })).data.data?.status,
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  checkout.mockReset().mockReturnValue(() => {});
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(console, 'warn').mockImplementation(() => {}); // callbacks in route parameters
});
afterEach(() => {
  markSignOut();
  emptyJournal();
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
    await openPayment({ bankName, detailsFault: { body: { success: true, data }, times: 2 } });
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
  [FAIL, [['Error', expect.stringContaining('declined')]], 0],
])('after "%s" at the checkout the order can still be paid', async (choice, shown, updates) => {
  const order = await openPayment();
  const logEvent = jest.spyOn(AnalyticsService, 'logEvent');
  await pressPayNow();
  await answerCheckout(choice);
  expect(alerts()).toEqual(shown);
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
  expect(alerts()).toEqual([shown]);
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

test('a long checkout leads to no notice before its report is answered', async () => {
  const order = await openPayment();
  await order.inject(REPORT, { delay: 500 });
  await pressPayNow();
  await advance(16_000);
  expect(screen.getByText('Processing your request...')).toBeOnTheScreen();
  expect(screen.queryByRole('alert')).toBeNull();
  await answerCheckout('Pay');
  expect(screen.getByText('Confirming your payment')).toBeOnTheScreen();
});

test('the screen says at the first press that a checkout has not answered', async () => {
  await openPayment();
  await pressPayNow();
  await advance(16_000);
  act(() => presses.emit());
  expect(screen.getByRole('button', { name: 'I did not pay' })).toBeOnTheScreen();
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
  ])('can be loaded again after %j', async (detailsFault, shown) => {
    await openPayment({ detailsFault });
    expect(alerts()).toEqual(shown);
    fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
    expect(await screen.findAllByRole('radio')).toHaveLength(3);
  });

  test('are loaded again if the host has seen the signature only since', async () => {
    const data = { status: 'created', digioDocDetails: { agreement_status: 'requested' } };
    const body = { success: true, data: { ...data, allowedPaymentTypes: { upi: true } } };
    const order = await openPayment({ detailsFault: { body, times: 2 } });
    await pressPayNow();
    expect(alerts()).toEqual([['', expect.stringMatching('signature has not arrived yet')]]);
    await pay();
    expect(await order.status()).toBe('Payment Received');
  });

  test('are waited for by an early press', async () => {
    const order = await openPayment({ detailsFault: { delay: 5000 } });
    expect(screen.queryByRole('radio')).toBeNull();
    await pay();
    expect(await order.status()).toBe('Payment Received');
  });
});

describe('a paid checkout', () => {
  const status = (paymentStatus: string) => ({ body: { success: true, data: { paymentStatus } } });

  test.each([
    [{ status: 502, body: { message: 'Bad gateway' } }, /^Only its confirmation/, 1],
    [{ body: { success: false } }, /^Only its confirmation/, 1],
    [{ body: { success: true, data: {} } }, /^Only its confirmation/, 0],
    [status('pending'), /^Payment Status: pending/, 0],
  ])('is reported again after %j, never paid again', async (fault, text, refreshes) => {
    const order = await openPayment();
    await order.inject(REPORT, fault);
    await pay();
    expect(alerts()).toEqual([[NOTICE, expect.stringMatching(text)]]);
    expect(order.refresh).toHaveBeenCalledTimes(refreshes);
    expect(screen.getByText(NOTICE)).toBeOnTheScreen();
    await answerAlert('OK');

    expect(screen.queryByRole('radio')).toBeNull();
    await press('Confirm payment');
    const [first, second] = order.posted(REPORT);
    expect(second).toEqual(first);
    expect(order.posted(order.orderId)).toHaveLength(1);
    expect(checkout).toHaveBeenCalledTimes(1);
    expect(currentRoute()?.name).toBe(ASSET_PAGE);
    expect(await order.status()).toBe('Payment Received');
  });

  test('that the host declines is not kept', async () => {
    const order = await openPayment();
    await order.inject(REPORT, status('refunded'));
    await pay();
    expect(alerts()).toEqual([['', expect.stringMatching(/^Payment Status: refunded/)]]);
    await answerAlert('OK');
    expect(screen.queryByText(NOTICE)).toBeNull();
    expect(order.record()).toBeUndefined();
  });

  test('is reported until the host confirms it, even if the screen is left', async () => {
    const order = await openPayment();
    await order.inject(REPORT, { status: 500, times: 2 });
    await pressPayNow();
    await order.leave();
    await answerCheckout('Pay');
    expect(results()).toEqual([expect.stringMatching(/Only its confirmation is outstanding/)]);
    await advance(20_000);
    expect(order.posted(REPORT)).toHaveLength(3);
    expect(results().at(-1)).toBe('Your payment is confirmed. It was for Kelvara.');
    expect(order.setShowPaymentSuccess).not.toHaveBeenCalled();
  });

  test('after a sign-out is kept for its user, and from everyone else', async () => {
    const order = await openPayment();
    const { session } = store.getState().session;
    await pressPayNow();
    markSignOut();
    act(() => void store.dispatch(setSession({ userId: 'another user' })));
    await answerCheckout('Pay');
    await act(resumeJournals);
    expect([order.record(), ...order.posted(REPORT)]).toEqual([undefined]);

    act(() => void store.dispatch(setSession({ ...session })));
    await act(resumeJournals);
    await advance();
    expect(await order.status()).toBe('Payment Received');
    expect(results()).toEqual(['Your payment is confirmed. It was for Kelvara.']);
  });
});

test('leaving during the update opens no checkout', async () => {
  const order = await openPayment();
  await order.inject(order.orderId, { delay: 2000 });
  await pressPayNow();
  await order.leave();
  await advance(3000);
  expect(checkout).not.toHaveBeenCalled();
  expect(results()).toEqual([expect.stringMatching('not received a payment')]);
});

test('a checkout that was closed and left is never called unpaid while its money may arrive', async () => {
  const order = await openPayment();
  await pressPayNow();
  await order.leave();
  await answerCheckout('Close');
  expect(await order.status()).toBe('Order Failed');
  await advance(60_000);
  expect(results()).toEqual([]);
});

test('a payment that was approved before its checkout was closed is not taken twice', async () => {
  const order = await openPayment();
  await pressPayNow();
  await answerCheckout('Close');
  const { data } = (await service.updateOrder({ isin, orderId: order.orderId, paymentType: 'upi' }))
    .data;
  const receipt = { razorpay_payment_id: 'pay_1', razorpay_order_id: data?.orderId };
  await service.razorpayPaymentCallback({ isin, data: receipt });

  await pressPayNow();
  expect(checkout).toHaveBeenCalledTimes(1);
  expect(alerts()).toEqual([]);
  expect(currentRoute()?.name).toBe(ASSET_PAGE);
  await advance(500);
  expect(order.setShowPaymentSuccess.mock.calls).toEqual([[true]]);
});

test('a refused bank transfer leaves the other ways to pay', async () => {
  const order = await openPayment();
  select('NEFT/RTGS');
  await order.inject(order.orderId, { status: 500 });
  await pressPayNow();
  expect(alerts()).toEqual([['', expect.stringMatching('Something went wrong')]]);
  await answerAlert('OK');
  select('Net Banking');
  await pay();
  expect(await order.status()).toBe('Payment Received');
});
