import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import type { TabName } from '@/constants/tabNames';
import { analyticsUser } from '@/http/session';
import { AnalyticsService } from '@/services/AnalyticsService';
import { store } from '@/store/store';

const EVENTS = new Map<TabName, { eventName: string }>([
  ['fd', ANALYTICS_EVENTS.FD_Tab_Click],
  ['bonds', ANALYTICS_EVENTS.Bonds_Tab_Click],
]);

/** Logs opening the FD or bonds tab from the home page, with the user's details. */
export function logTabClick(segment: TabName): void {
  const event = EVENTS.get(segment);
  if (!event) return;
  const user = store.getState().session.session ?? {};
  AnalyticsService.logEvent({ eventName: event.eventName, eventData: analyticsUser(user) });
}
