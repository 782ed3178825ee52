import { AnalyticsService } from '@/services/AnalyticsService';

/** What components that can be pressed take to tell analytics of it. */
export interface PressEvent {
  /** Empty, nothing is logged. */
  eventName?: string;
  eventData?: Record<string, unknown>;
}

export function logPress({ eventName, eventData = {} }: PressEvent): void {
  if (eventName) AnalyticsService.logEvent({ eventName, eventData });
}
