import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { AnalyticsService } from '@/services/AnalyticsService';

type IpoEvent =
  'ipo_series_option' | 'bid_series_selected' | 'bid_offline' | 'details_entered' | 'bid_confirmed';

/** The event's name begins with the code, and with `option` if there is one. */
export function logIpoEvent(assetCode: string, event: IpoEvent, option?: string): void {
  const prefix = option === undefined ? assetCode : `${assetCode}_${option.toLowerCase()}`;
  const eventName = `${prefix}_${ANALYTICS_EVENTS[event].eventName}`;
  AnalyticsService.logEvent({ eventName, eventData: { assetCode } });
}
