import { recordEvent } from '../simulator/sentEvents';
import { standIn } from '../simulator/standIn';
import { realSdks } from './realSdks';

export interface Crashlytics {
  /** An empty id stands for nobody. */
  setUserId(userId: string): Promise<void>;
  recordError(error: Error): Promise<void>;
}

export const crashlytics: Crashlytics = standIn<Crashlytics>('Crashlytics', realSdks.crashlytics, {
  async setUserId(userId) {
    recordEvent('Crashlytics', 'user', { userId });
  },
  async recordError({ name, message }) {
    recordEvent('Crashlytics', 'error', { name, message });
  },
});
