import { SESSION_KEY, type Session, storedSession } from '@/http/session';
import { storage } from '@/platform/storage';
import { setSession } from '@/store/session';
import { store } from '@/store/store';
import type { AuthResponse } from './LoginService';

/** Signs this user in, for the next starts too. */
export async function saveSession(session: Session): Promise<void> {
  await storage.setItem(SESSION_KEY, JSON.stringify(session));
  store.dispatch(setSession(session));
}

/** What an answer that completes a sign-in tells of the user. */
export function sessionIn({ success, message, url, ...session }: AuthResponse): Session {
  return session;
}

/**
 * The stored session with what an answer has changed in it. Nothing when its user has left since,
 * even if somebody else is signed in by now.
 */
export async function mergeSession({
  success,
  ...changes
}: AuthResponse): Promise<Session | undefined> {
  const stored = await storedSession();
  const isOthers = stored?.userId && changes.userId && stored.userId !== changes.userId;
  return stored && !isOthers ? { ...stored, ...changes } : undefined;
}
