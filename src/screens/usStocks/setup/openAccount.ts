import { type InitializeUserRequest, USStocksService } from '@/api/USStocksService';
import { HttpError, isCancelled, isTurnedDown } from '@/http/HttpError';
import { requireSuccess } from '@/http/requireSuccess';
import { waitSignedIn, watchSignOut } from '@/http/signOutWatch';
import { showResultToast } from '@/platform/toast';
import { createJournal, type Entry, whenJournalRestored } from '@/services/journal';
import { readAccount } from '../readAccount';

const FALLBACK = 'Something went wrong, unable to proceed';
export const STILL_PENDING =
  'We are still waiting for your account to be set up. Please try again in a few minutes.';
const OPENED = 'Your account for US stocks is ready.';
const RECEIVED = 'We have received your application for a US stocks account.';

/** The partner needs up to two minutes. */
const PROCESSING_MS = 180_000;

/** Applications without a result. Each may still open an account. */
export const applications = createJournal('usAccount', PROCESSING_MS);

/** Those whose request is still running, and will tell the result. */
const running = new Set<string>();

export async function requireNoPendingApplication(): Promise<void> {
  await whenJournalRestored();
  if (applications.list().length > 0) throw new HttpError('notSent', undefined, STILL_PENDING);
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
  if ((await readAccount()).customerId) return;
  await requireNoPendingApplication();
  const hasSignedOut = watchSignOut();
  const application = await applications.add({});
  const isConfirmed = await apply(application, request);
  if (hasSignedOut()) throw new HttpError('cancelled');
  if (!isConfirmed && !(await readAccount(STILL_PENDING)).customerId) {
    throw new HttpError('timeout', undefined, STILL_PENDING);
  }
  await applications.remove(application.id);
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
  if (hasSignedOut()) return;
  const isPending = applications.has(id);
  if (isPending && account?.customerId) showResultToast('success', OPENED);
  if (!isPending || account?.customerId) await applications.remove(id);
}
