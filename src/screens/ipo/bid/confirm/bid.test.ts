/*
 * Tests the life of a bid on plain records, without requests or storage. One table sends events
 * through nextBid in turn and checks the stage and the message that remain. Another checks what a
 * list of transactions says about a bid, and the last which stages keep the user from placing
 * another.
 */
import { type Bid, type BidEvent, findBlockingBid, nextBid, resultInList } from './bid';

const result = (given: (BidEvent & { type: 'result' })['result']): BidEvent => ({
  type: 'result',
  result: given,
});

/**
 * The keys are the words of the table below, whose rows are split at a comma and a space, so a key
 * must not contain these.
 */
const EVENTS = {
  placed: result({ kind: 'placed', response: {} }),
  failed: result({ kind: 'failed', reason: 'No such UPI ID' }),
  cancelled: result({ kind: 'cancelled' }),
  late: { type: 'late' },
  'not found': { type: 'notFound' },
  'bid again': { type: 'dismiss' },
  replaced: { type: 'replace' },
  restart: { type: 'restart' },
} as const;

const bid: Bid = { stage: 'placing', assetCode: 'a', issue: 'A', isOnline: true };

// Some rows hold events that come at the wrong stage. In "late, replaced, bid again" the bid stays
// sought, because a replace needs a dismissed bid and a dismiss an unconfirmed or late placed one.
test.each([
  ['placed', 'settled', /has been submitted. Please accept your UPI mandate/],
  ['failed', 'settled', /was not placed: No such UPI ID/],
  ['restart, placed', 'settled', /has been submitted/],
  ['late, cancelled', 'settled', undefined],
  ['late, replaced, bid again', 'sought', undefined],
  ['late, not found', 'unconfirmed', /may have been placed/],
  ['late, placed, not found, late, failed', 'settled', /has been submitted/],
  ['late, not found, placed', 'settled', /has been submitted/],
  ['late, not found, bid again, restart', 'dismissed', undefined],
  ['late, not found, bid again, failed', 'settled', undefined],
  ['late, not found, bid again, placed', 'placedLate', /has been submitted/],
  ['late, not found, bid again, placed, bid again', 'settled', undefined],
  ['late, not found, bid again, replaced, placed', 'settled', /submitted as well/],
  ['late, not found, bid again, replaced, restart', undefined, undefined],
] as const)('%s: %s', (events, stage, text) => {
  let record: Bid | undefined = bid;
  for (const name of events.split(', ')) {
    // Once an event has dropped the record, it stays undefined and later events are skipped.
    record &&= nextBid(record, EVENTS[name as keyof typeof EVENTS]);
  }
  expect(record?.stage).toBe(stage);
  // Dismissing clears the message, so a row without a text also proves that nothing is left to
  // tell.
  if (text) expect(record?.untold?.text).toMatch(text);
  else expect(record?.untold).toBeUndefined();
});

const KNOWN = { orderId: 'A', status: 'Bid pending' };
const added = (status: string) => ({ orderId: 'B', status });
const sought: Bid = { ...bid, stage: 'sought', knownOrderIds: ['A'] };
/** It was not listed yet when the next one was placed. */
const EARLIER: Bid = { ...bid, stage: 'settled', numbers: ['7'] };

// One live order is enough: with B rejected and C pending the bid counts as placed and takes both
// numbers. Without the earlier order ids nothing can be called new, so the result is undefined.
test.each([
  [sought, [KNOWN], undefined],
  [sought, [added('Bid pending'), KNOWN], { kind: 'placed', numbers: ['B'] }],
  [sought, [{ ...added('Bid pending'), applicationNo: '7' }], undefined],
  [
    sought,
    [added('Bid rejected'), KNOWN],
    { kind: 'failed', reason: 'Bid rejected', numbers: ['B'] },
  ],
  [
    sought,
    [added('Bid rejected'), { ...KNOWN, orderId: 'C' }],
    { kind: 'placed', numbers: ['B', 'C'] },
  ],
  [sought, [added('Bid cancelled')], { kind: 'cancelled', numbers: ['B'] }],
  [{ ...sought, knownOrderIds: undefined }, [added('Bid pending')], undefined],
  [{ ...sought, stage: 'replaced' } as const, [added('Bid pending')], undefined],
])('%#: a late bid is recognised by not being among the earlier ones', (own, list, expected) => {
  // EARLIER matters in the row with application number 7: order B is new there, but the number
  // belongs to another bid, so it is left out.
  expect(resultInList(own, list, [EARLIER])).toEqual(expected);
});

test.each([
  ['placing', true],
  ['unconfirmed', true],
  ['placedLate', true],
  ['dismissed', false],
  ['settled', false],
] as const)('a bid that is %s keeps others from being placed: %s', (stage, isBlocking) => {
  // Dismissing an unconfirmed bid is what clears the way for the next one, even though its result
  // is still open.
  expect(findBlockingBid([{ ...bid, stage }]) !== undefined).toBe(isBlocking);
});
