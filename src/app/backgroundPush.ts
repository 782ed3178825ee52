import { platformName } from '@/platform/platformName';
import type { PushMessage } from '@/platform/sdk/cloudMessaging';
import { FirebaseCloudMessagingService } from '@/services/push/FirebaseCloudMessagingService';
import { isForLastUser } from '@/services/push/leavePushServices';
import { isInApp } from '@/services/push/normalizeNotificationPayload';

/** A push can start the app headless; this then runs with no UI, before the store is restored. */
export async function handleBackgroundPush(message: PushMessage): Promise<void> {
  console.log('Background Notification:', message.messageId);
  if (await isForLastUser()) return;
  if (platformName !== 'android' || !isInApp(message)) return;
  await FirebaseCloudMessagingService.handleNotification({
    notification: message,
    background: true,
  });
}
