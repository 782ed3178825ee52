import type { Session } from '@/http/session';
import { keepSession, mergeSession } from '@/services/keepSession';
import { LoginService } from '@/services/LoginService';

/** Takes over what the server knows of the user by now. Nothing when it can't tell. */
export async function refreshProfile(): Promise<Session | undefined> {
  const { data } = await LoginService.getUserEmail();
  const session = data.success ? await mergeSession(data) : undefined;
  if (session) await keepSession(session);
  return session;
}
