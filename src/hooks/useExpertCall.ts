import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { openUrl } from '@/platform/links';
import { AnalyticsService } from '@/services/AnalyticsService';
import { useAppSelector } from '@/store/store';

/** Opens the page on which a talk with an expert is booked, where remote configuration names one. */
export function useExpertCall(): () => void {
  const zoomLink = useAppSelector(({ appData }) => appData.appData?.appConf?.zoomLink);
  return () => {
    AnalyticsService.logEvent({ eventName: ANALYTICS_EVENTS.Home_TalkToExpert.eventName });
    if (zoomLink) openUrl(zoomLink).catch(() => {});
  };
}
