import { outcomeInList } from './bidJournal';

const KNOWN = { orderId: 'A', status: 'Bid pending' };
const bid = (status: string) => ({ orderId: 'B', status });

test.each([
  [['A'], [KNOWN], undefined],
  [['A'], [bid('Bid pending'), KNOWN], { kind: 'placed' }],
  [['A'], [bid('Bid rejected'), KNOWN], { kind: 'failed', message: 'Bid rejected' }],
  [['A'], [bid('Bid rejected'), { orderId: 'C', status: 'Bid pending' }], { kind: 'placed' }],
  [undefined, [KNOWN], undefined],
])('with the known bids %j, the list %j says %j', (knownOrderIds, transactions, outcome) => {
  expect(outcomeInList({ knownOrderIds }, transactions)).toEqual(outcome);
});
