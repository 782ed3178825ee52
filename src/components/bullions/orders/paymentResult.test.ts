import { paymentResult } from './paymentResult';

const DEBITED = 'In case amount has been debited, check your portfolio after 10 minutes.';
const UNSUCCESSFUL = 'Your purchase was unsuccessful.';
const MAY_BE_PAID = expect.stringContaining('may have been made');
const status = (payment_status: string) => ({ success: true, data: { payment_status } });

test.each([
  [
    'paid',
    status('SUCCESS'),
    'Done',
    'success',
    '0.05 gm of gold has been added to your portfolio',
  ],
  ['notPaid', status('PENDING'), 'Pending', 'pending', DEBITED],
  ['paid', status('FAILED'), 'Failed', 'failed', UNSUCCESSFUL],
  ['notPaid', status('USER_DROPPED'), 'Error', 'user_dropped', UNSUCCESSFUL],
  ['notPaid', { success: false, message: 'No such order.' }, 'Error', 'failed', 'No such order.'],
  ['notPaid', { success: false }, 'Error', 'failed', UNSUCCESSFUL],
  // The status can't be read.
  ['notPaid', undefined, undefined, 'pending', DEBITED],
  ['paid', { success: false, message: 'Try later.' }, 'Error', 'pending', DEBITED],
  ['paid', undefined, undefined, 'pending', DEBITED],
  ['unknown', undefined, undefined, 'pending', MAY_BE_PAID],
  ['unknown', status('PENDING'), 'Pending', 'pending', MAY_BE_PAID],
  ['unknown', status('FAILED'), 'Failed', 'failed', UNSUCCESSFUL],
] as const)(
  'checkout: %s, response %j',
  (checkout, response, event, expectedStatus, description) => {
    const { result, ...rest } = paymentResult(response, {
      checkout,
      grams: 0.05,
      productName: 'Gold',
    });
    expect(rest.event).toBe(event);
    expect(result).toMatchObject({ status: expectedStatus, description });
  },
);
