import { ENVIRONMENTS, OWN_HOSTS } from '@/settings/environments';

/** Whether an address lies at or below a base: compared part by part, never by "contains". */
export function isBelow(address: string, base: string): boolean {
  if (!URL.canParse(address) || !URL.canParse(base)) return false;
  const { origin, pathname } = new URL(address);
  const below = new URL(base);
  return origin === below.origin && pathname.startsWith(below.pathname);
}

export const isOwnHost = (address: string): boolean =>
  OWN_HOSTS.some((base) => isBelow(address, base));

/** The sister platform's payment callback knows its own token, not ours. */
export const isSisterPaymentCallback = (address: string): boolean =>
  Object.values(ENVIRONMENTS).some(
    ({ kivo }) => kivo !== '' && isBelow(address, `${kivo}zefbonds/pg/callback`),
  );
