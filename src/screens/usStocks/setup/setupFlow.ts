import { type InitializeUserRequest, USStocksService } from '@/api/USStocksService';
import type { FlowState } from '@/hooks/useFlowState';
import { errorMessage, isTurnedDown } from '@/http/HttpError';
import { logFailure } from '@/http/logFailure';
import { requireSuccess } from '@/http/requireSuccess';
import { waitSignedIn, watchSignOut } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import { store } from '@/store/store';
import { fetchUserKyc } from '@/store/usStocks';

export type SetupStep = 'form' | 'sending' | 'opened';

const FALLBACK = 'Something went wrong, unable to proceed';
/** The sheet stays for a moment in either case. */
const SUCCESS_MS = 1500;
const FAILURE_MS = 500;

async function hasAccount(): Promise<boolean> {
  const account = await store
    .dispatch(fetchUserKyc())
    .unwrap()
    .catch(() => undefined);
  return !!account?.customerId;
}

/** Rejects only if no account has been opened, as far as we can tell. */
async function openAccount(request: InitializeUserRequest): Promise<void> {
  try {
    await requireSuccess(USStocksService.initializeUser(request), { fallback: FALLBACK });
  } catch (error) {
    // The response may have been lost on its way.
    if (isTurnedDown(error) || !(await hasAccount())) throw error;
  }
}

export function createSetupFlow({ currentStep, goTo }: FlowState<SetupStep, undefined>) {
  async function handleFinalSubmission(request: InitializeUserRequest) {
    if (currentStep() !== 'form') return;
    const hasSignedOut = watchSignOut();
    goTo('sending');
    try {
      await openAccount(request);
      if (await waitSignedIn(SUCCESS_MS)) goTo('opened');
    } catch (error) {
      if (hasSignedOut()) return;
      logFailure('Set up US account (Error):', error);
      showToast('error', errorMessage(error, FALLBACK));
      if (await waitSignedIn(FAILURE_MS)) goTo('form');
    }
  }
  return { handleFinalSubmission };
}
