import type { LinkingOptions } from '@react-navigation/native';
import { useEffect } from 'react';
import { NavigationService } from '@/platform/navigation';
import { showToast } from '@/platform/toast';
import { DeeplinkService, type LinkingConfig } from '@/services/DeeplinkService';
import { routeOfLink } from '@/services/linkedRoute';
import type { RouteParams } from '@/services/routes';
import { useAppSelector } from '@/store/store';
import { addressesOf } from './addresses';

/** Servers and links name screens, and may know some that this version of the app doesn't. */
export const tellOfMissingScreen = (): void =>
  showToast('error', 'This page is not available in your version of the app yet.');

const linkingOf = (links: LinkingConfig) => ({
  links,
  options: {
    ...addressesOf(links),
    prefixes: [...links.prefixes],
    subscribe: () => {}, // the hook does it, in browsers too
  },
});
const SIGNED_OUT = linkingOf(DeeplinkService.PRE_LOGIN_LINKING_CONFIG);
const SIGNED_IN = linkingOf(DeeplinkService.POST_LOGIN_LINKING_CONFIG);

/**
 * Follows the links that open the app, once the navigator is ready for them. Gives back how the
 * navigator deals with the one that started the app, and with the browser's address.
 */
export function useLinks(isReady: boolean): LinkingOptions<RouteParams> {
  const isLoggedIn = useAppSelector(({ session }) => Boolean(session.session?.token));
  const { links, options } = isLoggedIn ? SIGNED_IN : SIGNED_OUT;

  useEffect(() => {
    if (!isReady) return;
    return links.subscribe((link) => {
      const route = routeOfLink(link, links.config.screens);
      if (route) NavigationService.navigate(route.name, route.params);
      else tellOfMissingScreen();
    });
  }, [isReady, links]);

  return options;
}
