import type { Session } from '@/http/session';
import { storage } from '@/platform/storage';

const options = { order_id: 'O1' } as never;
const receipt = { razorpay_payment_id: 'pay_1', razorpay_order_id: 'O1', razorpay_signature: 's' };

/** The app after a restart: only the storage is left of the one before. */
async function startApp() {
  const stored = await storage.getItem('journal');
  jest.resetModules();
  const { storage: newStorage } =
    require('@/platform/storage') as typeof import('@/platform/storage');
  if (stored) await newStorage.setItem('journal', stored);
  Object.assign(storage, newStorage);

  const { createPayments } = require('./createPayments') as typeof import('./createPayments');
  const { razorpay } =
    require('@/platform/sdk/razorpay') as typeof import('@/platform/sdk/razorpay');
  const { store } = require('@/store/store') as typeof import('@/store/store');
  const { setSession } = require('@/store/session') as typeof import('@/store/session');
  const { wipeDevice } = require('../session/endSession') as typeof import('../session/endSession');
  const post = jest.fn().mockRejectedValue(new Error('The session has expired'));
  const fetchOutcome = jest.fn().mockResolvedValue(undefined);
  return {
    post,
    fetchOutcome,
    wipeDevice,
    checkout: jest.spyOn(razorpay, 'open').mockResolvedValue(receipt),
    signIn: (userId: string) => store.dispatch(setSession({ userId } satisfies Session)),
    payments: createPayments({ kind: 'testPayment', logText: '', post, fetchOutcome }),
  };
}

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => storage.clear());

test('a payment outlasts a sign-out, a restart and most of a day, and is sent only for its own user', async () => {
  let app = await startApp();
  app.signIn('payer');
  const checkout = await app.payments.checkOut({ orderId: 'O1', target: 'bond' }, options);
  if (checkout.status !== 'paid') throw new Error('not paid');
  await app.payments.report(checkout.payment, { hasSignedOut: () => true, onResult() {} });
  await app.wipeDevice();

  jest.setSystemTime(Date.now() + 23 * 60 * 60_000);
  app = await startApp();
  app.signIn('another user');
  await app.payments.resume();
  expect(app.post).not.toHaveBeenCalled();

  app.signIn('payer');
  await app.payments.resume();
  expect(app.post.mock.calls).toEqual([['bond', { platform: 'app', ...receipt }]]);
});

test.each([
  ['paid', []],
  ['failed', []],
  [undefined, ['O1']],
])('an app that is ended during the checkout asks the host: %s', async (outcome, left) => {
  let app = await startApp();
  app.signIn('payer');
  app.checkout.mockReturnValue(new Promise(() => {}));
  void app.payments.checkOut({ orderId: 'O1', target: 'bond' }, options);
  await new Promise(setImmediate);

  app = await startApp();
  app.signIn('payer');
  app.fetchOutcome.mockResolvedValue(outcome);
  await app.payments.resume();
  await new Promise(setImmediate);
  expect(app.fetchOutcome.mock.calls).toEqual([['bond', 'O1']]);
  expect(app.payments.unsettled().map(({ orderId }) => orderId)).toEqual(left);
  expect(app.post).not.toHaveBeenCalled();
  await app.wipeDevice(); // ends the questions
});

test("a payment whose gateway can't be reached is no failure, whatever the user says", async () => {
  const app = await startApp();
  app.signIn('payer');
  app.checkout.mockRejectedValue({ error: { reason: 'network_error' } });
  const { status } = await app.payments.checkOut({ orderId: 'O1', target: 'bond' }, options);
  expect(status).toBe('uncertain');
  const [payment] = app.payments.unsettled();
  if (payment) await app.payments.deny(payment);
  app.checkout.mockRejectedValueOnce({ error: { reason: 'payment_cancelled' } });
  await app.payments.checkOut({ orderId: 'O1', target: 'bond' }, options);
  expect(app.payments.unsettled()).toEqual([]);

  const onLateVerdict = jest.fn();
  app.payments.onLateVerdict(onLateVerdict);
  app.fetchOutcome.mockResolvedValue('paid');
  await jest.advanceTimersByTimeAsync(5000);
  expect(onLateVerdict).toHaveBeenCalledTimes(1);
});
