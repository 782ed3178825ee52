import { readCheckoutFailure } from './checkoutFailure';

let mockPlatform = 'android';
jest.mock('@/platform/platformName', () => ({
  get platformName() {
    return mockPlatform;
  },
}));

const ORDER = { orderId: 'order_1', metadata: { order_id: 'order_1', orderId: 'order_1' } };

test.each([
  ['android', { error: { source: 'customer', step: 'payment_authentication' } }, true],
  ['android', { error: { source: 'customer', step: 'payment_authorization' } }, false],
  ['android', { code: 0, error: { source: 'bank' } }, true],
  ['ios', { description: 'Payment Cancelled by USER' }, true],
  ['ios', { code: 2, description: 'Closed', details: {} }, true],
  ['ios', {}, false],
])('on %s, %j is a cancellation: %s', (platform, failure, isCancelled) => {
  mockPlatform = platform;
  expect(readCheckoutFailure(failure, 'order_1').isCancelled).toBe(isCancelled);
});

const CANCELLED = 'Payment processing cancelled by user';

test.each([
  [
    'android',
    { code: 0, description: CANCELLED },
    {
      code: 0,
      source: 0,
      description: CANCELLED,
      step: 'payment_authentication',
      reason: 'payment_cancelled',
    },
  ],
  ['ios', { code: '', description: '' }, {}],
])('on %s, the report of an empty rejection still names the order', (platform, fields, error) => {
  mockPlatform = platform;
  expect(readCheckoutFailure({}, 'order_1').report).toEqual({
    ...{ platform: 'app', orderId: 'order_1', name: '', email: '', contact: '', ...fields },
    error: { ...error, ...ORDER },
  });
});
