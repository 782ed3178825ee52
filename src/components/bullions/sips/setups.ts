import type { BullionSubscription, PartnerId } from '@/api/bullionRecords';
import { showToast } from '@/platform/toast';
import { askUser } from '@/services/askUser';
import { createJournal, DAY_MS } from '@/services/journal/createJournal';
import { sameId } from '@/store/bullions/sameId';
import { activeSipsOf } from '@/store/bullions/selectors';
import { store } from '@/store/store';
import { loadSipList } from './loadSipList';
import { nextSetup, type SetupEvent, type SipSetup } from './setup';
import { sipNameOf } from './sipName';

/** Longer than any bank takes, so that who seldom opens the app hears of it, too. */
const MAX_AGE_MS = 30 * DAY_MS;

/** The SIPs of gold and silver that are being set up. */
export const setups = createJournal<SipSetup, SetupEvent>({
  kind: 'bullionSip',
  maxAgeOf: () => MAX_AGE_MS,
  next: nextSetup,
  question: (setup) =>
    setup.stage === 'creating' || setup.stage === 'ended'
      ? undefined
      : { about: setup.stage, send: () => findInList(setup) },
});

/** If its response was lost, the SIP is a new one that looks like it. */
function isAbout(
  { subscriptionId, knownIds, planId, amount }: SipSetup,
  sip: BullionSubscription,
): boolean {
  if (subscriptionId !== undefined) return sameId(sip.subscription_id, subscriptionId);
  const isNew = !knownIds.some((id) => sameId(id, sip.subscription_id));
  return isNew && sameId(sip.plan_id, planId) && sip.amount === amount;
}

async function findInList(setup: SipSetup): Promise<SetupEvent | undefined> {
  const sips = await loadSipList();
  if (!sips) return undefined;
  const sip = sips.find((each) => isAbout(setup, each));
  return { type: 'listed', status: sip?.status?.toLowerCase() };
}

/** Whether nobody knows yet if its debits have been approved. */
const isUncertain = ({ stage, checkout }: SipSetup): boolean =>
  stage !== 'approved' && stage !== 'ended' && checkout !== 'refused';

const findUncertain = (planId: PartnerId) =>
  setups.list().findLast((setup) => sameId(setup.planId, planId) && isUncertain(setup));

/**
 * Resolves with whether another SIP may be set up in a plan. If the last one may still start, the
 * partner is asked, and then the user.
 */
export async function confirmAnotherSip(planId: PartnerId): Promise<boolean> {
  const earlier = findUncertain(planId);
  if (earlier) await setups.ask(earlier.id);
  const last = findUncertain(planId);
  if (!last) return true;
  const text = `We don't know yet whether the auto-debit of your ${sipNameOf(last)} was approved. If it was, both will be debited.`;
  const labels = { yes: 'Set up another', no: 'Cancel' };
  if (!(await askUser('Set up another SIP?', text, labels))) return false;
  const active = activeSipsOf(last.productId, store.getState().bullions.activeSubscriptions);
  if (active.some((sip) => isAbout(last, sip))) {
    // The question has been open for longer than that took. The plan has its SIP.
    showToast('success', `Your ${sipNameOf(last)} is active.`);
    return false;
  }
  await setups.receive(last.id, { type: 'replace' });
  return true;
}
