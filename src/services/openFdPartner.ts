import { watchSignOut } from '@/http/signOutWatch';
import { platformName } from '@/platform/platformName';
import { upswingSdk } from '@/platform/sdk/upswingSdk';
import { showToast } from '@/platform/toast';
import { UPSWING } from '@/settings/vendors';
import { logError } from '@/utils/logError';

/** Builds the partner's URL for this platform. An empty string opens its home page. */
function partnerUrlFor(target: string): string {
  if (target === '') return '';
  return platformName === 'android'
    ? `${UPSWING.web}/PRVL?action=webview&redirect=${target}`
    : `${UPSWING.scheme}://?route=${target}`;
}

const OPENING_FAILED = 'Fixed deposits cannot be opened at the moment. Please try again later.';

/** After this, a press may try again: the partner's registration can hang. */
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
  const end = Date.now() + OPENING_MS;
  const isThisOpening = () => !hasSignedOut() && Date.now() < end;
  isOpening = isThisOpening;
  try {
    await upswingSdk.open(partnerUrlFor(target));
    return true;
  } catch (error) {
    logError('Open Deposits (Error):', error);
    if (!hasSignedOut()) showToast('error', OPENING_FAILED);
    return false;
  } finally {
    if (isOpening === isThisOpening) isOpening = () => false;
  }
}
