import { recordEvent } from '../simulator/sentEvents';
import { standIn } from '../simulator/standIn';

export interface Crashlytics {
  setUserId(userId: string): Promise<void>;
  setAttributes(attributes: Record<string, string>): Promise<void>;
  recordError(error: Error): Promise<void>;
}

export const crashlytics: Crashlytics = standIn<Crashlytics>('Crashlytics', {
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
