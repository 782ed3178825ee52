import type { FdPartnerSession } from '@/api/FdService';
import { isRefusal, serverMessage } from '@/http/HttpError';
import { oneAtATime } from '@/http/oneAtATime';
import { watchSignOut } from '@/http/signOutWatch';
import { platformName } from '@/platform/platformName';
import { showToast } from '@/platform/toast';
import { UPSWING } from '@/settings/vendors';
import { logError } from '@/utils/logError';
import { takesTooLong } from '@/utils/takesTooLong';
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

const openings = oneAtATime<unknown>();

async function visitPartner(
  target: string,
  session: FdPartnerSession | undefined,
  refusal = OPENING_FAILED,
): Promise<boolean> {
  const hasSignedOut = watchSignOut();
  try {
    if (!session) throw new Error('No session');
    await UpswingService.open(partnerUrlFor(target), session);
    return true;
  } catch (error) {
    logError('Open Deposits (Error):', error);
    // With a session, only a build without the partner's SDK fails, and says so.
    const reason = session ? (error as Error).message : refusal;
    if (!hasSignedOut()) showToast('error', reason);
    return false;
  }
}

/**
 * Opens a page of the fixed deposit partner's app, and resolves to true when the user is back.
 * `target` is passed on without encoding. Resolves to false for a second press, since the partner's
 * app can take long to appear, and for one that can't be opened, which shows a toast. Never rejects.
 */
export async function openFdPartner(target: string): Promise<boolean> {
  if (openings.isRunning('')) return false;
  const opening = startOpening('fixed deposits');
  // Loaded first, since the partner's app would wait for it without a way back.
  let refusal: string | undefined;
  const request = UpswingService.fetchPartnerSession().catch((error) => {
    if (isRefusal(error)) refusal = serverMessage(error.response?.data);
    return undefined;
  });
  const loading = opening.until(request);
  void openings.run('', () => loading);
  const session = await loading;
  if (!opening.isWanted()) return false;
  opening.end();

  const visit = visitPartner(target, session, refusal);
  // The partner's app can hang: a press may then try again.
  void openings.run('', () => takesTooLong(visit));
  return visit;
}
