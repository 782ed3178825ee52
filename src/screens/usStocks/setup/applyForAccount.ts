import { type InitializeUserRequest, USStocksService } from '@/api/USStocksService';
import { errorMessage, isTurnedDown } from '@/http/HttpError';
import { logFailure } from '@/http/logFailure';
import { requireSuccess } from '@/http/requireSuccess';
import { showToast } from '@/platform/toast';
import type { Entry } from '@/services/journal/entries';
import { takesTooLong } from '@/utils/takesTooLong';
import { readAccount } from '../readAccount';
import type { ApplicationEvent } from './application';
import { applications, findApplication, STILL_PENDING } from './applications';

const FALLBACK = 'Something went wrong, unable to proceed';

/** Resolves with nothing if there must not be another application. */
export async function beginApplication(): Promise<Entry | undefined> {
  if (!findApplication()) return applications.begin({ stage: 'checking' });
  showToast('error', STILL_PENDING);
  return undefined;
}

async function send(request: InitializeUserRequest): Promise<ApplicationEvent> {
  try {
    await requireSuccess(USStocksService.initializeUser(request), { fallback: FALLBACK });
    return { type: 'accepted' };
  } catch (error) {
    logFailure('Set up US account (Error):', error);
    if (!isTurnedDown(error)) return { type: 'late' };
    return { type: 'refused', reason: errorMessage(error) };
  }
}

/** Resolves with what has become of the application instead, if it must not be sent. */
async function prepare(id: string): Promise<ApplicationEvent | undefined> {
  try {
    const account = await readAccount();
    if (account.customerId) return { type: 'status', account, age: 0 };
    const reason = account.accountReason ?? '';
    return (await applications.choose(id, { type: 'send', reason })) ? undefined : { type: 'late' };
  } catch (error) {
    return { type: 'refused', reason: errorMessage(error) };
  }
}

/**
 * Applies for an account, unless there is one. Resolves when the result has been written down, or takes
 * too long. Never rejects.
 */
export async function applyForAccount(id: string, request: InitializeUserRequest): Promise<void> {
  const obstacle = await prepare(id);
  const response = (obstacle ? Promise.resolve(obstacle) : send(request)).then((event) =>
    applications.receive(id, event),
  );
  if (await takesTooLong(response)) await applications.receive(id, { type: 'late' });
}
