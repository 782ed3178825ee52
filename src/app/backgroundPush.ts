import type { PushMessage } from '@/platform/cloudMessaging';

/** A push can start the app without a screen: then this runs alone, before the store is restored. */
export async function handleBackgroundPush(message: PushMessage): Promise<void> {
  console.log('Background Notification:', message);
}
