import { UserService } from '@/api/UserService';
import type { KYCStatus } from '@/constants/kyc';
import { waitSignedIn, watchSignOut } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import { AnalyticsService } from '@/services/AnalyticsService';
import { reloadNextStepOnHome } from '@/services/reloadKycState';
import { store } from '@/store/store';
import { fetchKYCState, updateThirdPartyWithoutKYCFetch } from '@/store/userKYC/operations';
import { trackStep } from '@/store/userKYC/runningSaves';
import { editStep, goToStep } from '@/store/userKYC/userKYC';
import { dpIdOf } from './dematNumber';

export const DEMAT_SUCCESS_MS = 2000;

/**
 * Looks up the number's depository participant and saves both. Returns whether that worked, and
 * shows a toast if not. Rejects if the lookup's request fails.
 */
export const saveDemat = (demat: string): Promise<boolean> => trackStep(save(demat));

async function save(demat: string): Promise<boolean> {
  const hasSignedOut = watchSignOut();
  const { data: lookup } = await UserService.validateDemat(dpIdOf(demat));
  if (hasSignedOut()) return false;
  const dpName = lookup.success ? lookup.data?.[0]?.dpName : undefined;
  if (!dpName) {
    const message = typeof lookup.message === 'string' && lookup.message;
    showToast('error', message || 'Something went wrong, unable to fetch demat details.');
    return false;
  }
  AnalyticsService.logEvent({ eventName: 'App_KYC_Demat_Verfied' });

  const pan = store.getState().userKYC.tpdData?.pan ?? '';
  const outcome = await store.dispatch(
    updateThirdPartyWithoutKYCFetch({ pan, demat, dpName, productName: 'zefBonds' }),
  );
  if (hasSignedOut()) return false;
  if (updateThirdPartyWithoutKYCFetch.rejected.match(outcome)) {
    showToast('error', outcome.payload || 'Something went wrong, unable to update demat details.');
    return false;
  }
  AnalyticsService.logEvent({ eventName: 'App_SIkycDematverified' });
  reloadNextStepOnHome();
  return true;
}

/** Moves on once the success sheet's time is up, even if the step has unmounted by then. */
export async function leaveAfterSuccess(kycStatus: KYCStatus): Promise<void> {
  const hasSignedOut = watchSignOut();
  if (!(await trackStep(waitSignedIn(DEMAT_SUCCESS_MS)))) return;
  if (store.getState().userKYC.currentStep !== 'LINK_DEMAT') return;

  if (kycStatus === 'REJECTED' || kycStatus === 'IN_PROGRESS') {
    const hasFailed = fetchKYCState.rejected.match(await store.dispatch(fetchKYCState()));
    // The number is saved. Left open, a rejected step would refuse it with its outdated remarks.
    if (!hasFailed || hasSignedOut()) return;
  }
  const move = kycStatus === 'COMPLETED' ? editStep : goToStep;
  store.dispatch(move({ step: 'SUBMIT_KYC' }));
}
