import type { Session } from '@/http/session';
import { LoginService } from '@/services/session/LoginService';
import { takesTooLong } from '@/utils/takesTooLong';

/** How long the answer may delay the message of the refusal. */
const MAX_WAIT_MS = 3000;

/**
 * The signed-in user, if this is their e-mail address or phone number. Ask when one is refused: it
 * is theirs already if the response to an earlier attempt was lost.
 */
export async function findOwner(contact: string): Promise<Session | undefined> {
  const request = LoginService.getUserEmail();
  if (await takesTooLong(request, MAX_WAIT_MS)) return undefined;
  const { data: user } = await request;
  const isOwn = [user.email, user.phone].some(
    (own) => own?.toLowerCase() === contact.toLowerCase(),
  );
  return isOwn ? user : undefined;
}
