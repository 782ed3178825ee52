import { retentionHeadline, shouldRetain } from './retentionRules';

test.each([
  [120, [], true],
  [120, ['Order Failed', 'ORDER FAILED'], true],
  [120, ['Order Failed', 'order created'], false],
  [120, [undefined], false],
  [0, [], false],
])('with %d purchases and own orders %j, leaving is questioned: %s', (count, statuses, asks) => {
  expect(
    shouldRetain(
      count,
      statuses.map((status) => ({ status })),
    ),
  ).toBe(asks);
});

test('the count replaces only the first placeholder, and only a positive count is shown', () => {
  expect(retentionHeadline(120, '5000 bought for ₹5000')).toBe('120 bought for ₹5000');
  expect(retentionHeadline(-1, '5000 bought')).toBe('');
});
