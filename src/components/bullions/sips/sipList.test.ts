import type { Entry } from '@/services/journal/entries';
import type { SipEnding } from './ending';
import type { SipSetup } from './setup';
import { knownSips, othersOf } from './sipList';

const listed = (subscription_id: string, status: string) => ({ subscription_id, status });

const setUp = (subscriptionId: string, stage: SipSetup['stage']): SipSetup & Entry => ({
  ...{ id: '', startedAt: Date.now(), stage, subscriptionId, knownIds: [] },
  ...{ planId: 'weekly', planName: 'weekly', productId: 1, productName: 'Gold', amount: 500 },
});

const ended = (subscriptionId: string, stage: SipEnding['stage']): SipEnding => ({
  ...{ stage, subscriptionId, planName: 'weekly', productName: 'Gold', amount: 500 },
  hasOthers: false,
});

test.each([
  ['an approved SIP that is not listed yet', [], [setUp('a', 'approved')], [], 'a active'],
  [
    'one that is listed by its first try',
    [listed('a', 'failed')],
    [setUp('a', 'approved')],
    [],
    'a active',
  ],
  ['one that may be approved', [], [setUp('a', 'checking')], [], ''],
  [
    'one that was stopped a moment ago',
    [listed('a', 'active'), listed('b', 'active')],
    [],
    [ended('a', 'stopped'), ended('b', 'checking')],
    'a cancelled, b active',
  ],
  [
    'one that was stopped at once',
    [],
    [setUp('a', 'approved')],
    [ended('a', 'stopped')],
    'a cancelled',
  ],
])('%s', (_, list, setups, endings, expected) => {
  const sips = knownSips(list, setups, endings, []);
  expect(sips.map((sip) => `${sip.subscription_id} ${sip.status}`).join(', ')).toBe(expected);
});

const [FIRST, SECOND] = ['a', 'b'].map((id) => ({ ...listed(id, 'active'), product_id: 1 }));

test.each([
  ['no other', [], [], [], false, false],
  ['another', [SECOND], [], [], true, false],
  ['another that may have ended', [SECOND], [], [ended('b', 'checking')], true, true],
  ['one that may start', [], [setUp('c', 'checking')], [], false, true],
  ['one that was not set up', [], [setUp('c', 'ended')], [], false, false],
] as const)('beside a SIP that ends: %s', (_, others, setups, endings, hasOthers, isUncertain) => {
  const sips = [FIRST, ...others].flatMap((sip) => sip ?? []);
  expect(othersOf({ ...FIRST }, sips, setups, endings)).toEqual({
    hasOthers,
    areOthersUncertain: isUncertain,
  });
});
