import { useEffect, useEffectEvent } from 'react';
import { startLink } from '@/platform/links';
import { NavigationService } from '@/platform/navigation';
import { branch } from '@/platform/sdk/branch';
import { showToast } from '@/platform/toast';
import { DeeplinkService } from '@/services/DeeplinkService';
import { isSiteLink, type LinkedScreens, routeOfLink } from '@/services/linkedRoute';
import { useAppSelector } from '@/store/store';

const { PRE_LOGIN_LINKING_CONFIG, POST_LOGIN_LINKING_CONFIG } = DeeplinkService;

/** Servers and links name screens, and may know some that this version of the app doesn't. */
export const showMissingScreenToast = (): void =>
  showToast('error', 'This page is not available in your version of the app yet.');

/** False for a link that names an unknown screen. One to the web site as a whole just opens the app. */
function openLinked(link: string, linked: LinkedScreens): boolean {
  const route = routeOfLink(link, linked);
  if (route) NavigationService.navigate(route.name, route.params);
  return route !== undefined || isSiteLink(link, linked);
}

/** The navigator is mounted anew after a caught failure; the start link counts once for each start. */
let isStartLinkDue = false;

export function expectStartLink(): void {
  isStartLinkDue = true;
  void branch.start();
}

async function openStartLink(isLoggedIn: boolean): Promise<void> {
  // Signed in, the subscription reports this link, too.
  const isDue = isStartLinkDue && !isLoggedIn;
  isStartLinkDue = false;
  const link = isDue && (await startLink());
  if (link) openLinked(link, PRE_LOGIN_LINKING_CONFIG);
}

/** Follows the links that open the app, once the navigator is ready for them. */
export function useLinks(isReady: boolean): void {
  const isLoggedIn = useAppSelector(({ session }) => Boolean(session.session?.token));
  const linked = isLoggedIn ? POST_LOGIN_LINKING_CONFIG : PRE_LOGIN_LINKING_CONFIG;

  useEffect(() => {
    if (!isReady) return;
    return linked.subscribe((link) => openLinked(link, linked) || showMissingScreenToast());
  }, [isReady, linked]);

  const openAtStart = useEffectEvent(() => openStartLink(isLoggedIn));
  useEffect(() => {
    if (isReady) openAtStart().catch(() => {});
  }, [isReady]);
}
