import { outcomeInList } from './outcomeInList';

const KNOWN = { orderId: 'A', status: 'Bid pending' };
const added = (status: string) => ({ orderId: 'B', status });
const PLACED = { kind: 'placed' };
const UNKNOWN = { kind: 'unknown' };
const NOT_PLACED = { kind: 'failed', message: expect.stringMatching(/is not among your bids/) };

test.each([
  [[KNOWN], undefined],
  [[added('Bid pending'), KNOWN], PLACED],
  [[added('Bid rejected'), KNOWN], { kind: 'failed', message: 'Bid rejected' }],
  [[added('Bid rejected'), { orderId: 'C', status: 'Bid pending' }], PLACED],
])('a bid is recognised in the list %j', (transactions, outcome) => {
  expect(outcomeInList({ knownOrderIds: ['A'], startedAt: 0 }, transactions, 0)).toEqual(outcome);
});

test.each([
  ['under way', ['A'], undefined, [KNOWN], 179, undefined],
  ['under way', ['A'], undefined, [KNOWN], 180, UNKNOWN],
  ['under way, with a list that fails', ['A'], undefined, undefined, 179, undefined],
  ['under way, with a list that fails', ['A'], undefined, undefined, 180, UNKNOWN],
  ['lost after 5 s', ['A'], 5, [KNOWN], 34, undefined],
  ['lost after 5 s', ['A'], 5, [KNOWN], 35, NOT_PLACED],
  ['lost after 5 s, with a list that fails', ['A'], 5, undefined, 35, undefined],
  ['lost, without any bids', undefined, 5, [], 35, NOT_PLACED],
  ['lost, with bids that may be older', undefined, 5, [KNOWN], 34, undefined],
  ['lost, with bids that may be older', undefined, 5, [KNOWN], 35, UNKNOWN],
])('a bid that is %s (%j, %j, %j) is after %d s %j', (_, ids, lostAfter, list, after, outcome) => {
  const lostAt = lostAfter && lostAfter * 1000;
  const bid = { knownOrderIds: ids, lostAt, startedAt: 0 };
  expect(outcomeInList(bid, list, after * 1000)).toEqual(outcome);
});
