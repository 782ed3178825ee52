import { type FdPartnerSession, FdService } from '@/api/FdService';
import { requireSuccess } from '@/http/requireSuccess';
import { onSignOut, watchSignOut } from '@/http/signOutWatch';
import { coverScreen } from '@/platform/covers';
import { upswingSdk } from '@/platform/sdk/upswingSdk';
import { logError } from '@/utils/logError';

const FAILURE_MESSAGE = 'Something went wrong';

const fetchPartnerSession = async (): Promise<FdPartnerSession> =>
  (await requireSuccess(FdService.getFdToken())).data ?? {};

/** For the first request of the partner's app. */
let prepared: FdPartnerSession | undefined;
onSignOut(() => {
  prepared = undefined;
});

async function handleApiCall(): Promise<void> {
  const hasSignedOut = watchSignOut();
  const session = prepared ?? (await fetchPartnerSession().catch(() => undefined));
  prepared = undefined;
  // Don't give the partner the session of a user who has signed out.
  if (!session || hasSignedOut()) return upswingSdk.failure(FAILURE_MESSAGE);

  const { upswingUserId, guestSessionToken, kycStatus } = session;
  if (!kycStatus) {
    FdService.prePopulateFdDemographics(upswingUserId).catch((error) => logError('err', error));
  }
  upswingSdk.success(upswingUserId ?? '', guestSessionToken ?? '');
}

let stopListening = () => {};

/** Supplies the user's session whenever the deposit partner's SDK requests it. */
export const UpswingService = {
  init(): void {
    UpswingService.unsubscribe();
    stopListening = upswingSdk.onApiCall(handleApiCall);
  },

  fetchPartnerSession,

  /** Opens the partner's app with a session that has just been loaded. */
  open(address: string, session: FdPartnerSession): Promise<void> {
    prepared = session;
    return upswingSdk.open(address).finally(coverScreen());
  },

  unsubscribe(): void {
    stopListening();
    stopListening = () => {};
  },
};
