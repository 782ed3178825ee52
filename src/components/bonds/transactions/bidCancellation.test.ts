import { type Cancellation, nextCancellation } from './bidCancellation';

const EVENTS = {
  cancelled: { type: 'cancelled' },
  refused: { type: 'refused', reason: 'Too late.' },
  late: { type: 'late' },
  'not found': { type: 'notFound' },
  repeated: { type: 'repeat' },
  restart: { type: 'restart' },
} as const;

test.each([
  ['cancelled, refused', 'ended', /has been cancelled/],
  ['refused', 'ended', /was not cancelled: Too late/],
  ['restart, cancelled', 'ended', /has been cancelled/],
  ['repeated, late', 'sought', undefined],
  ['late, not found', 'unconfirmed', /may have been cancelled/],
  ['late, not found, cancelled', 'ended', /has been cancelled/],
  ['late, not found, not found', undefined, undefined],
  ['late, not found, repeated', undefined, undefined],
] as const)('%s: %s', (events, stage, text) => {
  let record: Cancellation | undefined = {
    ...{ stage: 'cancelling', applicationNo: '1', orderId: 'A' },
    ...{ assetCode: 'a', issue: 'A' },
  };
  for (const name of events.split(', ')) {
    record &&= nextCancellation(record, EVENTS[name as keyof typeof EVENTS]);
  }
  expect(record?.stage).toBe(stage);
  if (text) expect(record?.untold?.text).toMatch(text);
  else expect(record?.untold).toBeUndefined();
});
