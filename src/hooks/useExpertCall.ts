import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { openUrl } from '@/platform/links';
import { AnalyticsService } from '@/services/AnalyticsService';
import { useRemoteConfig } from './useRemoteConfig';

/** Returns a callback that opens the expert booking page, if remote config has a link to it. */
export function useExpertCall(): () => void {
  const zoomLink = useRemoteConfig('appConf')?.zoomLink;
  return () => {
    AnalyticsService.logEvent({ eventName: ANALYTICS_EVENTS.Home_TalkToExpert.eventName });
    if (zoomLink) openUrl(zoomLink).catch(() => {});
  };
}
