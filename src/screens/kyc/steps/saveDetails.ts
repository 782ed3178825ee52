import type { ThirdPartyData } from '@/api/userRecords';
import { watchSignOut } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import { reloadNextStepOnHome } from '@/services/reloadKycState';
import { store } from '@/store/store';
import { updateThirdPartyWithoutKYCFetch } from '@/store/userKYC/operations';
import { trackStep } from '@/store/userKYC/runningSaves';

/** Saves a step's details and returns whether that worked. If not, shows `failure` as a toast. */
export async function saveDetails(changes: ThirdPartyData, failure: string): Promise<boolean> {
  const hasSignedOut = watchSignOut();
  const { match: isFulfilled } = updateThirdPartyWithoutKYCFetch.fulfilled;
  const save = store.dispatch(updateThirdPartyWithoutKYCFetch(changes));
  const isSaved = isFulfilled(await trackStep(save, isFulfilled));
  if (hasSignedOut()) return false;
  if (isSaved) reloadNextStepOnHome();
  else showToast('error', failure);
  return isSaved;
}
