import type { InitializeUserRequest } from '@/api/USStocksService';
import type { FlowState } from '@/hooks/useFlowState';
import { errorMessage } from '@/http/HttpError';
import { logFailure } from '@/http/logFailure';
import { waitSignedIn, watchSignOut } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import { readAccount } from '../readAccount';
import { openAccount } from './openAccount';

export type SetupStep = 'form' | 'sending' | 'opened';

/** How long the sheet stays after either result. */
const SUCCESS_MS = 1500;
const FAILURE_MS = 500;

export function createSetupFlow(state: FlowState<SetupStep, undefined>) {
  const { currentStep, isMounted, goTo } = state;

  async function handleFinalSubmission(request: InitializeUserRequest) {
    if (currentStep() !== 'form') return;
    const hasSignedOut = watchSignOut();
    goTo('sending');
    try {
      await openAccount(request);
      if (!(await waitSignedIn(SUCCESS_MS))) return;
      if (isMounted()) goTo('opened');
      // A link has closed the form, and the tab still invites to it.
      else await readAccount().catch(() => {});
    } catch (error) {
      if (hasSignedOut()) return;
      logFailure('Set up US account (Error):', error);
      showToast('error', errorMessage(error));
      if (await waitSignedIn(FAILURE_MS)) goTo('form');
    }
  }
  return { handleFinalSubmission };
}
