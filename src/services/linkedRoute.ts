import { WEB_APP_PATH } from '@/settings/links';
import { safeDecodeURIComponent } from '@/utils/text';
import type { RouteName } from './routeParams';

export interface LinkedScreens {
  prefixes: readonly string[];
  config: {
    /** The path of each screen. ":name" is a parameter, ":name?" an optional one. */
    screens: Partial<Record<RouteName, string>>;
    /** The query parameters that a screen takes. All others are dropped. */
    queryKeys?: Partial<Record<RouteName, readonly string[]>>;
  };
}

interface LinkedRoute {
  name: string;
  params: Record<string, string>;
}

/** Web app links start with `WEB_APP_PATH`, whose "#" must not be parsed as a fragment. */
const stripWebAppPath = (path: string) =>
  path.startsWith(WEB_APP_PATH) ? path.slice(WEB_APP_PATH.length) : path;

const segmentsOf = (path: string) => path.split('/').filter(Boolean);

function parsePath(path: string): { segments: string[]; query: URLSearchParams } {
  const [, page = '', query = ''] = /^([^?#]*)\??([^#]*)/.exec(stripWebAppPath(path)) ?? [];
  return { segments: segmentsOf(page), query: new URLSearchParams(query) };
}

function readParams(pathSegments: string[], pattern: string[]): Record<string, string> | undefined {
  if (pathSegments.length > pattern.length) return undefined;
  const params: Record<string, string> = {};
  for (const [index, expected] of pattern.entries()) {
    const segment = pathSegments[index];
    const [, name, optional] = /^:(\w+)(\?)?$/.exec(expected) ?? [];
    if (segment === undefined && !optional) return undefined;
    if (!name && segment !== expected) return undefined;
    if (name && segment !== undefined) params[name] = safeDecodeURIComponent(segment);
  }
  return params;
}

function routeOfPath(path: string, { config }: LinkedScreens): LinkedRoute | undefined {
  const { segments, query } = parsePath(path);
  const queryKeys: Partial<Record<string, readonly string[]>> = config.queryKeys ?? {};
  for (const [name, pattern] of Object.entries(config.screens)) {
    const params = readParams(segments, segmentsOf(stripWebAppPath(pattern)));
    if (!params) continue;
    for (const key of queryKeys[name] ?? []) {
      const value = query.get(key);
      if (value) params[key] = value;
    }
    return { name, params };
  }
  return undefined;
}

/** The rest of the link after each prefix that matches. */
const pathsOf = (link: string, { prefixes }: LinkedScreens): string[] =>
  prefixes.filter((prefix) => link.startsWith(prefix)).map((prefix) => link.slice(prefix.length));

/**
 * Resolves a link to a route. Only the listed parameters are passed on: anyone can craft a link,
 * and screens trust their parameters.
 */
export const routeOfLink = (link: string, linking: LinkedScreens): LinkedRoute | undefined =>
  pathsOf(link, linking)
    .map((path) => routeOfPath(path, linking))
    .find(Boolean);

/** True for a link to the root of one of our sites. */
export const isSiteLink = (link: string, linking: LinkedScreens): boolean =>
  pathsOf(link, linking).some((path) => parsePath(path).segments.length === 0);
