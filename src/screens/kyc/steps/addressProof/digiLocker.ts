import { BondsService } from '@/api/BondsService';
import { UserService } from '@/api/UserService';
import type { ApiResponse } from '@/http/apiClient';
import { isCancelled } from '@/http/HttpError';
import { requireSuccess } from '@/http/requireSuccess';
import { showToast } from '@/platform/toast';
import { isWebUrl } from '@/platform/views/webUrl';
import { reloadAfterKycChange } from '@/services/reloadKycState';
import { store } from '@/store/store';
import { trackDigioCallback } from '@/store/userKYC/changes';
import { fetchKYCStateLater } from '@/store/userKYC/refresh';
import { markChanged } from '@/store/userKYC/userKYC';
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

/** Starts a KYC request at Digio and returns the URL of its first page. */
export async function requestLink(): Promise<string> {
  const fallback = 'Failed to get DigiLocker link';
  const { data } = await requireSuccess(UserService.getDigiLockerLink(), { fallback });
  const url = data?.kycRedirectionUrl ?? '';
  if (!isWebUrl(url)) throw new Error(fallback);
  return url;
}

/** Hands Digio's callback to the server. There is no result after a sign-out. */
export async function sendCallback(callbackUrl: string): Promise<DigioResult | undefined> {
  try {
    const request = BondsService.handleDigioRedirection(callbackUrl, record({}));
    const { data } = await trackDigioCallback(request);
    store.dispatch(markChanged());
    return { digioLockerResponse: data, digioSuccess: true, callbackUrl };
  } catch (error) {
    if (isCancelled(error)) return undefined;
    logError('DigiLocker callback (Error):', error);
    const message = 'Failed to process KYC documents';
    return { digioLockerResponse: { success: false, message }, digioSuccess: false };
  }
}

/** Reloads the KYC state after a finished flow, or tells the user why it failed. */
export async function applyResult({ digioSuccess, digioLockerResponse }: DigioResult) {
  if (digioSuccess) {
    // Whoever types the address by now would lose it to a reload.
    const { currentStep } = store.getState().userKYC;
    if (currentStep !== 'ADDRESS_VERIFICATION') return reloadAfterKycChange();
    const { failed } = await store.dispatch(fetchKYCStateLater(RELOAD_DELAY_MS));
    if (failed) showToast('error', 'Unable to refresh KYC status. Please try again.');
  } else if (digioLockerResponse && !digioLockerResponse.success) {
    const message = digioLockerResponse.message || 'Unable to fetch documents from DigiLocker';
    showToast('error', String(message));
  }
}
