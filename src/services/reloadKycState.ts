import { navigationRef } from '@/platform/navigation';
import { store } from '@/store/store';
import { fetchKYCState, fetchTPDData, getCurrentUserState } from '@/store/userKYC/operations';

/** The KYC wizard may be open below another screen. */
const isWizardOpen = (): boolean =>
  navigationRef.isReady() &&
  !!navigationRef.getRootState()?.routes.some(({ name }) => name === 'UserKyc');

/** Whether a reload would restart a step of the wizard. */
const isWizardInUse = () => isWizardOpen() && !store.getState().userKYC.loading;

export function reloadKycState(): void {
  if (!isWizardInUse()) void store.dispatch(fetchKYCState());
}

/** Home loads the user's next step when it is opened, which may have been before a step was saved. */
export function reloadNextStepOnHome(): void {
  if (!isWizardOpen()) void store.dispatch(getCurrentUserState());
}

/** Reloads what a change to the KYC affects, wherever the user is by now. */
export function reloadAfterKycChange(): void {
  void store.dispatch(getCurrentUserState());
  if (isWizardInUse()) void store.dispatch(fetchTPDData());
  else void store.dispatch(fetchKYCState());
}
