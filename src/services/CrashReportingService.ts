import { crashlytics } from '@/platform/crashlytics';

interface CrashUser {
  userId?: string;
  name?: string;
  email?: string;
  phone?: string;
}

export const CrashReportingService = {
  setUser({ userId = '', ...more }: CrashUser): void {
    crashlytics.setUserId(userId).catch(() => {});
    crashlytics.setAttributes({ userId, ...more }).catch(() => {});
  },

  reportError(error: Error, _info?: unknown): void {
    crashlytics.recordError(error).catch(() => {});
  },
};
