import { useSyncExternalStore } from 'react';
import type { BullionSubscription, PartnerId } from '@/api/bullionRecords';
import { DAY_MS } from '@/services/journal/createJournal';
import type { Entry } from '@/services/journal/entries';
import { sameId } from '@/store/bullions/sameId';
import { activeSipsOf } from '@/store/bullions/selectors';
import { store, useAppSelector } from '@/store/store';
import { createEmitter } from '@/utils/createEmitter';
import { formatDate } from '@/utils/dates';
import type { SipEnding } from './ending';
import { endings } from './endings';
import type { SipSetup } from './setup';
import { setups } from './setups';

type Sips = readonly BullionSubscription[];

const dayOf = (time: number) => formatDate(time, 'ISO', 'DD-MM-YYYY');

const toSip = ({ startedAt, ...setup }: SipSetup & Entry): BullionSubscription => ({
  subscription_id: setup.subscriptionId ?? '',
  plan_id: setup.planId,
  product_id: setup.productId,
  plan_name: setup.planName,
  amount: setup.amount,
  status: 'active',
  start_date: dayOf(startedAt),
  next_sip_date: setup.startDate ?? dayOf(startedAt + DAY_MS),
});

/** The ended SIPs whose notice the user has dismissed. */
let archived: readonly PartnerId[] = [];
const archivedChange = createEmitter<void>();

/** Call it once the partner has archived a SIP. */
export function noteArchived(subscriptionId: PartnerId): void {
  archived = [...archived, subscriptionId];
  archivedChange.emit();
}

/** The partner's list of SIPs, with what we know before it shows it. */
export function knownSips(
  listed: Sips,
  setUp: readonly (SipSetup & Entry)[],
  ended: readonly SipEnding[],
  archivedIds: readonly PartnerId[],
): BullionSubscription[] {
  const approved = setUp.filter(({ stage }) => stage === 'approved').map(toSip);
  const stopped = ended.filter(({ stage }) => stage === 'stopped');
  const isApproved = ({ subscription_id: id }: BullionSubscription) =>
    approved.some((sip) => sameId(sip.subscription_id, id));
  const hasStopped = ({ subscription_id: id }: BullionSubscription) =>
    stopped.some(({ subscriptionId }) => sameId(subscriptionId, id));
  const isArchived = ({ subscription_id: id }: BullionSubscription) =>
    archivedIds.some((archivedId) => sameId(archivedId, id));
  return [...listed.filter((sip) => !isApproved(sip)), ...approved]
    .map((sip) => (hasStopped(sip) ? { ...sip, status: 'cancelled', next_sip_date: '-' } : sip))
    .map((sip) => (isArchived(sip) ? { ...sip, is_archived: true } : sip));
}

/** Whether auto-investing in a metal goes on when one of its SIPs ends. */
export function othersOf(
  { subscription_id: id, product_id: productId = '' }: Partial<BullionSubscription>,
  sips: Sips,
  setUp: readonly SipSetup[],
  ended: readonly SipEnding[],
): Pick<SipEnding, 'hasOthers' | 'areOthersUncertain'> {
  const others = activeSipsOf(productId, sips).filter((sip) => !sameId(sip.subscription_id, id));
  const mayStart = setUp
    .filter((setup) => sameId(setup.productId, productId))
    .some(({ stage }) => stage !== 'approved' && stage !== 'ended');
  const mayHaveEnded = others.some((sip) =>
    ended.some(
      ({ stage, subscriptionId }) =>
        stage !== 'ended' && sameId(subscriptionId, sip.subscription_id),
    ),
  );
  return { hasOthers: others.length > 0, areOthersUncertain: mayStart || mayHaveEnded };
}

export const readOthers = (sip: Partial<BullionSubscription>) =>
  othersOf(sip, readSips(), setups.list(), endings.list());

export const readSips = (): BullionSubscription[] =>
  knownSips(store.getState().bullions.activeSubscriptions, setups.list(), endings.list(), archived);

/** All of the user's SIPs, of every status. */
export function useSipList(): BullionSubscription[] {
  const listed = useAppSelector(({ bullions }) => bullions.activeSubscriptions);
  const setUp = useSyncExternalStore(setups.onChange, setups.list);
  const ended = useSyncExternalStore(endings.onChange, endings.list);
  const archivedIds = useSyncExternalStore(archivedChange.subscribe, () => archived);
  return knownSips(listed, setUp, ended, archivedIds);
}
