import type { InitializeUserRequest } from '@/api/USStocksService';
import type { FlowState } from '@/hooks/useFlowState';
import { waitSignedIn } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import type { Message } from '@/services/journal/createTeller';
import { takesTooLong } from '@/utils/takesTooLong';
import { applications } from './applications';
import { applyForAccount, beginApplication } from './applyForAccount';

/** "slow" lets the user leave, which leads to "left". */
export type SetupStep = 'form' | 'sending' | 'slow' | 'left' | 'opened';

/** How long the sheet stays after either result. */
const SUCCESS_MS = 1500;
const FAILURE_MS = 500;

export function createSetupFlow(state: FlowState<SetupStep, undefined>) {
  const { currentStep, isMounted, goTo } = state;

  const isWaiting = () => isMounted() && ['sending', 'slow'].includes(currentStep());

  async function leadOn(next: SetupStep, delayMs: number) {
    if ((await waitSignedIn(delayMs)) && isWaiting()) goTo(next);
  }

  function present(_: unknown, { type, text, onPage = [text] }: Message) {
    if (!isWaiting()) return undefined;
    if (type === 'error') showToast('error', onPage[0]);
    // After a success, the page that asked for the account goes on with it.
    void (type === 'error' ? leadOn('form', FAILURE_MS) : leadOn('opened', SUCCESS_MS));
    return Promise.resolve();
  }

  async function handleFinalSubmission(request: InitializeUserRequest) {
    if (currentStep() !== 'form') return;
    goTo('sending');
    const application = await beginApplication();
    if (!application) return goTo('form');

    const { id } = application;
    applications.present(id, present);
    const isSlow = await takesTooLong(applyForAccount(id, request));
    const stage = applications.find(id)?.stage;
    if (stage === 'accepted') return leadOn('opened', SUCCESS_MS);
    if ((isSlow || stage === 'awaited') && currentStep() === 'sending') goTo('slow');
  }

  function leave() {
    if (currentStep() === 'slow') goTo('left');
  }

  return { handleFinalSubmission, leave };
}
