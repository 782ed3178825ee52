import { type EndingEvent, nextEnding, type SipEnding } from './ending';

const listed = (hasStopped: boolean, isOverdue = false): EndingEvent => ({
  type: 'listed',
  hasStopped,
  isOverdue,
});

const EVENTS = {
  stopped: { type: 'stopped' },
  refused: { type: 'refused', reason: 'Try again later.' },
  late: { type: 'late' },
  restart: { type: 'restart' },
  repeated: { type: 'repeat' },
  'listed as active': listed(false),
  'still active': listed(false, true),
  'listed as cancelled': listed(true),
} as const;

const STOPPED = 'Your weekly gold SIP of ₹500 has been stopped.';
const UNABLE = 'Unable to cancel your weekly gold SIP of ₹500';
const UNCONFIRMED = /^We could not confirm the end of your weekly gold SIP of ₹500/;
const STILL_ACTIVE = /^Your weekly gold SIP of ₹500 is still active/;

const create = (more: Partial<SipEnding> = {}): SipEnding => ({
  ...{ stage: 'ending', subscriptionId: 'S1', planName: 'weekly', productName: 'Gold' },
  ...{ amount: 500, hasOthers: false },
  ...more,
});

test.each([
  ['stopped, listed as active', 'stopped', STOPPED],
  ['stopped, listed as cancelled', 'ended', STOPPED],
  ['refused', 'ended', UNABLE],
  ['late, listed as active', 'checking', UNCONFIRMED],
  ['late, stopped', 'stopped', STOPPED],
  ['late, listed as cancelled', 'ended', STOPPED],
  ['late, still active', 'ended', STILL_ACTIVE],
  ['late, repeated', undefined, undefined],
  ['restart, listed as cancelled', 'ended', STOPPED],
] as const)('%s: %s', (events, stage, text) => {
  let ending: SipEnding | undefined = create();
  for (const name of events.split(', ')) {
    ending &&= nextEnding(ending, EVENTS[name as keyof typeof EVENTS]);
  }
  expect(ending?.stage).toBe(stage);
  if (text) expect(ending?.untold?.text).toMatch(text);
  else expect(ending?.untold).toBeUndefined();
});

test('a refusal says nothing if an earlier request may have ended the SIP', () => {
  const ending = nextEnding(create({ isRepeated: true }), EVENTS.refused);
  expect(ending).toMatchObject({
    stage: 'checking',
    untold: { text: expect.stringMatching(UNCONFIRMED) },
  });
});

test.each([
  [{ hasOthers: false }, 'You will no longer be auto-investing in Gold.'],
  [{ hasOthers: true }, 'Your weekly gold SIP of ₹500 has ended. No other gold SIP is affected.'],
  [{ areOthersUncertain: true }, 'Your weekly gold SIP of ₹500 has ended.'],
])('with other SIPs: %j', (others, description) => {
  expect(nextEnding(create(others), EVENTS.stopped)?.untold?.popup).toMatchObject({
    description,
  });
});
