import type { KYCStatus } from '@/constants/kyc';
import { navigationRef } from '@/platform/navigation';
import { store } from '@/store/store';
import { fetchKYCState, fetchTPDData, getCurrentUserState } from '@/store/userKYC/operations';
import { selectIsKYCUnknown } from '@/store/userKYC/userKYC';

/** The KYC wizard may be open below another screen. */
export const isWizardOpen = (): boolean =>
  navigationRef.isReady() &&
  !!navigationRef.getRootState()?.routes.some(({ name }) => name === 'UserKyc');

/** Whether a reload would restart a step of the wizard, and so empty its form. */
function isStepInUse(): boolean {
  const state = store.getState();
  const { loading, currentStep } = state.userKYC;
  // After a failed load, the wizard shows no step.
  if (selectIsKYCUnknown(state)) return false;
  return isWizardOpen() && !loading && currentStep !== null && currentStep !== 'SUBMIT_KYC';
}

/**
 * Reloads the KYC for any screen but the wizard. While a step of that is in use, only the details are
 * reloaded. Returns the KYC's status, or nothing if the load failed.
 */
export async function reloadKycState(): Promise<KYCStatus | undefined> {
  if (isStepInUse()) {
    const loaded = await store.dispatch(fetchTPDData());
    return fetchTPDData.fulfilled.match(loaded) ? store.getState().userKYC.kycStatus : undefined;
  }
  const loaded = await store.dispatch(fetchKYCState());
  return fetchKYCState.fulfilled.match(loaded) ? loaded.payload.kycStatus : undefined;
}

/** Home loads the user's next step when it is opened, which may have been before a step was saved. */
export function reloadNextStepOnHome(): void {
  if (!isWizardOpen()) void store.dispatch(getCurrentUserState());
}

/** Reloads what a change to the KYC affects, wherever the user is by now. */
export function reloadAfterKycChange(): Promise<KYCStatus | undefined> {
  void store.dispatch(getCurrentUserState());
  return reloadKycState();
}
