/** Anything else, a script above all, may not be opened as a page. */
export const isWebAddress = (address: string): boolean => /^https?:\/\//i.test(address);

/** The origin of an address; an empty text for a text that is none. */
export function originOf(address: string): string {
  try {
    return new URL(address).origin;
  } catch {
    return '';
  }
}

interface Announcement {
  type: 'address';
  href: string;
  title?: string;
}

/**
 * Where a page says that it is. A browser keeps the addresses of foreign pages from the app, so they
 * post `{"type":"address","href":…}` when they open. A page speaks for its own origin only; whoever
 * listens to "null", the origin of all that follows on a page made of `html`, takes any address.
 */
export function readAnnouncement(message: string, origin: string): Announcement | undefined {
  let read: Partial<Announcement> | null;
  try {
    read = JSON.parse(message);
  } catch {
    return undefined;
  }
  const { type, href, title } = read ?? {};
  if (type !== 'address' || typeof href !== 'string' || !isWebAddress(href)) return undefined;
  if (origin !== 'null' && originOf(href) !== origin) return undefined;
  return { type, href, title };
}
