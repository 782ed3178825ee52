import type { Session } from '@/http/session';
import { crashlytics } from '@/platform/sdk/crashlytics';

type CrashUser = Pick<Session, 'userId' | 'name' | 'email' | 'phone'>;

export const CrashReportingService = {
  setUser(user: CrashUser): void {
    crashlytics.setUserId(user.userId ?? '').catch(() => {});
    const attributes = Object.entries(user).flatMap(([key, value]) =>
      value ? [[key, value]] : [],
    );
    crashlytics.setAttributes(Object.fromEntries(attributes)).catch(() => {});
  },

  reportError(error: Error, _info?: unknown): void {
    crashlytics.recordError(error).catch(() => {});
  },
};
