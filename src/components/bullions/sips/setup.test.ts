import { DAY_MS, type Restart } from '@/services/journal/createJournal';
import { nextSetup, type SetupEvent, type SipSetup } from './setup';

const PAUSES: Record<string, number> = { '15 minutes': 15 * 60_000, '7 days': 7 * DAY_MS };

const EVENTS: Record<string, SetupEvent | Restart> = {
  created: { type: 'created', subscriptionId: 'S1' },
  'not created': { type: 'notCreated' },
  lost: { type: 'creationLost' },
  left: { type: 'left' },
  restart: { type: 'restart' },
  closed: { type: 'closed' },
  approved: { type: 'returned', status: 'success' },
  authorised: { type: 'returned', status: 'authorised' },
  'no status': { type: 'returned', status: '' },
  'on hold': { type: 'returned', status: 'on_hold' },
  cancelled: { type: 'returned', status: 'user_cancelled' },
  void: { type: 'returned', status: 'void' },
  terminated: { type: 'returned', status: 'terminated' },
  'bank asked': { type: 'returned', status: 'bank_approval_pending' },
  'not listed': { type: 'listed' },
  'listed as new': { type: 'listed', status: 'initialized' },
  'listed as failed': { type: 'listed', status: 'failed' },
  'listed as cancelled': { type: 'listed', status: 'cancelled' },
  running: { type: 'listed', status: 'active' },
  another: { type: 'replace' },
};

const SET_UP = 'Your weekly gold SIP of ₹500 has been set up.';
const REFUSED = 'Your weekly gold SIP of ₹500 could not be set up.';
const NOT_SET_UP = /^Your weekly gold SIP of ₹500 has not been set up/;
const MAY_BE_SET_UP = /may have been set up/;
const ASKS_BANK = /starts once your bank has approved/;

test.each([
  ['created', 'approving', undefined],
  ['not created', undefined, undefined],
  ['lost, not listed', 'checking', MAY_BE_SET_UP],
  ['lost, created', 'ended', NOT_SET_UP],
  ['lost, not created', 'ended', REFUSED],
  ['lost, running', 'ended', SET_UP],
  ['lost, another', undefined, undefined],
  ['left, created', 'ended', NOT_SET_UP],
  // The first of two tries in an open checkout.
  ['created, listed as failed, approved', 'approved', SET_UP],
  ['created, running, approved', 'ended', SET_UP],
  ['created, approved, not listed, listed as failed', 'approved', SET_UP],
  ['created, approved, running', 'ended', SET_UP],
  ['created, approved, 15 minutes, not listed', 'checking', MAY_BE_SET_UP],
  ['created, approved, 15 minutes, listed as new', 'checking', ASKS_BANK],
  ['created, approved, 15 minutes, not listed, running', 'ended', SET_UP],
  ['created, approved, 15 minutes, listed as failed', 'ended', REFUSED],
  ['created, authorised', 'approved', SET_UP],
  ['created, no status', 'checking', ASKS_BANK],
  ['created, on hold', 'checking', ASKS_BANK],
  ['created, on hold, running', 'ended', SET_UP],
  ['created, closed, not listed', 'checking', undefined],
  ['created, closed, running', 'ended', SET_UP],
  ['created, closed, 15 minutes, listed as new', 'ended', undefined],
  ['created, restart, listed as failed', 'checking', undefined],
  ['created, restart, 15 minutes, not listed', 'ended', NOT_SET_UP],
  ['created, left, another, 15 minutes, not listed', 'ended', undefined],
  ['created, left, approved', 'approved', SET_UP],
  ['created, void', 'checking', REFUSED],
  ['created, terminated', 'checking', REFUSED],
  ['created, cancelled, running', 'ended', SET_UP],
  ['created, cancelled, 15 minutes, not listed', 'ended', REFUSED],
  ['created, bank asked, 15 minutes, not listed', 'checking', ASKS_BANK],
  ['created, bank asked, listed as cancelled', 'ended', REFUSED],
  ['created, bank asked, 7 days, listed as new', 'ended', REFUSED],
] as const)('%s: %s', (events, stage, text) => {
  let now = Date.now();
  let setup: SipSetup | undefined = {
    ...{ stage: 'creating', planId: 'weekly', planName: 'weekly', productId: 1 },
    ...{ productName: 'Gold', amount: 500, knownIds: [] },
  };
  for (const name of events.split(', ')) {
    const event = EVENTS[name];
    if (event) setup &&= nextSetup(setup, event, now);
    else now += PAUSES[name] ?? 0;
  }
  expect(setup?.stage).toBe(stage);
  if (text) expect(setup?.untold?.text).toMatch(text);
  else expect(setup?.untold).toBeUndefined();
});
