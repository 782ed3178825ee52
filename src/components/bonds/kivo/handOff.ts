import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import { UserService } from '@/api/UserService';
import { isCancelled } from '@/http/HttpError';
import { showAlert } from '@/platform/alert';
import { NavigationService, navigationRef } from '@/platform/navigation';
import { openUrl } from '@/platform/openUrl';
import { kivoPayments } from '@/services/payments/kivoPayments';
import { logError } from '@/utils/logError';
import type { KivoTarget } from './kivoModal';

const CONSENT_FAILED = 'Something went wrong, unable to store the consent.';
const OPENING_FAILED = 'We could not open Kivo. Please try again later.';

let latest = 0;

/** Keeps a hand-off that is under way from opening its page. */
export function cancelHandOff(): void {
  latest += 1;
}

/** A late page would replace that of another asset, or cover a screen that the user has opened. */
function startHandOff(): () => boolean {
  const id = ++latest;
  const routeKey = () => navigationRef.isReady() && navigationRef.getCurrentRoute()?.key;
  const origin = routeKey();
  return () => id === latest && routeKey() === origin;
}

/** Opens a page of the sister platform, signed in; its profile opens outside the app. */
export async function openKivoPage(
  { type = '', assetCode = '' }: KivoTarget,
  isStillWanted = startHandOff(),
): Promise<void> {
  try {
    const uri = await UserService.getKivoEasyUrl({ type, assetCode });
    if (!uri) {
      if (isStillWanted()) showAlert('', OPENING_FAILED);
      return;
    }
    // They may have been refused for want of the token that has just been stored.
    void kivoPayments.resendAll();
    if (!isStillWanted()) return;
    if (type === 'profile') await openUrl(uri);
    else NavigationService.navigate('MarketingWebViewScreen', { uri, title: 'KIVO' });
  } catch (error) {
    logError('WebView URL (Error):', error);
    showAlert('', OPENING_FAILED);
  }
}

/** Records the user's consent to move to the sister platform, then opens it. Never rejects. */
export async function handOff(target: KivoTarget): Promise<void> {
  const isStillWanted = startHandOff();
  try {
    const { data } = await UnlistedEquityService.setConsent({
      data: { consent: true, type: 'jumpToKivo' },
    });
    if (!isStillWanted()) return;
    // The server spells it with three s.
    if (data.successs) await openKivoPage(target, isStillWanted);
    else showAlert('', data.error || CONSENT_FAILED);
  } catch (error) {
    if (isStillWanted() && !isCancelled(error)) showAlert('', CONSENT_FAILED);
  }
}
