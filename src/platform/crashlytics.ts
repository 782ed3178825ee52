import { noteEvent } from './sentEvents';
import { standIn } from './standIn';

export interface Crashlytics {
  setUserId(userId: string): Promise<void>;
  setAttributes(attributes: Record<string, string>): Promise<void>;
  recordError(error: Error): Promise<void>;
}

export const crashlytics: Crashlytics = standIn<Crashlytics>('Crashlytics', {
  async setUserId(userId) {
    noteEvent('Crashlytics', 'user', { userId });
  },
  async setAttributes(attributes) {
    noteEvent('Crashlytics', 'attributes', attributes);
  },
  async recordError({ name, message }) {
    noteEvent('Crashlytics', 'error', { name, message });
  },
});
