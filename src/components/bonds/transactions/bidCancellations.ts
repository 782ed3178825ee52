import { useSyncExternalStore } from 'react';
import { NcdIpoService } from '@/api/NcdIpoService';
import { errorMessage, isTurnedDown, serverMessage } from '@/http/HttpError';
import { logFailure } from '@/http/logFailure';
import { createJournal } from '@/services/journal/createJournal';
import { ageOf, type Entry } from '@/services/journal/entries';
import { takesTooLong } from '@/utils/takesTooLong';
import { getTransactions } from '../assetRequests';
import { type Cancellation, type CancellationEvent, nextCancellation } from './bidCancellation';
import { CANCELLED_BID } from './transactionRules';

/** No request arrives later than this. */
const GIVE_UP_AFTER_MS = 150_000;
const CANCEL_FAILED = 'Something went wrong, unable to cancel the bid';

type Bid = Omit<Cancellation, 'stage' | 'untold'>;

async function fetchIsCancelled({ assetCode, orderId }: Bid): Promise<boolean> {
  const bids = await getTransactions(assetCode).catch(() => []);
  return bids.find((bid) => bid.orderId === orderId)?.status === CANCELLED_BID;
}

async function findInList(record: Cancellation & Entry): Promise<CancellationEvent | undefined> {
  const isOverdue = ageOf(record) >= GIVE_UP_AFTER_MS;
  if (await fetchIsCancelled(record)) return { type: 'cancelled' };
  return record.stage === 'sought' || isOverdue ? { type: 'notFound' } : undefined;
}

export const cancellations = createJournal<Cancellation, CancellationEvent>({
  kind: 'bidCancellation',
  next: nextCancellation,
  question: (record) =>
    record.stage === 'sought' || record.stage === 'unconfirmed'
      ? { about: record.stage, send: () => findInList(record) }
      : undefined,
});

const findCancellation = (applicationNo?: string) =>
  cancellations.list().findLast((record) => record.applicationNo === applicationNo);

export const useCancellation = (applicationNo?: string) =>
  useSyncExternalStore(cancellations.onChange, () => findCancellation(applicationNo));

async function send({ orderId }: Bid): Promise<CancellationEvent> {
  try {
    const { data } = await NcdIpoService.cancelBid({ orderId });
    if (data.success) return { type: 'cancelled' };
    // An empty body neither confirms nor refuses.
    if (data.success === undefined) return { type: 'late' };
    return { type: 'refused', reason: serverMessage(data) ?? CANCEL_FAILED };
  } catch (error) {
    logFailure('Cancel Bid (Error):', error);
    if (!isTurnedDown(error)) return { type: 'late' };
    return { type: 'refused', reason: errorMessage(error, CANCEL_FAILED) };
  }
}

/** Resolves when the result has been written down, or takes too long. Never rejects. */
export async function cancelApplication(bid: Bid): Promise<void> {
  const earlier = findCancellation(bid.applicationNo);
  if (earlier && earlier.stage !== 'unconfirmed') return;
  const record = await cancellations.begin({ ...bid, stage: 'cancelling' });
  if (!record) return;
  if (earlier) await cancellations.receive(earlier.id, { type: 'repeat' });

  const response = send(bid).then(async (event) => {
    // The host refuses to cancel a bid twice, and an earlier request may have done it.
    const isDone = event.type === 'refused' && (await fetchIsCancelled(bid));
    await cancellations.receive(record.id, isDone ? { type: 'cancelled' } : event);
  });
  if (await takesTooLong(response)) await cancellations.receive(record.id, { type: 'late' });
}
