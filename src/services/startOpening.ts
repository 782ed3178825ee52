import { watchSignOut } from '@/http/signOutWatch';
import { navigationRef } from '@/platform/navigation';
import { showProgressToast, showToast } from '@/platform/toast';

/** The longest time that a user is kept waiting. */
const OPENING_MS = 15_000;

/** The current screen, and its tab. Undefined before there is one. */
function currentPlace(): string | undefined {
  const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  if (!route) return undefined;
  const { segment } = (route.params ?? {}) as { segment?: string };
  return `${route.key} ${segment || 'home'}`;
}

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
  const place = currentPlace();
  let hasEnded = false;
  let resolveEnd = () => {};
  const whenEnded = new Promise<undefined>((resolve) => {
    resolveEnd = () => resolve(undefined);
  });
  const isWanted = () =>
    !hasEnded && !hasSignedOut() && (place === undefined || currentPlace() === place);

  const hideProgress = showProgressToast(`Opening ${name} …`);
  const timer = setTimeout(() => {
    const isAwaited = isWanted();
    end();
    if (isAwaited) showToast('error', `We could not open ${name} in time. Please try again later.`);
  }, OPENING_MS);
  const stopListening = navigationRef.addListener('state', () => isWanted() || end());

  function end(): void {
    if (hasEnded) return;
    hasEnded = true;
    clearTimeout(timer);
    stopListening();
    hideProgress();
    resolveEnd();
  }

  latest = { isWanted, end, until: (request) => Promise.race([request, whenEnded]) };
  return latest;
}
