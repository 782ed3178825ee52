import { getCrashlytics, recordError, setUserId } from '@react-native-firebase/crashlytics';
import type { Crashlytics } from '../crashlytics';

export const crashlytics: Crashlytics = {
  async setUserId(userId) {
    await setUserId(getCrashlytics(), userId);
  },
  async recordError(error: unknown) {
    // The SDK silently drops whatever was thrown without a stack.
    const hasStack = error instanceof Error && error.stack;
    recordError(getCrashlytics(), hasStack ? error : new Error(String(error)));
  },
};
