import type { Session } from '@/http/session';
import { onSignOut } from '@/http/signOutWatch';
import { crashlytics } from '@/platform/sdk/crashlytics';

/** Google asks for an id that identifies the user to us alone, so no name or address goes with it. */
const setUserId = (userId: string) => crashlytics.setUserId(userId).catch(() => {});

onSignOut(() => setUserId(''));

export const CrashReportingService = {
  setUser({ userId }: Session): void {
    void setUserId(userId ?? '');
  },

  reportError(error: Error, _info?: unknown): void {
    crashlytics.recordError(error).catch(() => {});
  },
};
