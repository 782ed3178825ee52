import type { AssetRecord } from '@/api/bondRecords';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { AnalyticsService } from '@/services/AnalyticsService';

export type EventKey = keyof typeof ANALYTICS_EVENTS;

/** Logs an event whose name begins with the bond's code. */
export function logBondEvent(event: EventKey, bondDetails: AssetRecord, data?: object): void {
  AnalyticsService.logEvent({
    eventName: `${bondDetails.product}_${ANALYTICS_EVENTS[event].eventName}`,
    eventData: { bondDetails, ...data },
  });
}
