import { useEffect, useEffectEvent } from 'react';
import { getInitialUrl } from '@/platform/links';
import { whenLayersStandStill } from '@/platform/movingLayers';
import { NavigationService } from '@/platform/navigation';
import { branch } from '@/platform/sdk/branch';
import { showToast } from '@/platform/toast';
import { DeeplinkService, hasPage } from '@/services/DeeplinkService';
import { type LinkedScreens, routeOfLink } from '@/services/linkedRoute';
import { useAppSelector } from '@/store/store';

const { PRE_LOGIN_LINKING_CONFIG, POST_LOGIN_LINKING_CONFIG } = DeeplinkService;

/** The server or a link may refer to a screen that this app version doesn't have. */
export const showMissingScreenToast = (): void =>
  showToast('error', 'This page is not available in your version of the app yet.');

function navigateToLink(link: string, linking: LinkedScreens): void {
  const route = routeOfLink(link, linking);
  if (route) NavigationService.navigate(route.name, route.params);
}

/** The navigator remounts after a caught error, but the launch link must open only once. */
let isStartLinkPending = false;

export function expectStartLink(): void {
  isStartLinkPending = true;
  void branch.start();
}

async function openStartLink(isLoggedIn: boolean): Promise<void> {
  // When signed in, the subscription also reports this link.
  const shouldOpen = isStartLinkPending && !isLoggedIn;
  isStartLinkPending = false;
  const link = shouldOpen && (await getInitialUrl());
  if (link) navigateToLink(link, PRE_LOGIN_LINKING_CONFIG);
}

/** Handles incoming links once the navigator is ready. */
export function useLinks(isReady: boolean): void {
  const isLoggedIn = useAppSelector(({ session }) => Boolean(session.session?.token));
  const linking = isLoggedIn ? POST_LOGIN_LINKING_CONFIG : PRE_LOGIN_LINKING_CONFIG;

  useEffect(() => {
    if (!isReady) return;
    return linking.subscribe(async (link) => {
      await whenLayersStandStill();
      navigateToLink(link, linking);
      // A link to the site's root, or to the sign-in of a user who is signed in, just opens the app.
      if (!hasPage(link)) showMissingScreenToast();
    });
  }, [isReady, linking]);

  const openAtStart = useEffectEvent(() => openStartLink(isLoggedIn));
  useEffect(() => {
    if (isReady) openAtStart().catch(() => {});
  }, [isReady]);
}
