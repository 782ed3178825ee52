import type { InitializeUserRequest } from '@/api/USStocksService';
import type { FlowState } from '@/hooks/useFlowState';
import { errorMessage, isRefusal } from '@/http/HttpError';
import { logFailure } from '@/http/logFailure';
import { waitSignedIn, watchSignOut } from '@/http/signOutWatch';
import { showResultToast, showToast } from '@/platform/toast';
import { withMaxBlock } from '@/utils/maxBlock';
import { announceAccount, openAccount } from './openAccount';

/** "slow" lets the user leave, which leads to "left". */
export type SetupStep = 'form' | 'sending' | 'slow' | 'left' | 'opened';

/** How long the sheet stays after either result. */
const SUCCESS_MS = 1500;
const FAILURE_MS = 500;

export function createSetupFlow(state: FlowState<SetupStep, undefined>) {
  const { currentStep, isMounted, goTo } = state;

  function showFailure(error: unknown): void {
    const message = errorMessage(error);
    if (isMounted()) showToast('error', message);
    else if (!isRefusal(error)) showResultToast('error', message);
    else showResultToast('error', `Your account for US stocks was not opened. ${message}`);
  }

  async function handleFinalSubmission(request: InitializeUserRequest) {
    if (currentStep() !== 'form') return;
    const hasSignedOut = watchSignOut();
    goTo('sending');
    try {
      await withMaxBlock(openAccount(request), () => goTo('slow'));
      if (!(await waitSignedIn(SUCCESS_MS))) return;
      if (isMounted()) goTo('opened');
      else await announceAccount();
    } catch (error) {
      if (hasSignedOut()) return;
      logFailure('Set up US account (Error):', error);
      showFailure(error);
      if (await waitSignedIn(FAILURE_MS)) goTo('form');
    }
  }

  function leave() {
    if (currentStep() === 'slow') goTo('left');
  }

  return { handleFinalSubmission, leave };
}
