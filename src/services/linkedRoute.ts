import { LINK_PREFIXES, WEB_APP_PATH } from '@/settings/links';

/** The path of each screen that a link can open. ":name" stands for a parameter, "?" for an optional one. */
export type LinkedScreens = Readonly<Record<string, string>>;

export interface LinkedRoute {
  name: string;
  params?: Record<string, string>;
}

/** The web app's links may name its page first. */
function partsOf(path: string): string[] {
  const inApp = path.startsWith(WEB_APP_PATH) ? path.slice(WEB_APP_PATH.length) : path;
  return inApp.split('/').filter(Boolean);
}

const decode = (part: string): string => {
  try {
    return decodeURIComponent(part);
  } catch {
    return part;
  }
};

function readParams(parts: string[], pattern: string[]): Record<string, string> | undefined {
  if (parts.length > pattern.length) return undefined;
  const params: Record<string, string> = {};
  for (const [index, wanted] of pattern.entries()) {
    const part = parts[index];
    const [, name, optional] = /^:(\w+)(\?)?$/.exec(wanted) ?? [];
    if (part === undefined && !optional) return undefined;
    if (!name && part !== wanted) return undefined;
    if (name && part !== undefined) params[name] = decode(part);
  }
  return params;
}

/**
 * The screen that a path names. It gets the parameters of its pattern and no others: anybody can write
 * a link, and screens trust their parameters.
 */
export function routeOfPath(path: string, screens: LinkedScreens): LinkedRoute | undefined {
  const [page = ''] = path.replace(/^\//, '').split('?');
  for (const [name, pattern] of Object.entries(screens)) {
    const params = readParams(partsOf(page), partsOf(pattern));
    if (params) return { name, params };
  }
  return undefined;
}

export function routeOfLink(link: string, screens: LinkedScreens): LinkedRoute | undefined {
  for (const prefix of LINK_PREFIXES) {
    const route = link.startsWith(prefix) && routeOfPath(link.slice(prefix.length), screens);
    if (route) return route;
  }
  return undefined;
}
