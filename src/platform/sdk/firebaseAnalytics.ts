import { simulatedId } from '../simulator/deviceControls';
import { recordEvent } from '../simulator/sentEvents';
import { standIn } from '../simulator/standIn';
import { realSdks } from './realSdks';

export interface FirebaseAnalytics {
  logEvent(name: string, values: Record<string, unknown>): Promise<void>;
  logScreenView(screen: { screen_name: string; screen_class: string }): Promise<void>;
  installationId(): Promise<string>;
}

const installationId = simulatedId('installation');

export const firebaseAnalytics: FirebaseAnalytics = standIn<FirebaseAnalytics>(
  'Firebase Analytics',
  realSdks.firebaseAnalytics,
  {
    async logEvent(name, values) {
      recordEvent('Firebase Analytics', name, values);
    },
    async logScreenView(screen) {
      recordEvent('Firebase Analytics', 'screen_view', screen);
    },
    installationId: async () => installationId(),
  },
);
