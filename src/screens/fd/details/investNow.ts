/*
 * Checks that an offer can be booked, logs the press and hands over to the partner; `reload` comes
 * last, and only if `openFdPartner` resolves to true.
 */
import type { FdProduct } from '@/api/FdService';
import { showNotBookable } from '@/components/fd/openPartner';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { analyticsUser } from '@/http/session';
import { AnalyticsService } from '@/services/AnalyticsService';
import { openFdPartner } from '@/services/openFdPartner';
import { store } from '@/store/store';

/** Opens the offer in the partner's app, then loads what the user has booked there. */
export async function investNow(offer: Partial<FdProduct>, reload: () => unknown): Promise<void> {
  const { appDeepLink, trueISIN = '', displayName = '' } = offer;
  // Without a link it ends here, before anything is logged or opened.
  if (!appDeepLink) return showNotBookable();
  const user = store.getState().session.session ?? {};
  AnalyticsService.logEvent({
    eventName: ANALYTICS_EVENTS.FD_BookFDNow_ButtonClick.eventName,
    eventData: { isin: trueISIN, product: displayName, ...analyticsUser(user) },
  });
  // The link is a bare query such as `fsiList=SMCBIN&source=DEEPLINK`, so the question mark is
  // added here.
  if (await openFdPartner(`?${appDeepLink}`)) reload();
}
