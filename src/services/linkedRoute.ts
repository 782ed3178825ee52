import { WEB_APP_PATH } from '@/settings/links';
import { decodeAddress } from '@/utils/text';

export interface LinkedScreens {
  /** What the links begin with. */
  prefixes: readonly string[];
  config: {
    /** The path of each screen. ":name" stands for a parameter, "?" for an optional one. */
    screens: Readonly<Record<string, string>>;
    /** The query parameters that a screen takes. All others are dropped. */
    queryKeys?: Readonly<Record<string, readonly string[]>>;
  };
}

interface LinkedRoute {
  name: string;
  params: Record<string, string>;
}

/** The web app's links name its page first, and the "#" in that name begins no fragment. */
const inWebApp = (path: string) =>
  path.startsWith(WEB_APP_PATH) ? path.slice(WEB_APP_PATH.length) : path;

const segmentsOf = (path: string) => path.split('/').filter(Boolean);

function parsePath(path: string): { segments: string[]; query: URLSearchParams } {
  const [, page = '', query = ''] = /^([^?#]*)\??([^#]*)/.exec(inWebApp(path)) ?? [];
  return { segments: segmentsOf(page), query: new URLSearchParams(query) };
}

function readParams(parts: string[], pattern: string[]): Record<string, string> | undefined {
  if (parts.length > pattern.length) return undefined;
  const params: Record<string, string> = {};
  for (const [index, wanted] of pattern.entries()) {
    const part = parts[index];
    const [, name, optional] = /^:(\w+)(\?)?$/.exec(wanted) ?? [];
    if (part === undefined && !optional) return undefined;
    if (!name && part !== wanted) return undefined;
    if (name && part !== undefined) params[name] = decodeAddress(part);
  }
  return params;
}

function routeOfPath(path: string, { config }: LinkedScreens): LinkedRoute | undefined {
  const { segments, query } = parsePath(path);
  for (const [name, pattern] of Object.entries(config.screens)) {
    const params = readParams(segments, segmentsOf(inWebApp(pattern)));
    if (!params) continue;
    for (const key of config.queryKeys?.[name] ?? []) {
      const value = query.get(key);
      if (value) params[key] = value;
    }
    return { name, params };
  }
  return undefined;
}

/** What follows each of the prefixes that the link begins with. */
const pathsOf = (link: string, { prefixes }: LinkedScreens): string[] =>
  prefixes.filter((prefix) => link.startsWith(prefix)).map((prefix) => link.slice(prefix.length));

/**
 * The screen that a link names. It gets the parameters listed for it and no others: anybody can write
 * a link, and screens trust their parameters.
 */
export const routeOfLink = (link: string, linked: LinkedScreens): LinkedRoute | undefined =>
  pathsOf(link, linked)
    .map((path) => routeOfPath(path, linked))
    .find(Boolean);

/** True for a link to one of our sites as a whole, which names no page. */
export const isSiteLink = (link: string, linked: LinkedScreens): boolean =>
  pathsOf(link, linked).some((path) => parsePath(path).segments.length === 0);
