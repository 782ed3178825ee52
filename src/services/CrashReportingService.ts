import type { Session } from '@/http/session';
import { onSignOut } from '@/http/signOutWatch';
import { crashlytics } from '@/platform/sdk/crashlytics';
import { withoutPersonalData } from '@/utils/withoutPersonalData';

/** Google asks for an id that identifies the user to us alone, so no name or address goes with it. */
const setUserId = (userId: string) => crashlytics.setUserId(userId).catch(() => {});

onSignOut(() => setUserId(''));

export const CrashReportingService = {
  setUser({ userId }: Session): void {
    void setUserId(userId ?? '');
  },

  /** Anything may have been thrown. Its message can be a server's, and then name the user. */
  reportError(error: unknown, _info?: unknown): void {
    const { name, message, stack } = error instanceof Error ? error : new Error(String(error));
    const report = Object.assign(new Error(withoutPersonalData(message)), { name, stack });
    crashlytics.recordError(report).catch(() => {});
  },
};
