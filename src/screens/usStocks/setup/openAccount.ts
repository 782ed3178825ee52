import {
  type InitializeUserRequest,
  type USStocksKycStatus,
  USStocksService,
} from '@/api/USStocksService';
import { HttpError, isCancelled, isTurnedDown } from '@/http/HttpError';
import { requireSuccess } from '@/http/requireSuccess';
import { waitSignedIn, watchSignOut } from '@/http/signOutWatch';
import { showResultToast } from '@/platform/toast';
import { createJournal, DAY_MS, type Entry, whenJournalRestored } from '@/services/oldJournal';
import { readAccount } from '../readAccount';

const FALLBACK = 'Something went wrong, unable to proceed';
export const STILL_PENDING =
  'We are still waiting for your account to be set up. Please try again in a few minutes.';
const OPENED = 'Your account for US stocks is ready.';
const RECEIVED = 'We have received your application for a US stocks account.';

/** The partner needs up to two minutes. */
const PROCESSING_MS = 180_000;

interface Application {
  /** Why there was no account before this application, and once it is accepted, why not yet. */
  reason?: string;
  /** The broker may review it for days before there is an account. */
  isAccepted?: boolean;
}

/** Those that may still open an account. */
export const applications = createJournal<Application>('usAccount', 5 * DAY_MS);

/** Those whose request is still running, and will tell the result. */
const running = new Set<string>();

export async function requireNoPendingApplication(): Promise<void> {
  await whenJournalRestored();
  if (applications.list().length > 0) throw new HttpError('notSent', undefined, STILL_PENDING);
}

/**
 * Notes what an account's status says about the user's application. Resolves with the application
 * if its review may have ended without an account: the status gives another reason than before.
 */
export async function followReview({
  customerId,
  accountReason = '',
}: USStocksKycStatus): Promise<(Application & Entry) | undefined> {
  await whenJournalRestored();
  const application = applications.list()[0];
  if (!application || running.has(application.id)) return undefined;
  const { id, isAccepted, reason, startedAt } = application;
  const isNews = accountReason !== reason;
  const hasNotArrived = !isAccepted && !isNews && Date.now() - startedAt >= PROCESSING_MS;
  if (customerId || hasNotArrived) await applications.remove(id);
  else if (isNews && isAccepted && reason !== undefined) return application;
  else if (isNews) await applications.update(id, { isAccepted: true, reason: accountReason });
  return undefined;
}

/** Resolves with false if the result is unknown: the response is lost, or takes too long. */
async function apply({ id }: Entry, request: InitializeUserRequest): Promise<boolean> {
  running.add(id);
  const response = requireSuccess(USStocksService.initializeUser(request), { fallback: FALLBACK });
  try {
    return await Promise.race([
      response.then(() => true),
      waitSignedIn(PROCESSING_MS).then(() => false),
    ]);
  } catch (error) {
    if (isTurnedDown(error)) await applications.remove(id);
    if (isTurnedDown(error) || isCancelled(error)) throw error;
    return false;
  } finally {
    running.delete(id);
  }
}

/** Opens an account, unless there is one. Never sends two applications at a time. */
export async function openAccount(request: InitializeUserRequest): Promise<void> {
  const current = await readAccount();
  if (current.customerId) return;
  await followReview(current);
  await requireNoPendingApplication();
  const hasSignedOut = watchSignOut();
  const application = await applications.add({ reason: current.accountReason ?? '' });
  const isConfirmed = await apply(application, request);
  if (isConfirmed) {
    await applications.update(application.id, { isAccepted: true, reason: undefined });
  }
  if (hasSignedOut()) throw new HttpError('cancelled');
  const account = await readAccount(STILL_PENDING).catch((error) => {
    if (!isConfirmed) throw error;
  });
  if (account) await followReview(account);
  if (!isConfirmed && !account?.customerId) {
    throw new HttpError('timeout', undefined, STILL_PENDING);
  }
}

/** For a user who has left the form before the result was known. */
export async function announceAccount(): Promise<void> {
  const account = await readAccount().catch(() => undefined);
  showResultToast('success', account?.customerId ? OPENED : RECEIVED);
}

/** Looks for the account of an application whose response is lost. Never rejects. */
export async function checkApplication({ id }: Entry): Promise<void> {
  if (running.has(id)) return;
  const hasSignedOut = watchSignOut();
  const account = await readAccount().catch(() => undefined);
  if (!account || hasSignedOut() || !applications.has(id)) return;
  if (account.customerId) showResultToast('success', OPENED);
  await followReview(account);
}
