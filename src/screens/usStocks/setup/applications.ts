import { createJournal, DAY_MS } from '@/services/journal/createJournal';
import { ageOf, type Entry } from '@/services/journal/entries';
import { loadAccountStatus } from '@/store/usStocks';
import { storeAccount } from '../readAccount';
import { type Application, type ApplicationEvent, nextApplication, REVIEW_MS } from './application';

export const STILL_PENDING =
  'We are still waiting for your account to be set up. Please try again in a few minutes.';

/** Leaves the store alone until there is an account: its loading state disables the page's buttons. */
async function askForStatus(application: Entry): Promise<ApplicationEvent> {
  const age = ageOf(application);
  const account = await loadAccountStatus();
  await storeAccount(account);
  return { type: 'status', account, age };
}

/** The applications for an account. Nobody may open a second one. */
export const applications = createJournal<Application, ApplicationEvent>({
  kind: 'usAccount',
  maxAgeOf: () => 5 * DAY_MS,
  next: nextApplication,
  question: (application) =>
    ['awaited', 'accepted', 'reviewed'].includes(application.stage)
      ? { about: application.stage, send: () => askForStatus(application) }
      : undefined,
});

export const findApplication = () => applications.list().find(({ stage }) => stage !== 'ended');

/** The partner's words for an application that is still open. */
const IN_REVIEW = /review|pending|process|progress/i;

/**
 * Only the user can tell whether any other reason is a rejection. After an hour, that can also be the reason from
 * before the application.
 */
export function mayBeRejected(application: Application & Entry): boolean {
  const { stage, reason, earlierReason } = application;
  const isAnswered = !!reason && reason !== earlierReason && !IN_REVIEW.test(reason);
  const isOld = ageOf(application) >= REVIEW_MS;
  return stage === 'reviewed' || (stage === 'accepted' && (isAnswered || isOld));
}
