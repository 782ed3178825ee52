import { type InitializeUserRequest, USStocksService } from '@/api/USStocksService';
import { HttpError, isCancelled, isTurnedDown } from '@/http/HttpError';
import { requireSuccess } from '@/http/requireSuccess';
import { watchSignOut } from '@/http/signOutWatch';
import { store } from '@/store/store';
import { fetchUserKyc } from '@/store/usStocks';

const FALLBACK = 'Something went wrong, unable to proceed';
const CHECK_FAILED = 'We could not check your account. Please try again.';
const STILL_PENDING = 'Your account is still being set up. Please check again later.';

const CHECK_MS = 30_000;
const MAX_CHECKS = 10;

/** Undefined if the status can't be read. */
async function hasAccount(): Promise<boolean | undefined> {
  const result = await store.dispatch(fetchUserKyc());
  return fetchUserKyc.fulfilled.match(result) ? !!result.payload.customerId : undefined;
}

/** A response can get lost without an error. While it is missing, the account's status counts. */
async function waitForAccount(response: Promise<unknown>, hasSignedOut: () => boolean) {
  let timer: ReturnType<typeof setInterval> | undefined;
  const opened = new Promise<void>((resolve, reject) => {
    let checks = 0;
    timer = setInterval(async () => {
      checks += 1;
      if (hasSignedOut()) reject(new HttpError('cancelled'));
      else if (await hasAccount()) resolve();
      else if (checks === MAX_CHECKS) reject(new HttpError('timeout', undefined, STILL_PENDING));
    }, CHECK_MS);
  });
  try {
    await Promise.race([response, opened]);
  } finally {
    clearInterval(timer);
  }
}

async function apply(request: InitializeUserRequest, hasSignedOut: () => boolean): Promise<void> {
  const isOpen = await hasAccount();
  if (isOpen) return;
  if (isOpen === undefined) throw new HttpError('notSent', undefined, CHECK_FAILED);
  const response = requireSuccess(USStocksService.initializeUser(request), { fallback: FALLBACK });
  try {
    await waitForAccount(response, hasSignedOut);
    void hasAccount(); // for the tab, if the user has left the form
  } catch (error) {
    if (isCancelled(error) || isTurnedDown(error) || !(await hasAccount())) throw error;
  }
}

/** It may take minutes. Meanwhile a link may close the form, and the user come back to apply again. */
let application: { result: Promise<void>; hasSignedOut(): boolean } | undefined;

const pendingApplication = () =>
  application?.hasSignedOut() === false ? application.result : undefined;

/** Opens an account, unless there is one. Rejects only if there is none, as far as we can tell. */
export function openAccount(request: InitializeUserRequest): Promise<void> {
  const pending = pendingApplication();
  if (pending) return pending;
  const hasSignedOut = watchSignOut();
  const result = apply(request, hasSignedOut).finally(() => {
    if (application?.result === result) application = undefined;
  });
  application = { result, hasSignedOut };
  return result;
}

/** Waits for an application that is on its way, whatever its result. */
export const settleApplication = async (): Promise<void> => pendingApplication()?.catch(() => {});
