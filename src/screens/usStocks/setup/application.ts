import type { USStocksKycStatus } from '@/api/USStocksService';
import type { Progress, Restart } from '@/services/journal/createJournal';
import type { Message } from '@/services/journal/createTeller';

type Stage =
  /** Nothing is sent before we know that there is no account. */
  | 'checking'
  /** Its request is running. */
  | 'applying'
  /** The response is late or lost. The account's status will show whether it has arrived. */
  | 'awaited'
  /** The broker may review it for days before there is an account. */
  | 'accepted'
  /** It may have been rejected: only the user can tell that from the status's reason. */
  | 'reviewed'
  | 'ended';

/** An application for an account at the partner. */
export interface Application extends Progress {
  stage: Stage;
  /** Why there was no account before it was sent. The status may say that for a while longer. */
  earlierReason?: string;
  /** Why there is none yet, once that is known. Another reason is news. */
  reason?: string;
}

interface Status {
  type: 'status';
  account: USStocksKycStatus;
  /** The milliseconds between the application and the request for this status. */
  age: number;
}

export type ApplicationEvent =
  | { type: 'send'; reason: string }
  | { type: 'accepted' }
  | { type: 'refused'; reason: string }
  /** The response takes long, or is lost. */
  | { type: 'late' }
  | Status
  | { type: 'applyAgain' };

const success = (text: string): Message => ({ type: 'success', text });
const problem = (text: string): Message => ({ type: 'error', text });

const OPENED = success('Your account for US stocks is ready.');
const RECEIVED = success('We have received your application for a US stocks account.');
const NOT_SENT = problem(
  'Your application for a US stocks account was not sent. Please apply again.',
);
const NOT_CONFIRMED = problem(
  'We could not confirm your application for a US stocks account. Please apply again.',
);

/** Until then the status may be that from before the application: the partner needs up to two minutes. */
const PROCESSING_MS = 150_000;

/** The first new reason is that of the review, unless it comes so late that the review may be over. */
export const REVIEW_MS = 60 * 60_000;

function withStatus(record: Application, { account, age }: Status): Application {
  const { customerId, accountReason = '' } = account;
  const { stage, earlierReason, reason } = record;
  if (customerId) return { ...record, stage: 'ended', untold: OPENED };
  if (stage !== 'awaited' && stage !== 'accepted' && stage !== 'reviewed') return record;
  const isOld = accountReason === earlierReason;
  if (isOld && age < PROCESSING_MS) return record;
  if (isOld && stage === 'awaited') return { ...record, stage: 'ended', untold: NOT_CONFIRMED };
  if (accountReason === (reason ?? earlierReason)) return record;
  if (reason === undefined && age < REVIEW_MS) {
    return { ...record, stage: 'accepted', reason: accountReason, untold: RECEIVED };
  }
  const text = `There is news of your application for a US stocks account: “${accountReason}”`;
  const untold = accountReason ? problem(text) : undefined;
  return { ...record, stage: 'reviewed', reason: accountReason, untold };
}

/** What an event makes of an application. One that comes too late changes nothing. */
export function nextApplication(
  record: Application,
  event: ApplicationEvent | Restart,
): Application | undefined {
  const { stage } = record;
  const isOpen = stage === 'applying' || stage === 'awaited';
  if (stage === 'ended') return record;
  switch (event.type) {
    case 'send':
      if (stage !== 'checking') return record;
      return { ...record, stage: 'applying', earlierReason: event.reason };
    case 'accepted':
      // The status will say whether there is an account already.
      return isOpen ? { ...record, stage: 'accepted' } : record;
    case 'refused': {
      if (!isOpen && stage !== 'checking') return record;
      const text = `Your account for US stocks was not opened. ${event.reason}`;
      return { ...record, stage: 'ended', untold: { ...problem(text), onPage: [event.reason] } };
    }
    case 'late':
    case 'restart':
      if (stage === 'checking') return { ...record, stage: 'ended', untold: NOT_SENT };
      if (event.type === 'restart' && record.reason === undefined) {
        // The app may have missed the whole review.
        return { ...record, stage: isOpen ? 'awaited' : stage, reason: record.earlierReason };
      }
      return stage === 'applying' ? { ...record, stage: 'awaited' } : record;
    case 'status':
      return withStatus(record, event);
    case 'applyAgain':
      return stage === 'accepted' || stage === 'reviewed' ? undefined : record;
  }
}
