import { ENVIRONMENTS, OWN_HOSTS } from '@/settings/environments';

/** Compares the parsed origin and path; a substring match could be spoofed. */
export function isUnderBaseUrl(url: string, base: string): boolean {
  if (!URL.canParse(url) || !URL.canParse(base)) return false;
  const { origin, pathname } = new URL(url);
  const baseUrl = new URL(base);
  return origin === baseUrl.origin && pathname.startsWith(baseUrl.pathname);
}

export const isOwnHost = (url: string): boolean =>
  OWN_HOSTS.some((base) => isUnderBaseUrl(url, base));

/** The sister platform's payment callback expects that platform's token, not ours. */
export const isSisterPaymentCallback = (url: string): boolean =>
  Object.values(ENVIRONMENTS).some(
    ({ kivo }) => kivo !== '' && isUnderBaseUrl(url, `${kivo}zefbonds/pg/callback`),
  );
