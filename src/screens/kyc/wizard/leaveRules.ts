import type { NavigationAction } from '@react-navigation/native';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import type { AnalyticsEvent } from '@/services/AnalyticsService';

interface StackEntry {
  name: string;
  params?: object;
}

/** A sign-out resets the stack to the login screen. */
export function isSignOut({ type, payload = {} }: NavigationAction): boolean {
  if (type !== 'RESET' || !('routes' in payload) || !Array.isArray(payload.routes)) return false;
  return payload.routes.length === 1 && payload.routes[0].name === 'LoginScreen';
}

/** These may hold a token. */
const SECRET_PARAMS = ['session', 'uri'];

/** Names the screen that the user came from by way of the profile. */
export function backAttemptEvent(stack: readonly StackEntry[]): AnalyticsEvent {
  const { name = '', params = {} } = stack.at(-3) ?? {};
  return {
    eventName: ANALYTICS_EVENTS.Docvault_Back_From_.eventName + name,
    eventData: Object.fromEntries(
      Object.entries(params).filter(([key]) => !SECRET_PARAMS.includes(key)),
    ),
  };
}
