import { type Application, type ApplicationEvent, nextApplication } from './application';

const MINUTE = 60_000;

const status = (accountReason: string, age = 0): ApplicationEvent => ({
  type: 'status',
  account: { accountReason },
  age,
});

const EVENTS: Record<string, ApplicationEvent | { type: 'restart' }> = {
  sent: { type: 'send', reason: 'None' },
  accepted: { type: 'accepted' },
  refused: { type: 'refused', reason: 'Check your answers.' },
  late: { type: 'late' },
  none: status('None'),
  'none for minutes': status('None', 3 * MINUTE),
  'under review': status('Under review'),
  'under review after minutes': status('Under review', 5 * MINUTE),
  expired: status('Your documents have expired'),
  'expired the next day': status('Your documents have expired', 24 * 60 * MINUTE),
  opened: { type: 'status', account: { customerId: 'US1' }, age: 0 },
  'apply again': { type: 'applyAgain' },
  restart: { type: 'restart' },
};

test.each([
  ['restart', 'ended', /was not sent/],
  ['refused', 'ended', /was not opened. Check your answers/],
  ['opened', 'ended', /is ready/],
  ['sent, refused', 'ended', /was not opened. Check your answers/],
  ['sent, restart, none', 'awaited', undefined],
  ['sent, restart, none for minutes', 'ended', /could not confirm/],
  ['sent, late, under review', 'accepted', /have received/],
  ['sent, late, accepted', 'accepted', undefined],
  // The status takes some seconds to follow.
  ['sent, accepted, none', 'accepted', undefined],
  ['sent, accepted, none, under review, none', 'accepted', /have received/],
  ['sent, accepted, none for minutes', 'accepted', undefined],
  ['sent, accepted, none for minutes, under review after minutes', 'accepted', /have received/],
  ['sent, accepted, opened', 'ended', /is ready/],
  ['sent, late, opened, refused, none for minutes', 'ended', /is ready/],
  ['sent, accepted, under review, under review, late', 'accepted', /have received/],
  ['sent, accepted, under review, expired', 'reviewed', /“Your documents have expired”/],
  // Nobody has seen the review.
  ['sent, accepted, none, expired the next day', 'reviewed', /“Your documents have expired”/],
  ['sent, accepted, none, restart, none, expired', 'reviewed', /“Your documents have expired”/],
  ['sent, restart, expired', 'reviewed', /“Your documents have expired”/],
  ['sent, accepted, none, restart, none for minutes', 'accepted', undefined],
  ['sent, accepted, under review, restart, under review', 'accepted', /have received/],
  ['sent, accepted, under review, expired, opened', 'ended', /is ready/],
  ['sent, accepted, under review, expired, apply again', undefined, undefined],
] as const)('%s: %s', (events, stage, text) => {
  let record: Application | undefined = { stage: 'checking' };
  for (const name of events.split(', ')) {
    const event = EVENTS[name];
    if (record && event) record = nextApplication(record, event);
  }
  expect(record?.stage).toBe(stage);
  if (text) expect(record?.untold?.text).toMatch(text);
  else expect(record?.untold).toBeUndefined();
});
