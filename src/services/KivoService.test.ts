import { waitFor } from '@testing-library/react-native';
import { apiClient, KIVO_TOKEN_KEY } from '@/http/apiClient';
import { markSignOut } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import { razorpay } from '@/platform/sdk/razorpay';
import { storage } from '@/platform/storage';
import { ENVIRONMENTS } from '@/settings/environments';
import { setSession } from '@/store/session';
import { store } from '@/store/store';
import { startSandbox } from '@/testing/sandbox';
import { AnalyticsService } from './AnalyticsService';
import { KivoService } from './KivoService';
import { createJournal } from './oldJournal';
import { kivoPayments } from './payments/kivoPayments';

let mockPlatform = 'android';
jest.mock('@/platform/platformName', () => ({
  get platformName() {
    return mockPlatform;
  },
}));
jest.mock('@/platform/alert');

const CALLBACK = `${ENVIRONMENTS.UAT.kivo}zefbonds/pg/callback/`;
const BUYER = { name: 'Meera Nair', email: 'meera@mail.example' };
const ORDER = { ...BUYER, phone: '9000000003', url: `${CALLBACK}godavari1`, orderId: 'order_1' };
const RECEIPT = {
  razorpay_payment_id: 'pay_1',
  razorpay_order_id: 'order_1',
  razorpay_signature: 'signed',
};

const open = jest.spyOn(razorpay, 'open');
const logEvent = jest.spyOn(AnalyticsService, 'logEvent').mockImplementation();
const refresh = jest.fn();
let sandbox: ReturnType<typeof startSandbox>;

const pay = (url = ORDER.url) => KivoService.openRazorPay({ order: { ...ORDER, url }, refresh });
const reports = () => sandbox.requests.map(({ body }) => body);
const events = () => logEvent.mock.calls.map(([{ eventName }]) => eventName);
const failNextReport = () => sandbox.control('next', { path: 'pg/callback', status: 500 });
const answerNextReport = (paymentStatus: string) =>
  sandbox.control('next', {
    path: 'pg/callback',
    body: { success: true, data: { paymentStatus } },
  });

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
  mockPlatform = 'android';
  open.mockResolvedValue(RECEIPT);
  sandbox = startSandbox();
  store.dispatch(setSession(await sandbox.signIn(ORDER.phone)));
  await storage.setItem(KIVO_TOKEN_KEY, 'sister-token');
});

test.each([
  ['success', 'KIVO_PAYMENT_SUCCESS', ['Congratulations', expect.stringContaining('placed')]],
  ['failed', 'KIVO_PAYMENT_FAILED', ['', 'Payment Status: failed']],
])('two requests open one checkout, which ends as "%s"', async (status, event, alert) => {
  await answerNextReport(status);
  await Promise.all([pay(), pay()]);

  expect(open.mock.calls).toMatchObject([[{ description: 'Kivo', order_id: 'order_1' }]]);
  expect(reports()).toEqual([{ platform: 'app', ...RECEIPT, token: 'sister-token' }]);
  expect(events()).toEqual([event]);
  expect(jest.mocked(showAlert).mock.calls).toEqual([alert]);
  expect(refresh).toHaveBeenCalledTimes(1);
});

test('a payment whose report was lost is reported again, never taken again', async () => {
  await failNextReport();
  await pay();
  expect(JSON.stringify(logEvent.mock.calls)).not.toContain('sister-token');

  await failNextReport();
  await pay();
  expect(showAlert).toHaveBeenLastCalledWith('Your payment has been made', expect.any(String));

  await answerNextReport('success');
  await pay();
  expect(open).toHaveBeenCalledTimes(1);
  expect(reports()).toMatchObject([RECEIPT, RECEIPT, RECEIPT]);
  expect(events()).toEqual(['KIVO_PAYMENT_FAILED', 'KIVO_PAYMENT_SUCCESS']);
});

const answer = (choice: string) => {
  const [, , buttons = []] = jest.mocked(showAlert).mock.lastCall ?? [];
  buttons.find(({ text }) => text === choice)?.onPress?.();
};

test('a payment that was cut off by a restart is taken again only if the user says so', async () => {
  const target = { url: ORDER.url, assetCode: 'godavari1' };
  await createJournal('kivoPayment').add({ orderId: 'order_1', target });

  const payment = pay();
  await pay(); // a double tap asks once
  expect(showAlert).toHaveBeenCalledTimes(1);
  answer('Cancel');
  await payment;
  expect(refresh).toHaveBeenCalled();
  expect(open).not.toHaveBeenCalled();

  await answerNextReport('success');
  const retry = pay();
  answer('I did not pay');
  await retry;
  expect(open).toHaveBeenCalledTimes(1);
  expect(kivoPayments.unsettled()).toEqual([]);
});

test('after a checkout that lost its connection, the user is asked before any order is paid', async () => {
  open.mockRejectedValueOnce({ code: 2, error: { reason: 'network_error' } });
  await pay();
  expect(showAlert).toHaveBeenLastCalledWith(
    'Your payment may be on its way',
    'Please look at your bank account before you pay again.',
  );

  const refuseNewOrder = async () => {
    const payment = KivoService.openRazorPay({ order: { ...ORDER, orderId: 'order_2' } });
    expect(showAlert).toHaveBeenLastCalledWith(
      'You may have paid already',
      expect.stringContaining('a second time'),
      expect.any(Array),
    );
    answer('Cancel');
    await payment;
  };
  await refuseNewOrder();

  open.mockRejectedValueOnce({ code: 0, error: { reason: 'payment_cancelled' } });
  const sameOrder = pay();
  answer('I did not pay');
  await sameOrder;
  await refuseNewOrder();
  expect(open).toHaveBeenCalledTimes(2);
  expect(reports()).toEqual([]); // a failure would close an order that may be paid
});

test('a report without a response holds up neither the page nor the next report', async () => {
  jest.useFakeTimers();
  jest.spyOn(apiClient, 'post').mockReturnValueOnce(new Promise(() => {}));
  void pay();
  await jest.advanceTimersByTimeAsync(15_000);
  expect(showAlert).toHaveBeenLastCalledWith('Your payment has been made', expect.any(String));
  expect(refresh).toHaveBeenCalledTimes(1);
  jest.useRealTimers();

  await answerNextReport('success');
  await pay();
  expect(open).toHaveBeenCalledTimes(1);
  expect(showAlert).toHaveBeenLastCalledWith('Congratulations', expect.any(String));
});

test('a checkout that fails says why', async () => {
  const description = 'Your bank declined the payment.';
  open.mockRejectedValue({ code: 1, description, error: { reason: 'payment_failed' } });
  await pay();
  expect(showAlert).toHaveBeenCalledWith('', description);
});

const error = { reason: 'payment_cancelled' };
test.each([
  ['android', { code: 0, error }, { code: 0, error }],
  [
    'ios',
    { code: 0, description: 'Cancelled', details: { name: 'Somebody else', error } },
    {
      ...BUYER,
      code: 0,
      contact: ORDER.phone,
      description: 'Cancelled',
      error: { ...error, metadata: { order_id: 'order_1' } },
    },
  ],
])('a closed checkout is reported without an alert on %s', async (platform, failure, report) => {
  mockPlatform = platform;
  open.mockRejectedValue(failure);
  await failNextReport();
  await pay();

  expect(reports()).toEqual([{ platform: 'app', ...report, token: 'sister-token' }]);
  expect(events()).toEqual(['KIVO_PAYMENT_FAILED']);
  expect(showAlert).not.toHaveBeenCalled();
  expect(refresh).toHaveBeenCalled();
});

test("a closed checkout's stalled report doesn't hold up the next payment", async () => {
  open.mockRejectedValueOnce({ code: 0 });
  const post = jest.spyOn(apiClient, 'post').mockReturnValueOnce(new Promise(() => {}));
  void pay();
  await waitFor(() => expect(post).toHaveBeenCalled());
  await answerNextReport('success');
  await pay();
  expect(events()).toEqual(['KIVO_PAYMENT_FAILED', 'KIVO_PAYMENT_SUCCESS']);
});

test('nothing follows a sign-out during the checkout, and the next user can pay', async () => {
  open.mockImplementation(() => {
    markSignOut();
    return Promise.reject({ code: 0 });
  });
  await pay();
  await pay();
  expect(open).toHaveBeenCalledTimes(2);
  expect([...reports(), ...events(), ...refresh.mock.calls]).toEqual([]);
});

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
  await pay(url);
  expect(open).not.toHaveBeenCalled();
  expect(reports()).toEqual([]);
});
