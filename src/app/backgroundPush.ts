import type { PushMessage } from '@/platform/cloudMessaging';
import { platformName } from '@/platform/platformName';
import { FirebaseCloudMessagingService } from '@/services/FirebaseCloudMessagingService';
import { isInAppKind } from '@/services/normalizeNotificationPayload';

/** A push can start the app without a screen: then this runs alone, before the store is restored. */
export async function handleBackgroundPush(message: PushMessage): Promise<void> {
  console.log('Background Notification:', message);
  if (platformName !== 'android' || !isInAppKind(message.data?.subType)) return;
  await FirebaseCloudMessagingService.handleNotification({
    notification: message,
    background: true,
  });
}
