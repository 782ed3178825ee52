import { UserService } from '@/api/UserService';
import { errorMessage, isCancelled, isTurnedDown } from '@/http/HttpError';
import { oneAtATime } from '@/http/oneAtATime';
import { watchSignOut } from '@/http/signOutWatch';
import { showProgressToast, showToast } from '@/platform/toast';
import { AnalyticsService } from '@/services/AnalyticsService';
import { store } from '@/store/store';
import { waitForSaves } from '@/store/userKYC/runningSaves';
import { markSubmitted } from '@/store/userKYC/userKYC';

export const SUBMITTED = 'KYC Submitted';

const UNCONFIRMED =
  'Your KYC may have been submitted, but we got no confirmation. Please submit it again.';

const UNSAVED =
  'Your KYC was not submitted, because your latest changes may not have been saved. Please check them and submit it again.';

const describeMissing = (documents: string[]) =>
  `Your KYC was not submitted, because an upload failed. Please upload again: ${documents.join(', ')}`;

async function send(): Promise<boolean> {
  const hasSignedOut = watchSignOut();
  const hideProgress = showProgressToast('Saving your latest changes …');
  const { hasFailed, documents } = await waitForSaves();
  hideProgress();
  if (hasSignedOut()) return false;
  if (hasFailed) {
    showToast('error', documents.length > 0 ? describeMissing(documents) : UNSAVED);
    return false;
  }
  try {
    const { data } = await UserService.processUserDocs();
    if (data.success) {
      store.dispatch(markSubmitted());
      AnalyticsService.logEvent({ eventName: 'App_KYC_Done' });
      return true;
    }
    showToast('error', data.msg || 'Something went wrong, unable to process KYC details.');
  } catch (error) {
    if (isCancelled(error)) return false;
    const message = errorMessage(error, 'Something went wrong, unable to submit KYC details.');
    showToast('error', isTurnedDown(error) ? message : UNCONFIRMED);
  }
  return false;
}

const submissions = oneAtATime<boolean>();

/**
 * Submits the KYC and returns whether it was accepted. Shows a failure as a toast. The wizard and
 * the profile both offer this, so a second call joins the request that is running.
 */
export const sendForApproval = (): Promise<boolean> => submissions.run('', send);
