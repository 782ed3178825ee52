import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import { UserService } from '@/api/UserService';
import { isCancelled } from '@/http/HttpError';
import { showAlert } from '@/platform/alert';
import { NavigationService } from '@/platform/navigation';
import { openUrl } from '@/platform/openUrl';
import { logError } from '@/utils/logError';
import type { KivoTarget } from './kivoModal';

const CONSENT_FAILED = 'Something went wrong, unable to store the consent.';

/** Opens a page of the sister platform, signed in; its profile opens outside the app. */
export async function openKivoPage({ type = '', assetCode = '' }: KivoTarget): Promise<void> {
  try {
    const uri = await UserService.getKivoEasyUrl({ type, assetCode });
    if (!uri) return;
    if (type === 'profile') await openUrl(uri);
    else NavigationService.navigate('MarketingWebViewScreen', { uri, title: 'KIVO' });
  } catch (error) {
    logError('WebView URL (Error):', error);
  }
}

/** Records the user's consent to move to the sister platform, then opens it. Never rejects. */
export async function handOff(target: KivoTarget): Promise<void> {
  try {
    const { data } = await UnlistedEquityService.setConsent({
      data: { consent: true, type: 'jumpToKivo' },
    });
    // The server spells it with three s.
    if (data.successs) await openKivoPage(target);
    else showAlert('', data.error || CONSENT_FAILED);
  } catch (error) {
    if (!isCancelled(error)) showAlert('', CONSENT_FAILED);
  }
}
