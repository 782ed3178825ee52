import { type InitializeUserRequest, USStocksService } from '@/api/USStocksService';
import { isTurnedDown } from '@/http/HttpError';
import { requireSuccess } from '@/http/requireSuccess';
import { watchSignOut } from '@/http/signOutWatch';
import { store } from '@/store/store';
import { fetchUserKyc } from '@/store/usStocks';

async function hasAccount(): Promise<boolean> {
  const account = await store
    .dispatch(fetchUserKyc())
    .unwrap()
    .catch(() => undefined);
  return !!account?.customerId;
}

async function apply(request: InitializeUserRequest): Promise<void> {
  try {
    await requireSuccess(USStocksService.initializeUser(request), {
      fallback: 'Something went wrong, unable to proceed',
    });
  } catch (error) {
    // The response may have been lost on its way.
    if (isTurnedDown(error) || !(await hasAccount())) throw error;
  }
}

/** It may take minutes. Meanwhile a link may close the form, and the user come back to apply again. */
let application: { result: Promise<void>; hasSignedOut(): boolean } | undefined;

const pendingApplication = () =>
  application?.hasSignedOut() === false ? application.result : undefined;

/** Rejects only if no account has been opened, as far as we can tell. */
export function openAccount(request: InitializeUserRequest): Promise<void> {
  const pending = pendingApplication();
  if (pending) return pending;
  const result = apply(request).finally(() => {
    if (application?.result === result) application = undefined;
  });
  application = { result, hasSignedOut: watchSignOut() };
  return result;
}

/** Waits for an application that is on its way, whatever its result. */
export const settleApplication = async (): Promise<void> => pendingApplication()?.catch(() => {});
