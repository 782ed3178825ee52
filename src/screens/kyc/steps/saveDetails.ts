import type { ThirdPartyData } from '@/api/userRecords';
import { watchSignOut } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import { reloadNextStepOnHome } from '@/services/reloadKycState';
import { store } from '@/store/store';
import { updateThirdPartyWithoutKYCFetch } from '@/store/userKYC/operations';
import { trackStep } from '@/store/userKYC/runningSaves';

/**
 * Saves a step's details and returns whether that worked. If not, shows `failure` as a toast, or that
 * the connection is lost.
 */
export async function saveDetails(changes: ThirdPartyData, failure: string): Promise<boolean> {
  const hasSignedOut = watchSignOut();
  const { match: isFulfilled } = updateThirdPartyWithoutKYCFetch.fulfilled;
  const save = store.dispatch(updateThirdPartyWithoutKYCFetch(changes));
  const outcome = await trackStep(save, isFulfilled);
  if (hasSignedOut()) return false;
  if (isFulfilled(outcome)) {
    reloadNextStepOnHome();
    return true;
  }
  showToast('error', (outcome.meta.isUnanswered && outcome.payload) || failure);
  return false;
}
