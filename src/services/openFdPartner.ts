import { watchSignOut } from '@/http/signOutWatch';
import { platformName } from '@/platform/platformName';
import { showToast } from '@/platform/toast';
import { UPSWING } from '@/settings/vendors';
import { logError } from '@/utils/logError';
import { startOpening } from './startOpening';
import { UpswingService } from './UpswingService';

/** Builds the partner's URL for this platform. An empty string opens its home page. */
function partnerUrlFor(target: string): string {
  if (target === '') return '';
  return platformName === 'android'
    ? `${UPSWING.web}/PRVL?action=webview&redirect=${target}`
    : `${UPSWING.scheme}://?route=${target}`;
}

const OPENING_FAILED = 'Fixed deposits cannot be opened at the moment. Please try again later.';

/** After this, a press may try again: the partner's app can hang. */
const OPENING_MS = 15_000;

let isOpening = () => false;

/**
 * Opens a page of the fixed deposit partner's app, and resolves to true when the user is back.
 * `target` is passed on without encoding. Resolves to false for a second press, since the partner's
 * app can take long to appear, and for one that can't be opened, which shows a toast. Never rejects.
 */
export async function openFdPartner(target: string): Promise<boolean> {
  if (isOpening()) return false;
  const hasSignedOut = watchSignOut();
  const opening = startOpening('fixed deposits');
  isOpening = opening.isWanted;
  // Loaded first, since the partner's app would wait for it without a way back.
  const session = await opening.until(UpswingService.fetchPartnerSession());
  if (!opening.isWanted()) return false;
  opening.end();

  const end = Date.now() + OPENING_MS;
  const isThisOpening = () => !hasSignedOut() && Date.now() < end;
  isOpening = isThisOpening;
  try {
    if (!session) throw new Error('No session');
    await UpswingService.open(partnerUrlFor(target), session);
    return true;
  } catch (error) {
    logError('Open Deposits (Error):', error);
    if (!hasSignedOut()) showToast('error', OPENING_FAILED);
    return false;
  } finally {
    if (isOpening === isThisOpening) isOpening = () => false;
  }
}
