import type { LinkingOptions } from '@react-navigation/native';
import type { LinkingConfig } from '@/services/DeeplinkService';
import { type LinkedRoute, type LinkedScreens, routeOfPath } from '@/services/linkedRoute';
import type { RouteParams } from '@/services/routes';
import { WEB_APP_PATH } from '@/settings/links';

type Addresses = Required<
  Pick<LinkingOptions<RouteParams>, 'getStateFromPath' | 'getPathFromState'>
>;

interface ShownRoute {
  name: string;
  params?: object;
}

/** Only what the path of a screen names stands in its address: the user's data is no one else's. */
function pathOf({ name, params = {} }: ShownRoute, screens: LinkedScreens): string | undefined {
  const values = params as LinkedRoute['params'];
  const parts = screens[name]?.replace(WEB_APP_PATH, '').split('/');
  const filled = parts?.map((part) => {
    const [, key, optional] = /^:(\w+)(\?)?$/.exec(part) ?? [];
    if (!key) return part;
    const value = values?.[key];
    return value ? encodeURIComponent(value) : optional && '';
  });
  return filled?.every((part) => part !== undefined)
    ? `/${filled.filter(Boolean).join('/')}`
    : undefined;
}

const currentAddress = (): string => {
  const { pathname = '/', search = '', hash = '' } = globalThis.location ?? {};
  return pathname + search + hash;
};

/** How the navigator reads the address that the app is opened at, and writes the browser's. */
export function addressesOf({ config }: LinkingConfig): Addresses {
  const { initialRouteName, screens } = config;
  return {
    getStateFromPath(path) {
      const route = routeOfPath(path, screens);
      if (!route) return undefined;
      const isFirst = route.name === initialRouteName;
      return { routes: isFirst ? [route] : [{ name: initialRouteName }, route] };
    },

    /** A screen without an address of its own has that of the one below it. */
    getPathFromState({ routes }) {
      const start = pathOf({ name: initialRouteName }, screens);
      for (const route of routes.toReversed()) {
        const path = pathOf(route, screens);
        if (path) return path === start ? '/' : path;
      }
      return currentAddress();
    },
  };
}
