/*
 * Runs in two stages: a session without an e-mail address gets nothing at all, and one without a
 * user ID stops after the push permission check, so no service receives an empty identity.
 */
import type { Session } from '@/http/session';
import { BranchService } from '@/services/BranchService';
import { CrashReportingService } from '@/services/CrashReportingService';
import { AirshipService } from '@/services/push/AirshipService';
import { FirebaseCloudMessagingService } from '@/services/push/FirebaseCloudMessagingService';

/** Identifies the user to third-party services and requests push permission. */
export function registerIdentity({ userId, email }: Session): void {
  if (!email) return;
  FirebaseCloudMessagingService.checkPermission();
  if (!userId) return;
  BranchService.setIdentity(userId);
  AirshipService.setIdentity(userId);
  CrashReportingService.setUser({ userId });
}
