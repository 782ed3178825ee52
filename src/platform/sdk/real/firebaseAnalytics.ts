import { getAnalytics, getAppInstanceId, logEvent } from '@react-native-firebase/analytics';
import type { FirebaseAnalytics } from '../firebaseAnalytics';

export const firebaseAnalytics: FirebaseAnalytics = {
  async logEvent(name, values) {
    // The SDK refuses names with other characters, which the codes of products can have.
    logEvent(getAnalytics(), name.replace(/\W/g, '_'), values);
  },
  async logScreenView(screen) {
    logEvent(getAnalytics(), 'screen_view', screen);
  },
  installationId: async () => (await getAppInstanceId(getAnalytics())) ?? '',
};
