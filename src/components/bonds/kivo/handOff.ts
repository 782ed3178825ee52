import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import { UserService } from '@/api/UserService';
import { errorMessage, isCancelled } from '@/http/HttpError';
import { showAlert } from '@/platform/alert';
import { NavigationService } from '@/platform/navigation';
import { openUrl } from '@/platform/openUrl';
import { reportKivoPayments } from '@/services/kivo/kivoPayments';
import { startOpening } from '@/services/startOpening';
import { logError } from '@/utils/logError';
import type { KivoTarget } from './kivoModal';

const CONSENT_FAILED = 'Something went wrong, unable to store the consent.';
const OPENING_FAILED = 'We could not open Kivo. Please try again later.';

async function fetchUrl({ type = '', assetCode = '' }: KivoTarget): Promise<string | undefined> {
  const uri = await UserService.getKivoEasyUrl({ type, assetCode });
  // They may have been refused for want of the token that has just been stored.
  if (uri) reportKivoPayments();
  return uri;
}

/** Opens a page of the sister platform, signed in; its profile opens outside the app. */
export async function openKivoPage(
  target: KivoTarget,
  opening = startOpening('Kivo'),
): Promise<void> {
  try {
    const uri = await opening.until(fetchUrl(target));
    if (!opening.isWanted()) return;
    if (!uri) showAlert('', OPENING_FAILED);
    else if (target.type === 'profile') await openUrl(uri);
    else NavigationService.navigate('MarketingWebViewScreen', { uri, title: 'KIVO' });
  } catch (error) {
    logError('WebView URL (Error):', error);
    if (opening.isWanted()) showAlert('', errorMessage(error, OPENING_FAILED));
  } finally {
    opening.end();
  }
}

/** Records the user's consent to move to the sister platform, then opens it. Never rejects. */
export async function handOff(target: KivoTarget): Promise<void> {
  const opening = startOpening('Kivo');
  try {
    const consent = { consent: true, type: 'jumpToKivo' };
    const response = await opening.until(UnlistedEquityService.setConsent({ data: consent }));
    if (!opening.isWanted()) return;
    // The server spells it with three s.
    if (response?.data.successs) await openKivoPage(target, opening);
    else showAlert('', response?.data.error || CONSENT_FAILED);
  } catch (error) {
    if (opening.isWanted() && !isCancelled(error)) showAlert('', CONSENT_FAILED);
  } finally {
    opening.end();
  }
}
