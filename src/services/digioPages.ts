import { BondsService } from '@/api/BondsService';
import { recordOf } from '@/utils/readers';

export const KYC_CALLBACK_PATH = 'zefbonds/digio/onboarding/kycCallback/app';

/** Where Digio sends the user after DigiLocker. `mainBase` is a base URL of the main API. */
export const isKycCallbackUrl = (url: string, mainBase: string): boolean =>
  url.startsWith(`${mainBase}${KYC_CALLBACK_PATH}`) &&
  url.includes('status=') &&
  url.includes('&message=');

/** Where Digio sends the user after signing a bond or debenture order. */
export const isESignReturnUrl = (url: string): boolean =>
  url.startsWith(`${BondsService.ZEF_ENDPOINT}zefbonds/digio/redirectionUrl/app`) &&
  url.includes('&status=') &&
  url.includes('&message=');

/** The message with which a page asks the app to close it. */
export function isESignMessage(message: string): boolean {
  try {
    return recordOf(JSON.parse(message)).action === 'DIGIO_ESIGN';
  } catch {
    return false;
  }
}
