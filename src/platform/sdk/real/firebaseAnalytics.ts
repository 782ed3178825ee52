import { getAnalytics, getAppInstanceId, logEvent } from '@react-native-firebase/analytics';
import type { FirebaseAnalytics } from '../firebaseAnalytics';

const MAX_NAME_LENGTH = 40;
const MAX_VALUES = 25;
const MAX_TEXT_LENGTH = 100;

function toParameter(value: unknown): string | number {
  if (typeof value === 'number') return value;
  const text = typeof value === 'object' ? JSON.stringify(value) : String(value);
  return text.slice(0, MAX_TEXT_LENGTH);
}

/** The SDK drops what it doesn't take: nested records, long texts, and values beyond the 25th. */
function toParameters(values: Record<string, unknown>): Record<string, string | number> {
  const known = Object.entries(values).filter(([, value]) => value !== null && value !== undefined);
  const parameters = known.slice(0, MAX_VALUES).map(([key, value]) => [key, toParameter(value)]);
  return Object.fromEntries(parameters);
}

export const firebaseAnalytics: FirebaseAnalytics = {
  async logEvent(name, values) {
    const parameters = toParameters(values);
    const word = name.replace(/\W/g, '_').slice(0, MAX_NAME_LENGTH);
    try {
      logEvent(getAnalytics(), word, parameters);
    } catch {
      // It throws for a first digit, which the codes of products can have, and for its own names.
      logEvent(getAnalytics(), `e_${word}`.slice(0, MAX_NAME_LENGTH), parameters);
    }
  },
  async logScreenView(screen) {
    logEvent(getAnalytics(), 'screen_view', screen);
  },
  installationId: async () => (await getAppInstanceId(getAnalytics())) ?? '',
};
