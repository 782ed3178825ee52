import { analyticsUser } from '@/http/session';
import { AnalyticsService } from '@/services/AnalyticsService';
import { store } from '@/store/store';

export function logReferralEvent(eventName: string, values: Record<string, string>): void {
  const { session } = store.getState().session;
  AnalyticsService.logEvent({
    eventName,
    eventData: { ...values, ...analyticsUser(session ?? {}) },
  });
}
