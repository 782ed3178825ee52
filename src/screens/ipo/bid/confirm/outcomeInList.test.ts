import { outcomeInList } from './outcomeInList';

const KNOWN = { orderId: 'A', status: 'Bid pending' };
const added = (status: string) => ({ orderId: 'B', status });
const PLACED = { kind: 'placed' };
const UNKNOWN = { kind: 'unknown' };

test.each([
  [[KNOWN], undefined],
  [[added('Bid pending'), KNOWN], PLACED],
  [[added('Bid rejected'), KNOWN], { kind: 'failed', message: 'Bid rejected' }],
  [[added('Bid rejected'), { orderId: 'C', status: 'Bid pending' }], PLACED],
])('a bid is recognised in the list %j', (transactions, outcome) => {
  expect(outcomeInList({ knownOrderIds: ['A'], startedAt: 0 }, transactions, 0)).toEqual(outcome);
});

test.each([
  [[KNOWN], 179, undefined],
  [[KNOWN], 180, UNKNOWN],
  [undefined, 179, undefined],
  [undefined, 180, UNKNOWN],
])('a bid that is not in the list %j is after %d s %j', (transactions, after, outcome) => {
  const bid = { knownOrderIds: ['A'], startedAt: 0 };
  expect(outcomeInList(bid, transactions, after * 1000)).toEqual(outcome);
});

test('without the earlier bids, none of the list is taken for the new one', () => {
  expect(outcomeInList({ startedAt: 0 }, [KNOWN], 1000)).toBeUndefined();
});
