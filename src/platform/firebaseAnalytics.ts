import { deviceId } from './deviceControls';
import { noteEvent } from './sentEvents';
import { standIn } from './standIn';

export interface FirebaseAnalytics {
  logEvent(name: string, values: Record<string, unknown>): Promise<void>;
  logScreenView(screen: { screen_name: string; screen_class: string }): Promise<void>;
  /** Names this installation of the app. */
  installationId(): Promise<string>;
}

const installationId = deviceId('installation');

export const firebaseAnalytics: FirebaseAnalytics = standIn<FirebaseAnalytics>(
  'Firebase Analytics',
  {
    async logEvent(name, values) {
      noteEvent('Firebase Analytics', name, values);
    },
    async logScreenView(screen) {
      noteEvent('Firebase Analytics', 'screen_view', screen);
    },
    installationId: async () => installationId(),
  },
);
