/*
 * Checks the order of the listed transactions and which of them are dropped.
 */
import { listedTransactions } from './listedTransactions';

const order = (orderId: string | undefined, createdAt?: string) => ({
  name: 'Purchase Gold',
  status: 'Order accepted',
  quantity: '1 gm',
  orderId,
  createdAt,
});

// The dated orders go in as 10, 12 and 11 January, so input order can't pass for sorting. The one
// without an ID has the latest date and would come first if it were kept.
test('lists the newest first, undated orders last, and none without an id', () => {
  const listed = listedTransactions([
    order('undated'),
    order('10 Jan', '2025-01-10T10:00:00Z'),
    order(undefined, '2025-02-01T10:00:00Z'),
    order('12 Jan', '2025-01-12T09:00:00Z'),
    order('unreadable', 'soon'),
    order('11 Jan', '2025-01-11T18:30:00Z'),
  ]);
  expect(listed.map(({ orderId }) => orderId)).toEqual([
    '12 Jan',
    '11 Jan',
    '10 Jan',
    'undated',
    'unreadable',
  ]);
});
