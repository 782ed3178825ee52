import { onOtherTabWrite } from '@/platform/otherTabs';
import { HttpError } from './HttpError';
import { SESSION_KEY, storedSession } from './session';

interface Tab {
  /** Whom the tab shows the app to. */
  userId(): string | undefined;
  restart(): unknown;
}

let tab: Tab | undefined;
/** Another tab has written the session, and not for the user of this tab as far as we know. */
let isReplaced = false;

/**
 * Whether the stored session is that of this tab's user. The tabs of a browser share it, so another
 * one may have signed the user out, and somebody else in.
 */
export async function hasOwnSession(): Promise<boolean> {
  if (isReplaced) isReplaced = (await storedSession())?.userId !== tab?.userId();
  return !isReplaced;
}

/** Restarts the tab and rejects as cancelled, or the request would be sent for another user. */
export async function requireOwnSession(): Promise<void> {
  if (await hasOwnSession()) return;
  tab?.restart();
  throw new HttpError('cancelled');
}

/**
 * Restarts the tab as soon as another user has signed in. After a mere sign-out it waits for the next
 * request: the same user may sign in again, and what they have typed here should still be there.
 */
export function watchOtherTabs(ownTab: Tab): void {
  tab = ownTab;
  onOtherTabWrite(SESSION_KEY, async () => {
    isReplaced = true;
    if (!(await hasOwnSession()) && (await storedSession())?.token) await ownTab.restart();
  });
}
