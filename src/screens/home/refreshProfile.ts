import type { Session } from '@/http/session';
import { keepSession } from '@/services/keepSession';
import { LoginService } from '@/services/LoginService';
import { store } from '@/store/store';

/** Takes over what the server knows of the user by now. Nothing when it can't tell. */
export async function refreshProfile(): Promise<Session | undefined> {
  const { data } = await LoginService.getUserEmail();
  const { success, ...profile } = data;
  const { session } = store.getState().session;
  if (!success || !session) return undefined; // or signed out meanwhile
  const merged = { ...session, ...profile };
  await keepSession(merged);
  return merged;
}
