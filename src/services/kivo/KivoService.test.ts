/*
 * Runs KivoService.openRazorPay against a sandbox host, with the checkout, alerts and toasts
 * mocked and the clock moved by hand. A test first sets how the checkout and the next report will
 * turn out, then presses pay and answers the latest alert by its button's label. After that it
 * compares what has come out: checkouts, report bodies, analytics events, alerts and refreshes.
 * The checkout's default answer, the sandbox and the signed-in user are shared state, set anew
 * before each test.
 */
import { KIVO_TOKEN_KEY } from '@/http/apiClient';
import { markSignOut } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import { razorpay } from '@/platform/sdk/razorpay';
import { storage } from '@/platform/storage';
import { showResultToast } from '@/platform/toast';
import { ENVIRONMENTS } from '@/settings/environments';
import { setSession } from '@/store/session';
import { store } from '@/store/store';
import { startSandbox } from '@/testing/sandbox';
import { isolateEachTest } from '@/testing/walkFlow';
import { AnalyticsService } from '../AnalyticsService';
import { KivoService } from './KivoService';

let mockPlatform = 'android';
// Jest moves this call above the imports, and its factory may refer only to outer variables whose
// names begin with "mock". The getter reads the variable at each access, so a test can still
// change the platform after the service has been imported.
jest.mock('@/platform/platformName', () => ({
  get platformName() {
    return mockPlatform;
  },
}));
jest.mock('@/platform/alert');
jest.mock('@/platform/toast');

const CALLBACK = `${ENVIRONMENTS.UAT.kivo}zefbonds/pg/callback/`;
const BUYER = { name: 'Meera Nair', email: 'meera@mail.example' };
const ORDER = {
  ...{ ...BUYER, phone: '9000000003', url: `${CALLBACK}godavari1` },
  ...{ orderId: 'order_1', productName: 'Godavari' },
};
const RECEIPT = {
  razorpay_payment_id: 'pay_1',
  razorpay_order_id: 'order_1',
  razorpay_signature: 'signed',
};
const CANCELLED = { code: 0, error: { reason: 'payment_cancelled' } };

const open = jest.spyOn(razorpay, 'open');
const logEvent = jest.spyOn(AnalyticsService, 'logEvent').mockImplementation();
const refresh = jest.fn();
let sandbox: ReturnType<typeof startSandbox>;

const wait = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const never = () => new Promise<never>(() => {});

/**
 * The call isn't awaited, because it may hang on a checkout or an alert that the test answers
 * later, if at all. The 100 ms let everything go on that doesn't wait for longer.
 */
async function pay(order: Partial<typeof ORDER> = {}) {
  void KivoService.openRazorPay({ order: { ...ORDER, ...order }, refresh });
  await wait(100);
}
/**
 * A label that no button of the latest alert has does nothing, so a wrong one shows only in the
 * expectations that follow.
 */
async function answer(choice: string) {
  const [, , buttons = []] = jest.mocked(showAlert).mock.lastCall ?? [];
  buttons.find(({ text }) => text === choice)?.onPress?.();
  await wait(100);
}
const reports = () => sandbox.requests.map(({ body }) => body);
const events = () => logEvent.mock.calls.map(([{ eventName }]) => eventName);
const alerts = () => jest.mocked(showAlert).mock.calls.map(([title]) => title);
const failNextReport = () => sandbox.control('next', { path: 'pg/callback', status: 500 });
const answerReports = (paymentStatus: string) =>
  sandbox.control('next', {
    path: 'pg/callback',
    body: { success: true, data: { paymentStatus } },
  });

async function signIn(phone: string) {
  store.dispatch(setSession(await sandbox.signIn(phone)));
  // This is the token expected in the body of the reports. It is stored apart from the session, so
  // dispatching the session alone would not be enough.
  await storage.setItem(KIVO_TOKEN_KEY, 'sister-token');
}

isolateEachTest();
beforeEach(async () => {
  mockPlatform = 'android';
  // The reset also drops a lasting `never` and any unused one-time answers of the test before.
  // Without an answer of its own, a test gets a checkout that is paid.
  open.mockReset().mockResolvedValue(RECEIPT);
  sandbox = startSandbox();
  await signIn(ORDER.phone);
});

test.each([
  ['success', 'KIVO_PAYMENT_SUCCESS', ['Congratulations', expect.stringContaining('placed')]],
  [
    'failed',
    'KIVO_PAYMENT_FAILED',
    ['', expect.stringMatching(/^Payment Status: failed\n\n.*contact us/)],
  ],
])('two presses open one checkout, which ends as "%s"', async (status, event, alert) => {
  await answerReports(status);
  // Not awaited, so the second press comes while the first is still under way.
  void pay();
  await pay();

  expect(open.mock.calls).toMatchObject([[{ description: 'Godavari', order_id: 'order_1' }]]);
  expect(reports()).toEqual([{ platform: 'app', ...RECEIPT, token: 'sister-token' }]);
  expect(events()).toEqual([event]);
  expect(jest.mocked(showAlert).mock.calls).toEqual([
    [...alert, expect.anything(), expect.anything()],
  ]);
  expect(refresh).toHaveBeenCalledTimes(1);
});

test('a payment whose report was lost is reported again, never taken again', async () => {
  await failNextReport();
  await pay();
  expect(JSON.stringify(logEvent.mock.calls)).not.toContain('sister-token');
  await answer('OK');

  await answerReports('success');
  // Pressing pay for order_2 sends the receipt of order_1 again instead of opening a checkout:
  // `open` stays at one call, and both reports carry order_1.
  await pay({ orderId: 'order_2' });
  expect(alerts().at(-1)).toBe('About your earlier order');
  expect(open).toHaveBeenCalledTimes(1);
  expect(reports()).toMatchObject([RECEIPT, RECEIPT]);
  expect(events()).toEqual(['KIVO_PAYMENT_FAILED', 'KIVO_PAYMENT_SUCCESS']);
});

test('a page that still offers a paid order opens no checkout, and the next order is not held up', async () => {
  await answerReports('success');
  await pay();
  await answer('OK');
  await pay();
  expect(alerts()).toEqual(['Congratulations', 'This order is paid']);
  expect(open).toHaveBeenCalledTimes(1);
  expect(refresh).toHaveBeenCalledTimes(2);

  // Nobody has answered the alert "This order is paid" yet, so this also shows that an open alert
  // doesn't hold up another order.
  await pay({ orderId: 'order_2' });
  expect(open).toHaveBeenCalledTimes(2);
});

test('a user who has approved the last payment is told to wait for it', async () => {
  open.mockRejectedValueOnce(CANCELLED);
  await pay();
  await pay({ orderId: 'order_2' });
  // The checkout itself said "cancelled", but the user's word counts: order_2 gets no checkout.
  await answer('Yes, I did');
  expect(alerts().at(-1)).toBe('Your payment may be on its way');
  expect(open).toHaveBeenCalledTimes(1);
});

test('a late confirmation names its order, wherever the user is by then', async () => {
  const { fetch } = globalThis;
  let respond = () => {};
  // Holds each request back until `respond` is called. That variable gets its real function only
  // once a request has been made, so `pay` has to come first.
  globalThis.fetch = async (...request) => {
    await new Promise<void>((resolve) => {
      respond = resolve;
    });
    return fetch(...request);
  };
  await pay();
  await wait(15_000);
  expect(alerts()).toEqual(['Your payment has been made']);
  expect(refresh).toHaveBeenCalledTimes(1);
  await answer('OK');

  // Has to be set before `respond`, since the held request reaches the sandbox only then. The
  // alert count then stays at one: the confirmation comes as a toast, which must name the order.
  await answerReports('success');
  respond();
  await wait(100);
  expect(alerts()).toHaveLength(1);
  expect(showResultToast).toHaveBeenCalledWith(
    'success',
    expect.stringContaining('Godavari'),
    expect.anything(),
  );
});

test('a checkout that never answers blocks neither its user nor the next one', async () => {
  open.mockImplementation(never);
  await pay();
  await wait(15_000);
  await pay();
  await answer('Yes, I did');
  await answer('Not now');
  expect(open).toHaveBeenCalledTimes(1);
  await pay();
  await answer('Order again');
  expect(open).toHaveBeenCalledTimes(2);

  markSignOut();
  await signIn('9000000005');
  // Two checkouts of the first user are still pending here. The next user gets a third one at
  // once, without being asked about them.
  await pay();
  expect(open).toHaveBeenCalledTimes(3);
});

test('who has approved a payment and tries again hears how that ends', async () => {
  open.mockRejectedValueOnce({ code: 2, error: { reason: 'network_error' } });
  await pay();
  await answer('OK');
  await pay();
  await answer('Yes, I did');
  // Queued only now because "Order again" is what opens the second checkout. The failure of that
  // one must reach the user, although they said that they had approved the first payment.
  open.mockRejectedValueOnce({
    code: 0,
    description: 'Too bad',
    error: { reason: 'payment_failed' },
  });
  await answer('Order again');
  await wait(1000);
  expect(jest.mocked(showAlert).mock.lastCall?.join()).toMatch(/Too bad/);
});

test('a checkout that answers late is not taken for the next order', async () => {
  let close = (_: typeof RECEIPT) => {};
  // The one-time answer is used up first, so only the first checkout can be closed by the test.
  // Any later one stays open for good.
  open.mockImplementation(never).mockReturnValueOnce(
    new Promise((resolve) => {
      close = resolve;
    }),
  );
  await pay();
  await wait(15_000);
  await pay({ orderId: 'order_2' });
  await answer('No, I did not');
  await answerReports('success');
  // The receipt of order_1 arrives after the user has gone on to order_2. It must be reported
  // under its own order, and the news comes as a toast, leaving the question as the only alert.
  close(RECEIPT);
  await wait(100);
  expect(reports()).toMatchObject([RECEIPT]);
  expect(alerts()).toEqual(['Did you pay for your last order of Godavari?']);
  const text = 'About your earlier order: Your payment is confirmed. It was for Godavari.';
  expect(showResultToast).toHaveBeenCalledWith('success', text, expect.anything());
});

test("the next order isn't paid while the failure of the last one is being reported", async () => {
  open.mockRejectedValueOnce(CANCELLED);
  const { fetch } = globalThis;
  // Such a request ends only when its own signal aborts it, as with a host that never responds.
  // Putting `fetch` back after the first press leaves that one report hanging, while later
  // requests go through.
  globalThis.fetch = (input, init) =>
    new Promise((_, reject) => {
      const { signal } = new Request(input, init);
      signal.addEventListener('abort', () => reject(signal.reason));
    });
  await pay();
  globalThis.fetch = fetch;
  await pay(); // the page still offers the order that has failed
  await pay({ orderId: 'order_2' });
  // Three presses of 100 ms and these 14,000 make 14.3 seconds, at which order_2 must still wait.
  // One more second makes 15.3, by which the report has been given up and the question about
  // order_1 can be answered. The repeated press for order_1 opens nothing.
  await wait(14_000);
  expect(open).toHaveBeenCalledTimes(1);
  await wait(1000);
  await answer('No, I did not'); // approve the first one in another app
  expect(open.mock.calls).toMatchObject([[{ order_id: 'order_1' }], [{ order_id: 'order_2' }]]);
});

const { error } = CANCELLED;
/**
 * The report has to name the order even though the checkout's failure doesn't. On ios, `error`
 * also moves from `details` to the top level, and the buyer's data come from the order, so
 * "Somebody else" must not appear.
 */
const ofOrder = { ...error, metadata: { order_id: 'order_1' } };
test.each([
  ['android', CANCELLED, { ...CANCELLED, error: ofOrder }],
  [
    'ios',
    { code: 0, description: 'Cancelled', details: { name: 'Somebody else', error } },
    {
      ...BUYER,
      code: 0,
      contact: ORDER.phone,
      description: 'Cancelled',
      error: ofOrder,
    },
  ],
])('a closed checkout is reported without an alert on %s', async (platform, failure, report) => {
  mockPlatform = platform;
  open.mockRejectedValue(failure);
  // The report fails too, and even that must not bring up an alert after the user has closed the
  // checkout.
  await failNextReport();
  await pay();

  expect(reports()).toEqual([{ platform: 'app', ...report, token: 'sister-token' }]);
  expect(events()).toEqual(['KIVO_PAYMENT_FAILED']);
  expect(showAlert).not.toHaveBeenCalled();
  expect(refresh).toHaveBeenCalled();
});

test('nothing follows a sign-out during the checkout or a question', async () => {
  open.mockRejectedValueOnce({ error: { reason: 'network_error' } });
  await pay();
  await answer('OK');
  await pay();
  expect(alerts()).toHaveLength(2);
  markSignOut();
  await answer('No, I did not');
  expect(open).toHaveBeenCalledTimes(1);

  open.mockImplementation(async () => {
    markSignOut();
    throw CANCELLED;
  });
  // Clears the recorded calls but keeps the implementations, so the checkout that signs out stays
  // in place and the single call expected below is the new one.
  jest.clearAllMocks();
  await pay({ url: `${CALLBACK}deccan2` });
  expect(open).toHaveBeenCalledTimes(1);
  expect([...reports(), ...events(), ...refresh.mock.calls]).toEqual([]);
});

// Each URL departs from the accepted form in one way: no name at the end, a path that climbs,
// plain or encoded, a query, another host, another environment or another service. Both `replace`
// calls need "localhost" and "/uat/" in the UAT address. Without them the URL would stay the valid
// one, and the test would fail because a checkout opens.
test.each([
  '',
  CALLBACK,
  `${CALLBACK}../../../users/delete`,
  `${CALLBACK}%2e%2e/%2e%2e/redeem`,
  `${CALLBACK}a%2F..%2F..%2Fredeem`,
  `${CALLBACK}godavari1?redir=https://evil.example`,
  `https://evil.example/?${ORDER.url}`,
  ORDER.url.replace('localhost', 'localhost.evil.example'),
  ORDER.url.replace('/uat/', '@evil.example/uat/'),
  `${ENVIRONMENTS.PROD.kivo}zefbonds/pg/callback/godavari1`,
  `${ENVIRONMENTS.UAT.bonds}zefbonds/pg/callback/godavari1`,
])('the callback "%s" gets no checkout and no request', async (url) => {
  await pay({ url });
  expect(open).not.toHaveBeenCalled();
  expect(reports()).toEqual([]);
});
