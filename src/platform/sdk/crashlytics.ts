import { recordEvent } from '../simulator/sentEvents';
import { standIn } from '../simulator/standIn';
import { realSdks } from './realSdks';

export interface Crashlytics {
  setUserId(userId: string): Promise<void>;
  setAttributes(attributes: Record<string, string>): Promise<void>;
  recordError(error: Error): Promise<void>;
}

export const crashlytics: Crashlytics = standIn<Crashlytics>('Crashlytics', realSdks.crashlytics, {
  async setUserId(userId) {
    recordEvent('Crashlytics', 'user', { userId });
  },
  async setAttributes(attributes) {
    recordEvent('Crashlytics', 'attributes', attributes);
  },
  async recordError({ name, message }) {
    recordEvent('Crashlytics', 'error', { name, message });
  },
});
