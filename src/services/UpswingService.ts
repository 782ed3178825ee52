import { FdService } from '@/api/FdService';
import { watchSignOut } from '@/http/signOutWatch';
import { upswingSdk } from '@/platform/sdk/upswingSdk';
import { logError } from '@/utils/logError';

const FAILED = 'Something went wrong';

/** The user's account at the deposit partner; none when the server refuses or can't be reached. */
async function partnerSession() {
  try {
    const { data: body } = await FdService.getFdToken();
    return body.success ? (body.data ?? {}) : undefined;
  } catch {
    return undefined;
  }
}

async function answerCall(): Promise<void> {
  const hasLeft = watchSignOut();
  const session = await partnerSession();
  // The partner would go on as somebody who has signed out.
  if (!session || hasLeft()) return upswingSdk.failure(FAILED);

  const { upswingUserId, guestSessionToken, kycStatus } = session;
  if (!kycStatus) {
    FdService.prePopulateFdDemographics(upswingUserId).catch((error) => logError('err', error));
  }
  upswingSdk.success(upswingUserId ?? '', guestSessionToken ?? '');
}

let stopListening = () => {};

/** Tells the deposit partner's app who the user is, whenever it asks. */
export const UpswingService = {
  init(): void {
    UpswingService.unsubscribe();
    stopListening = upswingSdk.onApiCall(answerCall);
  },

  unsubscribe(): void {
    stopListening();
    stopListening = () => {};
  },
};
