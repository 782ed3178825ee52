/** `a`, `a.b`, `a.b.c` for the parts a, b, c. */
const prefixesOf = (parts: readonly string[], separator: string): string[] =>
  parts.map((_, index) => parts.slice(0, index + 1).join(separator));

/** Deleting a cookie needs its path and domain. A page can't read those, so try them all. */
export async function clearCookies(): Promise<void> {
  const names = document.cookie.split('; ').map((cookie) => cookie.split('=')[0]);
  const folders = prefixesOf(location.pathname.split('/'), '/');
  const paths = ['/', ...folders, ...folders.map((folder) => `${folder}/`)];
  const hosts = location.hostname.split('.');
  const domains = ['', ...hosts.map((_, index) => `; domain=${hosts.slice(index).join('.')}`)];
  for (const name of names) {
    for (const path of paths) {
      for (const domain of domains) {
        // biome-ignore lint/suspicious/noDocumentCookie: the Cookie Store API is missing in Firefox
        document.cookie = `${name}=; path=${path}${domain}; max-age=0`;
      }
    }
  }
}

/** Web views are frames from other sites, whose storage a page can't reach. */
export const clearWebData = clearCookies;
