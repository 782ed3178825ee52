import type { KYCStepKey } from '@/constants/kyc';
import { navigationRef } from '@/platform/navigation';
import { store } from '@/store/store';
import { fetchKYCState, fetchTPDData, getCurrentUserState } from '@/store/userKYC/operations';

/** Whether a reload would restart a step of the KYC wizard, which may be below another screen. */
function isWizardInUse(): boolean {
  const isOpen =
    navigationRef.isReady() &&
    navigationRef.getRootState()?.routes.some(({ name }) => name === 'UserKyc');
  return !!isOpen && !store.getState().userKYC.loading;
}

export function reloadKycState(): void {
  if (!isWizardInUse()) void store.dispatch(fetchKYCState());
}

/**
 * Reloads what a change to the KYC affects, wherever the user is by now. `completed` is the wizard's
 * step that the change has completed.
 */
export function reloadAfterKycChange(completed?: KYCStepKey): void {
  const { dispatch, getState } = store;
  // Home loads the user's next step only when it is opened.
  void dispatch(getCurrentUserState());
  const isAtOtherStep = isWizardInUse() && getState().userKYC.currentStep !== completed;
  if (isAtOtherStep) void dispatch(fetchTPDData());
  else void dispatch(fetchKYCState());
}
