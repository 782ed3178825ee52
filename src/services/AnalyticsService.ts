import { APP_VERSION } from '@/constants/appVersion';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { platformName } from '@/platform/platformName';
import { branch } from '@/platform/sdk/branch';
import { firebaseAnalytics } from '@/platform/sdk/firebaseAnalytics';
import { store } from '@/store/store';
import { logError } from '@/utils/logError';
import { text } from '@/utils/schema';
import { withoutPersonalData } from '@/utils/withoutPersonalData';
import { AppsFlyerService } from './AppsFlyerService';

export interface AnalyticsEvent {
  eventName?: string;
  eventData?: Record<string, unknown>;
}

/** Firebase rejects longer event names. */
const FIREBASE_MAX_NAME_LENGTH = 39;

/** The terms of all three services forbid personal data. A value that can't be serialized is omitted. */
function readEventData(eventData: Record<string, unknown>): Record<string, unknown> {
  const values = {};
  for (const [key, value] of Object.entries(eventData)) {
    const isOfBadge = key === 'name' && 'badge' in eventData;
    try {
      Object.assign(values, isOfBadge ? { name: value } : withoutPersonalData({ [key]: value }));
    } catch (error) {
      logError('Analytics value (Error):', error);
    }
  }
  return values;
}

/** Branch accepts only strings. */
const convertToString = (value: unknown): string =>
  typeof value === 'object' ? JSON.stringify(value) : String(value);

/** Sends events to AppsFlyer, Firebase and Branch. */
export const AnalyticsService = {
  init: () => AppsFlyerService.init(),

  unsubscribe: () => AppsFlyerService.removeListeners(),

  /** Never throws. The user's id is read from the store at call time. */
  logEvent({ eventName, eventData = {} }: AnalyticsEvent): void {
    // The name may come from remote config that no schema validates.
    const name = text(eventName)?.trim().replace(' ', '_');
    if (!name) return;
    const { userId = '' } = store.getState().session.session ?? {};
    const forBranch = { server: ZEF_ENDPOINT, appVersion: APP_VERSION, userId };
    const standard = { ...forBranch, platform: platformName };
    try {
      const data = readEventData(eventData);
      const values = { ...standard, ...data, ...standard }; // first: Firebase takes only 25 values
      AppsFlyerService.logEvent({ eventName: name, eventData: values });
      firebaseAnalytics.logEvent(name.slice(0, FIREBASE_MAX_NAME_LENGTH), values).catch(() => {});
      const texts = Object.entries(data).map(([key, value]) => [key, convertToString(value)]);
      const customData: Record<string, string> = { ...forBranch, ...Object.fromEntries(texts) };
      branch.logEvent({ name, alias: name, customData }).catch(() => {});
    } catch (error) {
      logError('Analytics event (Error):', error);
    }
  },

  logScreenView: ({ screenName }: { screenName: string }): Promise<void> =>
    firebaseAnalytics.logScreenView({ screen_name: screenName, screen_class: screenName }),

  getFirebaseInstallationId: (): Promise<string> => firebaseAnalytics.installationId(),
};
