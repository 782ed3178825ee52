import { paymentResult } from './paymentResult';

const DEBITED = 'In case amount has been debited, check your portfolio after 10 minutes.';
const UNSUCCESSFUL = 'Your purchase was unsuccessful.';
const status = (payment_status: string) => ({ success: true, data: { payment_status } });

test.each([
  [true, status('SUCCESS'), 'Done', 'success', '0.05 gm of gold has been added to your portfolio'],
  [false, status('PENDING'), 'Pending', 'pending', DEBITED],
  [true, status('FAILED'), 'Failed', 'failed', UNSUCCESSFUL],
  [false, status('USER_DROPPED'), 'Error', 'user_dropped', UNSUCCESSFUL],
  [false, { success: false, message: 'No such order.' }, 'Error', 'failed', 'No such order.'],
  [false, { success: false }, 'Error', 'failed', UNSUCCESSFUL],
  // The status can't be read.
  [false, undefined, undefined, 'pending', DEBITED],
  [true, { success: false, message: 'Try later.' }, 'Error', 'pending', DEBITED],
  [true, undefined, undefined, 'pending', DEBITED],
])('paid: %s, response %j', (isPaid, response, event, expectedStatus, description) => {
  const { result, ...rest } = paymentResult(response, {
    isPaid,
    grams: 0.05,
    productName: 'Gold',
  });
  expect(rest.event).toBe(event);
  expect(result).toMatchObject({ status: expectedStatus, description });
});
