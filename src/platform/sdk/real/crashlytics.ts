import {
  getCrashlytics,
  recordError,
  setAttributes,
  setUserId,
} from '@react-native-firebase/crashlytics';
import type { Crashlytics } from '../crashlytics';

export const crashlytics: Crashlytics = {
  async setUserId(userId) {
    await setUserId(getCrashlytics(), userId);
  },
  async setAttributes(attributes) {
    await setAttributes(getCrashlytics(), attributes);
  },
  async recordError(error) {
    recordError(getCrashlytics(), error);
  },
};
