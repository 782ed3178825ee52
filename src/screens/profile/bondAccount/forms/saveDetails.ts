import { UserService } from '@/api/UserService';
import type { ThirdPartyData } from '@/api/userRecords';
import { failureText, isCancelled, isRefusal } from '@/http/HttpError';
import { requireSuccess } from '@/http/requireSuccess';
import { showToast } from '@/platform/toast';
import { reloadAfterKycChange } from '@/services/reloadKycState';
import { store } from '@/store/store';
import { trackChange } from '@/store/userKYC/changes';
import { markChanged } from '@/store/userKYC/userKYC';
import { logError } from '@/utils/logError';

interface Messages {
  success: string;
  failure: string;
  /** For a refusal without a message. Defaults to `failure`. */
  refusal?: string;
}

/**
 * Saves some of the details and shows the result as a toast. Resolves with all stored details, if
 * the server has sent them.
 */
export async function saveDetails(
  changes: ThirdPartyData,
  { success, failure, refusal = failure }: Messages,
): Promise<ThirdPartyData | undefined> {
  try {
    const request = trackChange(
      UserService.updateThirdPartyData({ ...changes, productName: 'zefBonds' }),
    );
    const { data } = await requireSuccess(request, { fallback: refusal });
    store.dispatch(markChanged());
    showToast('success', success);
    reloadAfterKycChange();
    return data?.thirdPartyData;
  } catch (error) {
    if (isCancelled(error)) return undefined;
    logError('POST ThirdPartyData (Error):', error);
    showToast('error', isRefusal(error) ? error.message : failureText(error, failure));
    return undefined;
  }
}
