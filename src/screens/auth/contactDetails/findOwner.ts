import type { Session } from '@/http/session';
import { LoginService } from '@/services/session/LoginService';
import { takesTooLong } from '@/utils/takesTooLong';

/** How long the message about a refused code may be held back. */
const MAX_DELAY_MS = 3000;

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

/** The same for a refused code: a slow or failed response doesn't delay the refusal for long. */
export async function findOwnerSoon(contact: string): Promise<Session | undefined> {
  const search = findOwner(contact).catch(() => undefined);
  return (await takesTooLong(search, MAX_DELAY_MS)) ? undefined : search;
}
