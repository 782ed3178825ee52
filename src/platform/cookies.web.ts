/** `a`, `a.b`, `a.b.c` for the parts a, b, c. */
const growing = (parts: readonly string[], glue: string): string[] =>
  parts.map((_, index) => parts.slice(0, index + 1).join(glue));

/** A cookie goes only when its path and domain are named, and a page can't read either. */
export async function clearCookies(): Promise<void> {
  const names = document.cookie.split('; ').map((cookie) => cookie.split('=')[0]);
  const folders = growing(location.pathname.split('/'), '/');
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
