import type { Session } from '@/http/session';
import { BranchService } from '@/services/BranchService';
import { CrashReportingService } from '@/services/CrashReportingService';
import { AirshipService } from '@/services/push/AirshipService';
import { FirebaseCloudMessagingService } from '@/services/push/FirebaseCloudMessagingService';

/** Makes the user known to the outside services, and asks whether pushes may come. */
export function registerIdentity({ userId, name, email, phone }: Session): void {
  if (!email) return;
  FirebaseCloudMessagingService.checkPermission();
  if (!userId) return;
  BranchService.setIdentity(userId);
  AirshipService.setIdentity(userId);
  CrashReportingService.setUser({ userId, name, email, phone });
}
