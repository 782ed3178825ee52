import type { Session } from '@/http/session';
import { LoginService } from '@/services/session/LoginService';

/**
 * The signed-in user, if this is their e-mail address or phone number. Ask when one is refused: it
 * is theirs already if the response to an earlier attempt was lost.
 */
export async function findOwner(contact: string): Promise<Session | undefined> {
  const { data: user } = await LoginService.getUserEmail();
  const isOwn = [user.email, user.phone].some(
    (own) => own?.toLowerCase() === contact.toLowerCase(),
  );
  return isOwn ? user : undefined;
}
