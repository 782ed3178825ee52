import { UserService } from '@/api/UserService';
import { errorMessage, isCancelled, isTurnedDown } from '@/http/HttpError';
import { oneAtATime } from '@/http/oneAtATime';
import { watchSignOut } from '@/http/signOutWatch';
import { showProgressToast, showToast } from '@/platform/toast';
import { AnalyticsService } from '@/services/AnalyticsService';
import { askUser } from '@/services/askUser';
import { store } from '@/store/store';
import { waitForSaves } from '@/store/userKYC/runningSaves';
import { markSubmitted, markSubmitting } from '@/store/userKYC/userKYC';
import { failedUploads } from './failedUploads';

export const SUBMITTED = 'KYC Submitted';

const UNCONFIRMED =
  'Your KYC may have been submitted, but we got no confirmation. Please submit it again.';

const unanswered = (missing: string[]) =>
  `Your KYC was not submitted, because we are still waiting for ${missing.join(' and ')}. Please check your details and submit it again.`;

const UNSAVED =
  'Your KYC was not submitted, because your latest changes may not have been saved. Please check them and submit it again.';

/** Resolves with whether to submit the earlier files instead. */
const confirmOldDocuments = (names: string[]) =>
  askUser(
    'An upload has failed',
    `We have not received your last file for ${names.join(', ')}. Please upload it again, or the earlier one will be reviewed.`,
    { yes: 'Submit', no: 'Not now' },
  );

async function send(): Promise<boolean> {
  const hasSignedOut = watchSignOut();
  const hideProgress = showProgressToast('Saving your latest changes …');
  const { haveWorked, missing } = await waitForSaves();
  hideProgress();
  if (hasSignedOut()) return false;
  if (!haveWorked || missing.length > 0) {
    showToast('error', missing.length > 0 ? unanswered(missing) : UNSAVED, 5);
    return false;
  }
  const replaced = await failedUploads.findReplaced();
  if (hasSignedOut()) return false;
  if (replaced.length > 0 && !(await confirmOldDocuments(replaced))) return false;
  failedUploads.forget();
  store.dispatch(markSubmitting());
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
