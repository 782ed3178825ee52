import RazorpayCheckout from 'react-native-razorpay';
import { razorpay } from './razorpay';

jest.mock('react-native-razorpay', () => ({ __esModule: true, default: { open: jest.fn() } }));

/** As the package does, settles everything that was opened and has not been answered. */
const answers: { resolve(receipt: object): void; reject(failure: object): void }[] = [];
beforeEach(() => {
  answers.length = 0;
  jest
    .mocked(RazorpayCheckout.open)
    .mockImplementation(
      () => new Promise((resolve, reject) => answers.push({ resolve, reject } as never)),
    );
});

function open(orderId: string) {
  const settled = jest.fn();
  const options = { order_id: orderId, amount: '50000' };
  razorpay.open(options as never).then(settled, settled);
  return settled;
}

const receiptOf = (orderId: string) => ({ razorpay_payment_id: 'p', razorpay_order_id: orderId });

test('a result reaches only the checkout that it is about', async () => {
  const silent = open('A');
  const next = open('B');
  for (const { resolve } of answers) resolve(receiptOf('B'));
  await Promise.resolve();
  await Promise.resolve();
  expect(silent).not.toHaveBeenCalled();
  expect(next).toHaveBeenCalledWith(receiptOf('B'));
});

test("Android's error is read from the description if it is only there", async () => {
  const error = { reason: 'payment_error', description: 'undefined' };
  const settled = open('A');
  answers[0]?.reject({ code: 0, description: JSON.stringify({ error }) });
  await Promise.resolve();
  await Promise.resolve();
  expect(settled).toHaveBeenCalledWith({ code: 0, description: expect.any(String), error });
});
