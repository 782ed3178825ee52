/** Other schemes, `javascript:` in particular, must not be opened as a page. */
export const isWebUrl = (url: string): boolean => /^https?:\/\//i.test(url);

/** Returns an empty string for an invalid URL. */
export function originOf(url: string): string {
  try {
    return new URL(url).origin;
  } catch {
    return '';
  }
}

interface UrlMessage {
  type: 'address';
  href: string;
  title?: string;
}

/**
 * Parses a page's report of its own URL. Browsers hide the URL of a cross-origin iframe, so pages
 * post `{"type":"address","href":…}` when they load. A page may report only URLs of its own
 * origin, except for the origin "null" (an `html` page and any page it navigates to), which may
 * report any.
 */
export function parseUrlMessage(message: string, origin: string): UrlMessage | undefined {
  let parsed: Partial<UrlMessage> | null;
  try {
    parsed = JSON.parse(message);
  } catch {
    return undefined;
  }
  const { type, href, title } = parsed ?? {};
  if (type !== 'address' || typeof href !== 'string' || !isWebUrl(href)) return undefined;
  if (origin !== 'null' && originOf(href) !== origin) return undefined;
  return { type, href, title };
}
