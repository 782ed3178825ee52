import { AnalyticsService } from '@/services/AnalyticsService';

/** The analytics props of pressable components. */
export interface PressEvent {
  /** Nothing is logged when empty. */
  eventName?: string;
  eventData?: Record<string, unknown>;
}

export function logPress({ eventName, eventData = {} }: PressEvent): void {
  if (eventName) AnalyticsService.logEvent({ eventName, eventData });
}
