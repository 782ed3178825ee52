import { BondsService } from '@/api/BondsService';
import { environmentOf } from '@/settings/environments';
import { recordOf } from '@/utils/readers';

export const KYC_CALLBACK_PATH = 'zefbonds/digio/onboarding/kycCallback/app';

/** Where Digio sends the user after DigiLocker. `mainBase` is a base URL of the main API. */
export const isKycCallbackUrl = (url: string, mainBase: string): boolean =>
  url.startsWith(`${mainBase}${KYC_CALLBACK_PATH}`) &&
  url.includes('status=') &&
  url.includes('&message=');

const isSigningResult = (url: string, prefix: string): boolean =>
  url.startsWith(prefix) && url.includes('&status=') && url.includes('&message=');

/** Where Digio sends the user after signing a bond or debenture order. */
export const isESignReturnUrl = (url: string): boolean =>
  isSigningResult(url, `${BondsService.ZEF_ENDPOINT}zefbonds/digio/redirectionUrl/app`);

/** The stocks host that goes with a main API. A custom main API serves both. */
export const stocksBaseOf = (mainBase: string): string =>
  environmentOf(mainBase)?.stocks || mainBase;

/** Where Digio sends the user after signing an order for unlisted shares. */
export const isShareESignReturnUrl = (url: string, stocksBase: string): boolean =>
  isSigningResult(url, `${stocksBase}zefbonds/digio/unlistedEquities/redirectionUrl/app`);

/** The message with which a page asks the app to close it. */
export function isESignMessage(message: string): boolean {
  try {
    return recordOf(JSON.parse(message)).action === 'DIGIO_ESIGN';
  } catch {
    return false;
  }
}
