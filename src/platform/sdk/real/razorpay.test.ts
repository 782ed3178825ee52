import { AppState } from 'react-native';
import RazorpayCheckout from 'react-native-razorpay';
import { razorpay } from './razorpay';

jest.mock('react-native-razorpay', () => ({ __esModule: true, default: { open: jest.fn() } }));

/** As the package does, settles everything that was opened and has not been answered. */
const answers: { resolve(receipt: object): void; reject(failure: object): void }[] = [];
const opened = jest.mocked(RazorpayCheckout.open);
beforeEach(() => {
  answers.length = 0;
  opened.mockReset();
  opened.mockImplementation(
    () => new Promise((resolve, reject) => answers.push({ resolve, reject } as never)),
  );
});
afterEach(() => jest.restoreAllMocks());

const settle = () => jest.advanceTimersByTimeAsync(0);
jest.useFakeTimers();

async function open(orderId: string, amount: string | number = '50000') {
  const settled = jest.fn();
  razorpay.open({ order_id: orderId, amount } as never).then(settled, settled);
  await settle();
  return settled;
}
const receiptOf = (orderId: string) => ({ razorpay_payment_id: 'p', razorpay_order_id: orderId });
const failureOf = (orderId?: string) => ({ code: 0, error: { metadata: { order_id: orderId } } });

test.each([
  ['the receipt of the next one', receiptOf('B'), [0, 0, 1]],
  ['its own late receipt', receiptOf('A'), [0, 1, 0]],
  ['the failure of the next one', failureOf('B'), [0, 0, 1]],
  ['a failure that names no order', failureOf(), [0, 0, 1]],
  ['a failure of an unknown order', failureOf('undefined'), [0, 0, 1]],
])('checkouts that never answered, and %s', async (_, result, calls) => {
  const settled = [await open('A'), await open('A'), await open('B')];
  const isPaid = 'razorpay_payment_id' in result;
  for (const { resolve, reject } of answers) (isPaid ? resolve : reject)(result);
  await settle();
  expect(settled.map(({ mock }) => mock.calls.length)).toEqual(calls);
});

test("Android's error is read from the description if it is only there", async () => {
  const error = { reason: 'payment_error', description: 'undefined' };
  const settled = await open('A');
  answers[0]?.reject({ code: 0, description: JSON.stringify({ error }) });
  await settle();
  expect(settled).toHaveBeenCalledWith({ code: 0, description: expect.any(String), error });
});

test('an amount is always a number: Android reads nothing after one that is not', async () => {
  await open('A');
  await open('B', '');
  await open('C', 'unknown');
  expect(opened.mock.calls.map(([{ amount }]) => amount)).toEqual([50_000, 0, 0]);
});

test('the checkout waits until the app is in the foreground', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  AppState.currentState = 'background';
  await open('A');
  expect(opened).not.toHaveBeenCalled();
  AppState.currentState = 'active';
  listen.mock.lastCall?.[1]('active');
  await settle();
  expect(opened).toHaveBeenCalledTimes(1);
});
