import { BullionsService } from '@/api/BullionsService';
import type { BullionSubscription, PartnerId } from '@/api/bullionRecords';
import { isCancelled, isTurnedDown } from '@/http/HttpError';
import { oneAtATime } from '@/http/oneAtATime';
import { createJournal, DAY_MS } from '@/services/journal/createJournal';
import { ageOf, type Entry } from '@/services/journal/entries';
import { sameId } from '@/store/bullions/sameId';
import { logError } from '@/utils/logError';
import { takesTooLong } from '@/utils/takesTooLong';
import { isDone } from '../isDone';
import type { Result } from '../orders/result';
import { type EndingEvent, nextEnding, type SipEnding } from './ending';
import { loadSipList } from './loadSipList';
import { setups } from './setups';

/** No request arrives later than this. */
const GIVE_UP_AFTER_MS = 150_000;

async function findInList(
  ending: Pick<SipEnding, 'subscriptionId'> & Pick<Entry, 'startedAt'>,
): Promise<EndingEvent | undefined> {
  const isOverdue = ageOf(ending) >= GIVE_UP_AFTER_MS;
  const sips = await loadSipList();
  if (!sips) return undefined;
  const sip = sips.find(({ subscription_id }) => sameId(subscription_id, ending.subscriptionId));
  // One that has just been set up may not be listed yet.
  const hasStopped = sip ? isListedAsOver(sip) : isOverdue;
  return { type: 'listed', hasStopped, isOverdue };
}

function isListedAsOver({ subscription_id: id, status = '' }: BullionSubscription): boolean {
  if (/cancel/i.test(status)) return true;
  // Until the list shows a new one as active, it may call it anything.
  const isNew = setups.list().some(({ subscriptionId }) => sameId(subscriptionId, id));
  return !isNew && !/^(active|paused|on_hold|)$/i.test(status);
}

/** The SIPs of gold and silver that their user has ended. */
export const endings = createJournal<SipEnding, EndingEvent>({
  kind: 'bullionSipEnd',
  maxAgeOf: () => 7 * DAY_MS,
  next: nextEnding,
  question: (ending) =>
    ending.stage === 'checking' || ending.stage === 'stopped'
      ? { about: ending.stage, send: () => findInList(ending) }
      : undefined,
});

const findEnding = (subscriptionId: PartnerId) =>
  endings
    .list()
    .findLast(
      (ending) => ending.stage !== 'ended' && sameId(ending.subscriptionId, subscriptionId),
    );

/** The end of a SIP that the partner hasn't confirmed. */
export function findUncertainEnding(subscriptionId: PartnerId) {
  const ending = findEnding(subscriptionId);
  return ending?.stage === 'checking' ? ending : undefined;
}

async function send({ subscriptionId }: SipEnding): Promise<EndingEvent> {
  try {
    const request = BullionsService.updateSubscription({ action: 'cancel', subscriptionId });
    const { data } = await request;
    if (isDone(data)) return { type: 'stopped' };
    // An empty body neither confirms nor refuses.
    const isAnswer = data.success === false || data.message;
    return isAnswer ? { type: 'refused', reason: data.message } : { type: 'late' };
  } catch (error) {
    if (isCancelled(error)) return { type: 'left' }; // the user's next sign-in goes on with it
    logError('Cancel Subscription Error:', error);
    return isTurnedDown(error) ? { type: 'refused' } : { type: 'late' };
  }
}

/** The partner refuses to end a SIP twice, and an earlier request or another phone may have done it. */
async function checkRefusal(ending: SipEnding & Entry, event: EndingEvent): Promise<EndingEvent> {
  if (event.type !== 'refused') return event;
  const listed = await findInList(ending);
  return listed?.type === 'listed' && listed.hasStopped ? listed : event;
}

type NewEnding = Omit<SipEnding, 'stage' | 'isRepeated' | 'untold'>;

/** By the id of the SIP. */
const requests = oneAtATime<void>();

/**
 * Ends a SIP. Resolves when the result has been written down, or takes too long. `present` shows the
 * news on the page, if the user is there.
 */
export async function endSip(
  sip: NewEnding,
  present: (news: Result) => Promise<unknown>,
): Promise<void> {
  const { subscriptionId } = sip;
  const show = ({ id }: Entry) => endings.present(id, ({ untold }) => untold && present(untold));
  const earlier = findEnding(subscriptionId);
  if (earlier?.stage === 'stopped') return;
  if (earlier?.stage === 'ending') show(earlier); // the user has left its page, and come back
  await requests.run(subscriptionId, async () => {
    const ending = await endings.begin({
      ...sip,
      isRepeated: earlier !== undefined,
      stage: 'ending',
    });
    if (!ending) return;
    if (earlier) await endings.receive(earlier.id, { type: 'repeat' });
    for (const other of endings.list()) {
      if (sameId(other.subscriptionId, subscriptionId)) await endings.forgetFailure(other.id);
    }
    show(ending);

    const response = send(ending)
      .then((event) => checkRefusal(ending, event))
      .then((event) => endings.receive(ending.id, event));
    if (await takesTooLong(response)) await endings.receive(ending.id, { type: 'late' });
  });
}
