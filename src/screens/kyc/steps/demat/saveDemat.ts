/*
 * Saves a demat number in two requests: a lookup of the participant by the number's first 8
 * characters, then a store update with the name found. Sign-out is checked after both, so an
 * answer that arrives later shows no toast and goes no further.
 */
import { UserService } from '@/api/UserService';
import { watchSignOut } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import { AnalyticsService } from '@/services/AnalyticsService';
import { reloadNextStepOnHome } from '@/services/reloadKycState';
import { store } from '@/store/store';
import { updateThirdPartyWithoutKYCFetch } from '@/store/userKYC/operations';
import { trackStep } from '@/store/userKYC/runningSaves';
import { dpIdOf } from './dematNumber';

/**
 * Looks up the number's depository participant and saves both. Returns whether that worked, and
 * shows a toast if not. Rejects if the lookup's request fails.
 */
export const saveDemat = (demat: string): Promise<boolean> => trackStep(save(demat));

async function save(demat: string): Promise<boolean> {
  // Must be created before the first request, so that it covers a sign-out during either one.
  const hasSignedOut = watchSignOut();
  const { data: lookup } = await UserService.validateDemat(dpIdOf(demat));
  if (hasSignedOut()) return false;
  // An empty list or a missing name ends like a refusal, since the update needs a `dpName`.
  const dpName = lookup.success ? lookup.data?.[0]?.dpName : undefined;
  if (!dpName) {
    const message = typeof lookup.message === 'string' && lookup.message;
    showToast('error', message || 'Something went wrong, unable to fetch demat details.');
    return false;
  }
  AnalyticsService.logEvent({ eventName: 'App_KYC_Demat_Verfied' });

  const pan = store.getState().userKYC.tpdData?.pan ?? '';
  // A dispatched thunk resolves even when it fails, so failure is found by matching the outcome.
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
