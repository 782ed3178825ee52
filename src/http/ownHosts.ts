import { ENVIRONMENTS, OWN_HOSTS } from '@/settings/environments';

interface Base {
  origin: string;
  pathname: string;
}

/** Phones parse slowly, and every request is compared with all of our hosts. */
const parsedBases = new Map<string, Base | undefined>();

const parse = (url: string): Base | undefined => (URL.canParse(url) ? new URL(url) : undefined);

function parseBase(base: string): Base | undefined {
  if (!parsedBases.has(base)) parsedBases.set(base, parse(base));
  return parsedBases.get(base);
}

/** Compares the parsed origin and path; a substring match could be spoofed. */
function isUnderAny(url: string, bases: readonly string[]): boolean {
  const target = parse(url);
  return bases.some((text) => {
    const base = parseBase(text);
    return !!target && target.origin === base?.origin && target.pathname.startsWith(base.pathname);
  });
}

export const isUnderBaseUrl = (url: string, base: string): boolean => isUnderAny(url, [base]);

export const isOwnHost = (url: string): boolean => isUnderAny(url, OWN_HOSTS);

const SISTER_CALLBACKS = Object.values(ENVIRONMENTS).flatMap(({ kivo }) =>
  kivo ? `${kivo}zefbonds/pg/callback` : [],
);

/** The sister platform's payment callback expects that platform's token, not ours. */
export const isSisterPaymentCallback = (url: string): boolean => isUnderAny(url, SISTER_CALLBACKS);
