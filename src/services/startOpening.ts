import { watchSignOut } from '@/http/signOutWatch';
import { navigationRef } from '@/platform/navigation';
import { showProgressToast, showToast } from '@/platform/toast';
import { takesTooLong } from '@/utils/takesTooLong';
import { watchPlace } from './watchPlace';

export interface Opening {
  /** False once the user has left the page, has opened something else or has waited too long. */
  isWanted(): boolean;
  /** Waits for a request, but no longer than the user does. */
  until<Data>(request: Promise<Data>): Promise<Data | undefined>;
  end(): void;
}

let latest: Opening | undefined;

/** Forgets what is being opened. */
export const cancelOpening = () => latest?.end();

/**
 * Call this before the requests that lead to a partner's page, and open it only if `isWanted`. Tells
 * the user that it is being opened, or that it takes too long.
 */
export function startOpening(name: string): Opening {
  cancelOpening();
  const hasSignedOut = watchSignOut();
  const isOnPage = watchPlace();
  let hasEnded = false;
  let resolveEnd = () => {};
  const whenEnded = new Promise<undefined>((resolve) => {
    resolveEnd = () => resolve(undefined);
  });
  const isWanted = () => !hasEnded && !hasSignedOut() && isOnPage();

  const hideProgress = showProgressToast(`Opening ${name} …`);
  void takesTooLong(whenEnded).then((isLate) => {
    if (isLate && isWanted()) {
      showToast('error', `We could not open ${name} in time. Please try again later.`);
    }
    end();
  });
  const stopListening = navigationRef.addListener('state', () => isWanted() || end());

  function end(): void {
    if (hasEnded) return;
    hasEnded = true;
    stopListening();
    hideProgress();
    resolveEnd();
  }

  latest = { isWanted, end, until: (request) => Promise.race([request, whenEnded]) };
  return latest;
}
