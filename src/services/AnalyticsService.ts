import { APP_VERSION } from '@/constants/appVersion';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { platformName } from '@/platform/platformName';
import { branch } from '@/platform/sdk/branch';
import { firebaseAnalytics } from '@/platform/sdk/firebaseAnalytics';
import { store } from '@/store/store';
import { logError } from '@/utils/logError';
import { text } from '@/utils/schema';
import { AppsFlyerService } from './AppsFlyerService';

export interface AnalyticsEvent {
  eventName?: string;
  eventData?: Record<string, unknown>;
}

/** Firebase rejects longer event names. */
const FIREBASE_MAX_NAME_LENGTH = 39;

/** Branch accepts only strings. A value that can't be serialized is omitted. */
function convertToString(value: unknown): string | undefined {
  try {
    if (value instanceof Date) return value.toLocaleString();
    return typeof value === 'object' ? JSON.stringify(value) : String(value);
  } catch (error) {
    logError('Analytics value (Error):', error);
    return undefined;
  }
}

/** Sends events to AppsFlyer, Firebase and Branch. */
export const AnalyticsService = {
  init: () => AppsFlyerService.init(),

  unsubscribe: () => AppsFlyerService.removeListeners(),

  /** Never throws. User details are read from the store at call time. */
  logEvent({ eventName, eventData = {} }: AnalyticsEvent): void {
    // The name may come from remote config that no schema validates.
    const name = text(eventName)?.trim().replace(' ', '_');
    if (!name) return;
    const { email = '', phone = '', userId = '' } = store.getState().session.session ?? {};
    const user = { server: ZEF_ENDPOINT, appVersion: APP_VERSION, email, phone, userId };
    const values = { ...eventData, ...user, platform: platformName };
    try {
      AppsFlyerService.logEvent({ eventName: name, eventData: values });
      firebaseAnalytics.logEvent(name.slice(0, FIREBASE_MAX_NAME_LENGTH), values).catch(() => {});
      const stringEntries = Object.entries(eventData).map(([key, value]) => [
        key,
        convertToString(value),
      ]);
      const customData = { ...user, ...Object.fromEntries(stringEntries) };
      branch.logEvent({ name, alias: name, customData }).catch(() => {});
    } catch (error) {
      logError('Analytics event (Error):', error);
    }
  },

  logScreenView: ({ screenName }: { screenName: string }): Promise<void> =>
    firebaseAnalytics.logScreenView({ screen_name: screenName, screen_class: screenName }),

  getFirebaseInstallationId: (): Promise<string> => firebaseAnalytics.installationId(),
};
