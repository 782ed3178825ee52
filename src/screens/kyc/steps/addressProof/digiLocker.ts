import { BondsService } from '@/api/BondsService';
import { UserService } from '@/api/UserService';
import type { UserDocument } from '@/api/userRecords';
import type { ApiResponse } from '@/http/apiClient';
import { failureText, isCancelled } from '@/http/HttpError';
import { requireSuccess } from '@/http/requireSuccess';
import { watchSignOut } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import { isWebUrl } from '@/platform/views/webUrl';
import { reloadAfterKycChange } from '@/services/reloadKycState';
import { store } from '@/store/store';
import { trackDigioCallback } from '@/store/userKYC/changes';
import { areDigioDocumentsPresent, fileKey, isDigioComplete } from '@/store/userKYC/completeness';
import type { KYCSliceState } from '@/store/userKYC/kycState';
import { fetchTPDData } from '@/store/userKYC/operations';
import { fetchKYCStateLater, updateUserDocument } from '@/store/userKYC/refresh';
import { expectDocuments, markChanged } from '@/store/userKYC/userKYC';
import { logError } from '@/utils/logError';
import { record } from '@/utils/schema';

/** How the DigiLocker modal ended. Empty when the user closed it. */
export interface DigioResult {
  /** The flow reached its end. Whether documents arrived shows only in the reloaded KYC state. */
  digioSuccess?: boolean;
  digioLockerResponse?: ApiResponse;
  callbackUrl?: string;
  /** The e-sign return URL, or empty if a page message closed the modal. */
  digioCallbackUrl?: string;
}

/** The server stores the documents shortly after it has answered the callback. */
const RELOAD_DELAY_MS = 2000;

/** How long documents are expected after an accepted callback. */
const MAX_DELIVERY_MS = 300_000;

let lateCallback: ReturnType<typeof setTimeout> | undefined;

/**
 * Runs `finish` later, even if the user has left by then: the documents are shared. A new request
 * replaces the old one, and a sign-out ends it.
 */
export function finishLater(finish: () => void, delayMs: number): void {
  const hasSignedOut = watchSignOut();
  clearTimeout(lateCallback);
  lateCallback = setTimeout(() => !hasSignedOut() && finish(), delayMs);
}

/** Starts a KYC request at Digio and returns the URL of its first page. */
export async function requestLink(): Promise<string> {
  const fallback = 'Failed to get DigiLocker link';
  const { data } = await requireSuccess(UserService.getDigiLockerLink(), { fallback });
  const url = data?.kycRedirectionUrl ?? '';
  if (!isWebUrl(url)) throw new Error(fallback);
  clearTimeout(lateCallback);
  return url;
}

/** Hands Digio's callback to the server. There is no result after a sign-out. */
export async function sendCallback(callbackUrl: string): Promise<DigioResult | undefined> {
  const { userDocs } = store.getState().userKYC;
  const rejected = userDocs.filter(({ status }) => status === 'REJECTED').map(fileKey);
  try {
    const request = BondsService.handleDigioRedirection(callbackUrl, record({}));
    const { data } = await trackDigioCallback(request);
    store.dispatch(markChanged());
    // The host may accept the callback of a user who has declined, too.
    if (data.success && callbackUrl.includes('status=success'))
      store.dispatch(expectDocuments({ until: Date.now() + MAX_DELIVERY_MS, rejected }));
    return { digioLockerResponse: data, digioSuccess: true, callbackUrl };
  } catch (error) {
    if (isCancelled(error)) return undefined;
    logError('DigiLocker callback (Error):', error);
    const message = failureText(error, 'Failed to process KYC documents');
    return { digioLockerResponse: { success: false, message }, digioSuccess: false };
  }
}

async function reloadStep(delayMs: number): Promise<void> {
  const { failed } = await store.dispatch(fetchKYCStateLater(delayMs));
  if (failed) showToast('error', 'Unable to refresh KYC status. Please try again.');
}

function haveDocumentsArrived({ tpdData, userDocs, expectedDocuments }: KYCSliceState): boolean {
  const isNew = (document: UserDocument) =>
    !expectedDocuments?.rejected.includes(fileKey(document));
  return isDigioComplete(tpdData) && areDigioDocumentsPresent(userDocs.filter(isNew));
}

/** The user has shared documents, but the server hasn't stored all of them yet. */
export const areDocumentsAwaited = (kyc: KYCSliceState): boolean =>
  Date.now() < (kyc.expectedDocuments?.until ?? 0) && !haveDocumentsArrived(kyc);

/** Looks for awaited documents, and opens the next step if they have arrived. */
export async function findDocuments(): Promise<void> {
  const hasSignedOut = watchSignOut();
  await Promise.all([store.dispatch(fetchTPDData()), store.dispatch(updateUserDocument())]);
  const kyc = store.getState().userKYC;
  const isStepOpen = kyc.currentStep === 'ADDRESS_VERIFICATION' && !kyc.loading;
  if (hasSignedOut() || !isStepOpen || !haveDocumentsArrived(kyc)) return;
  showToast('success', 'Documents fetched successfully!');
  await reloadStep(0);
}

/** Reloads the KYC state after a finished flow, or tells the user why it failed. */
export async function applyResult({ digioSuccess, digioLockerResponse }: DigioResult) {
  if (digioSuccess) {
    // Whoever types the address by now would lose it to a reload.
    const { currentStep } = store.getState().userKYC;
    if (currentStep !== 'ADDRESS_VERIFICATION') return reloadAfterKycChange();
    await reloadStep(RELOAD_DELAY_MS);
  } else if (digioLockerResponse && !digioLockerResponse.success) {
    const message = digioLockerResponse.message || 'Unable to fetch documents from DigiLocker';
    showToast('error', String(message));
  }
}
