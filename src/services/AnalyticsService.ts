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

/** Firebase refuses longer names. */
const FIREBASE_NAME_LENGTH = 39;

/** Branch takes texts only. A value that has no text form is left out. */
function convertToString(value: unknown): string | undefined {
  try {
    if (value instanceof Date) return value.toLocaleString();
    return typeof value === 'object' ? JSON.stringify(value) : String(value);
  } catch (error) {
    logError('Analytics value (Error):', error);
    return undefined;
  }
}

/** Sends what happens in the app to all three analytics services. */
export const AnalyticsService = {
  init: () => AppsFlyerService.init(),

  unsubscribe: () => AppsFlyerService.removeListeners(),

  /** Never fails its caller. The user's details come from the store at the moment of the call. */
  logEvent({ eventName, eventData = {} }: AnalyticsEvent): void {
    // A name may come from a part of remote configuration that no schema covers.
    const name = text(eventName)?.trim().replace(' ', '_');
    if (!name) return;
    const { email = '', phone = '', userId = '' } = store.getState().session.session ?? {};
    const user = { server: ZEF_ENDPOINT, appVersion: APP_VERSION, email, phone, userId };
    const values = { ...eventData, ...user, platform: platformName };
    try {
      AppsFlyerService.logEvent({ eventName: name, eventData: values });
      firebaseAnalytics.logEvent(name.slice(0, FIREBASE_NAME_LENGTH), values).catch(() => {});
      const texts = Object.entries(eventData).map(([key, value]) => [key, convertToString(value)]);
      const customData = { ...user, ...Object.fromEntries(texts) };
      branch.logEvent({ name, alias: name, customData }).catch(() => {});
    } catch (error) {
      logError('Analytics event (Error):', error);
    }
  },

  logScreenView: ({ screenName }: { screenName: string }): Promise<void> =>
    firebaseAnalytics.logScreenView({ screen_name: screenName, screen_class: screenName }),

  getFirebaseInstallationId: (): Promise<string> => firebaseAnalytics.installationId(),
};
