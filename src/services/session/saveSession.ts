import type { AuthResponse } from '@/api/authRequests';
import { SESSION_KEY, type Session, storedSession } from '@/http/session';
import { storage } from '@/platform/storage';
import { setSession } from '@/store/session';
import { store } from '@/store/store';

/** Persists the session and puts it in the store. */
export async function saveSession(session: Session): Promise<void> {
  await storage.setItem(SESSION_KEY, JSON.stringify(session));
  store.dispatch(setSession(session));
}

/** Extracts the session from a successful sign-in response. */
export function sessionFromResponse({ success, message, url, ...session }: AuthResponse): Session {
  return session;
}

/**
 * Merges a response into the stored session. Returns undefined if that user has since signed out,
 * even if another user is now signed in.
 */
export async function mergeSession({
  success,
  ...changes
}: AuthResponse): Promise<Session | undefined> {
  const stored = await storedSession();
  const isOtherUser = stored?.userId && changes.userId && stored.userId !== changes.userId;
  return stored && !isOtherUser ? { ...stored, ...changes } : undefined;
}
