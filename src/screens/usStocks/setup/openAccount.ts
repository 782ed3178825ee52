import { type InitializeUserRequest, USStocksService } from '@/api/USStocksService';
import { HttpError, isCancelled, isTurnedDown } from '@/http/HttpError';
import { requireSuccess } from '@/http/requireSuccess';
import { waitSignedIn, watchSignOut } from '@/http/signOutWatch';
import { readAccount } from '../readAccount';

const FALLBACK = 'Something went wrong, unable to proceed';
const STILL_PENDING =
  'We are still waiting for your account to be set up. Please try again in a few minutes.';

/** The partner needs up to two minutes. */
const PROCESSING_MS = 180_000;

/** An application without a response, which may still open an account. */
let pending: { until: number; hasSignedOut(): boolean } | undefined;

export function requireNoPendingApplication(): void {
  if (pending && !pending.hasSignedOut() && Date.now() < pending.until) {
    throw new HttpError('notSent', undefined, STILL_PENDING);
  }
}

/** Resolves with false if the result is unknown: the response is lost, or takes too long. */
async function apply(request: InitializeUserRequest): Promise<boolean> {
  const response = requireSuccess(USStocksService.initializeUser(request), { fallback: FALLBACK });
  try {
    return await Promise.race([
      response.then(() => true),
      waitSignedIn(PROCESSING_MS).then(() => false),
    ]);
  } catch (error) {
    if (isTurnedDown(error)) pending = undefined;
    if (isTurnedDown(error) || isCancelled(error)) throw error;
    return false;
  }
}

/** Opens an account, unless there is one. Never sends two applications at a time. */
export async function openAccount(request: InitializeUserRequest): Promise<void> {
  if ((await readAccount()).customerId) return;
  requireNoPendingApplication();
  const hasSignedOut = watchSignOut();
  pending = { until: Date.now() + PROCESSING_MS, hasSignedOut };
  const isConfirmed = await apply(request);
  if (hasSignedOut()) throw new HttpError('cancelled');
  if (!isConfirmed && !(await readAccount(STILL_PENDING)).customerId) {
    throw new HttpError('timeout', undefined, STILL_PENDING);
  }
  pending = undefined;
}
