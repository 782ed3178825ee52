import { UserService } from '@/api/UserService';
import { errorMessage, isCancelled } from '@/http/HttpError';
import { showToast } from '@/platform/toast';
import { AnalyticsService } from '@/services/AnalyticsService';

/** Submits the KYC and returns whether it was accepted. Shows a failure as a toast. */
export async function sendForApproval(): Promise<boolean> {
  try {
    const { data } = await UserService.processUserDocs();
    if (data.success) {
      AnalyticsService.logEvent({ eventName: 'App_KYC_Done' });
      return true;
    }
    showToast('error', data.msg || 'Something went wrong, unable to process KYC details.');
  } catch (error) {
    if (!isCancelled(error)) {
      showToast(
        'error',
        errorMessage(error, 'Something went wrong, unable to submit KYC details.'),
      );
    }
  }
  return false;
}
