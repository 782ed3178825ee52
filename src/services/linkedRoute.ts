import { WEB_APP_PATH } from '@/settings/links';
import { decodeAddress } from '@/utils/text';

export interface LinkedScreens {
  /** What the links begin with. */
  prefixes: readonly string[];
  /** The path of each screen. ":name" stands for a parameter, "?" for an optional one. */
  config: { screens: Readonly<Record<string, string>> };
}

interface LinkedRoute {
  name: string;
  params: Record<string, string>;
}

/** The web app's links may name its page first. */
function partsOf(path: string): string[] {
  const inApp = path.startsWith(WEB_APP_PATH) ? path.slice(WEB_APP_PATH.length) : path;
  return inApp.split('/').filter(Boolean);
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
  const [page = ''] = path.split('?');
  for (const [name, pattern] of Object.entries(config.screens)) {
    const params = readParams(partsOf(page), partsOf(pattern));
    if (params) return { name, params };
  }
  return undefined;
}

/**
 * The screen that a link names. It gets the parameters of its path and no others: anybody can write a
 * link, and screens trust their parameters.
 */
export function routeOfLink(link: string, linked: LinkedScreens): LinkedRoute | undefined {
  for (const prefix of linked.prefixes) {
    const route = link.startsWith(prefix) && routeOfPath(link.slice(prefix.length), linked);
    if (route) return route;
  }
  return undefined;
}
