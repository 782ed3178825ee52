import type { UnlistedEquityAsset } from '@/api/unlistedRecords';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { AnalyticsService } from '@/services/AnalyticsService';

interface Options {
  /** Appended to the event's name. */
  suffix?: string;
  /** Added to the asset's code and type, or put in their place. */
  data?: Record<string, unknown>;
}

export function logAssetEvent(
  event: keyof typeof ANALYTICS_EVENTS,
  { product = '', productType = '' }: UnlistedEquityAsset = {},
  { suffix = '', data }: Options = {},
): void {
  AnalyticsService.logEvent({
    eventName: ANALYTICS_EVENTS[event].eventName + suffix,
    eventData: { productCode: product, productType, ...data },
  });
}
