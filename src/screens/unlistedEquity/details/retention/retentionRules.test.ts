import { retentionHeadline, shouldRetain } from './retentionRules';

test.each([
  [120, [], true],
  [120, ['failed', 'failed'], true],
  [120, ['failed', 'unpaid'], false],
  [120, ['paid'], false],
  [0, [], false],
] as const)(
  'with %d purchases and own orders %j, leaving is questioned: %s',
  (count, all, asks) => {
    const orders = all.map((standing) => ({ standing }));
    expect(shouldRetain(count, orders)).toBe(asks);
  },
);

test('the count replaces only the first placeholder, and only a positive count is shown', () => {
  expect(retentionHeadline(120, '5000 bought for ₹5000')).toBe('120 bought for ₹5000');
  expect(retentionHeadline(-1, '5000 bought')).toBe('');
});
