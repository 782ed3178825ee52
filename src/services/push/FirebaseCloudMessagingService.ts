import { UserService } from '@/api/UserService';
import type { Session } from '@/http/session';
import { deviceInfo } from '@/platform/deviceInfo';
import { platformName } from '@/platform/platformName';
import { airship } from '@/platform/sdk/airship';
import { cloudMessaging, isPushAllowed, type PushMessage } from '@/platform/sdk/cloudMessaging';
import { realtimeDatabase } from '@/platform/sdk/realtimeDatabase';
import { smsRetriever } from '@/platform/sdk/smsRetriever';
import { storage } from '@/platform/storage';
import { STAFF_EMAIL_MARKERS } from '@/settings/company';
import { handlePushNotification, type InAppNotification } from '@/store/pushNotifications';
import { setFcmToken } from '@/store/session';
import { store } from '@/store/store';
import { logError } from '@/utils/logError';
import { AirshipService } from './AirshipService';
import { handlePushNote } from './handlePushNote';
import { isForLastUser, replaceOldToken } from './leavePushServices';
import { NotificationManagerService } from './NotificationManagerService';
import { isInApp, normalizeNotificationPayload } from './normalizeNotificationPayload';

/** The last push token that the server accepted. */
const TOKEN_KEY = 'fcm_token';

/** Lets a new user see the app before the system permission prompt. */
const PERMISSION_PROMPT_DELAY_MS = 3000;

const currentUser = (): Session | null => store.getState().session.session;

/** For staff users, publishes the hash that an SMS needs for this build to auto-read it. */
async function publishSmsHash({ userId, email, name, phone }: Session): Promise<void> {
  const isStaff = STAFF_EMAIL_MARKERS.some((marker) => email?.includes(marker));
  if (platformName !== 'android' || !userId || !isStaff) return;
  const [hashCode] = await smsRetriever.hashes();
  if (!hashCode) return;
  await realtimeDatabase.update(`smsAutoVerifyHashCode/${userId}`, {
    email,
    hashCode,
    name: name ?? '',
    phone: phone ?? '',
  });
}

/** Registers the push token with the server, once per token. */
async function registerToken(fcmToken: string, { userId, name, phone }: Session): Promise<void> {
  if ((await storage.getItem(TOKEN_KEY)) === fcmToken) return;
  const { success, result } = (await UserService.saveFcmToken({ fcmToken })).data;
  // Storing the token after a sign-out would stop it being registered for the next user.
  if (!success || currentUser()?.userId !== userId) return;
  // Store it first: otherwise a failed database write would resend the token on every launch.
  await storage.setItem(TOKEN_KEY, fcmToken);
  if (!result?.userId) return;
  await realtimeDatabase.update(`fcmTokens/${result.userId}`, {
    os: platformName,
    name,
    email: result.email,
    model: deviceInfo.model,
    phone,
    fcmToken,
    osVersion: deviceInfo.osVersion,
    appVersion: deviceInfo.appVersion,
  });
}

let removeListener: (() => void) | undefined;

export const FirebaseCloudMessagingService = {
  handlePushNote,

  /** Listens for foreground pushes, if the user has granted permission. */
  async subscribe(): Promise<void> {
    const isAllowed = await cloudMessaging.permission().then(isPushAllowed, () => false);
    if (!isAllowed) return;
    FirebaseCloudMessagingService.unsubscribe();
    const unsubscribe = cloudMessaging.onMessage(async (message) => {
      if (await isForLastUser()) return;
      if (isInApp(message)) {
        FirebaseCloudMessagingService.handleNotification({ notification: message });
      } else handlePushNote({ message });
    });
    // The listener gets Airship's pushes, too. Each would be shown twice.
    airship.setForegroundPresentation([]).catch(() => {});
    removeListener = () => {
      unsubscribe();
      airship.setForegroundPresentation(['alert']).catch(() => {});
    };
  },

  unsubscribe(): void {
    removeListener?.();
    removeListener = undefined;
  },

  /** Requests permission if needed, then registers the device with the server. */
  checkPermission(): void {
    setTimeout(async () => {
      try {
        const { requestNotificationPermission, waitForPermission } = await import(
          './requestNotificationPermission'
        );
        if (!currentUser()) return;
        if (!(await requestNotificationPermission()) && !(await waitForPermission())) return;
        // At the start of the app there may have been no permission yet.
        if (platformName === 'android') void FirebaseCloudMessagingService.subscribe();
        await FirebaseCloudMessagingService.getToken();
      } catch (error) {
        logError('Push permission (Error):', error);
      }
    }, PERMISSION_PROMPT_DELAY_MS);
  },

  async getToken(): Promise<string> {
    AirshipService.enableNotifications();
    const user = currentUser();
    if (user) publishSmsHash(user).catch(() => {});
    const token = await replaceOldToken()
      .then(cloudMessaging.token)
      .catch(() => '');
    if (user && token) registerToken(token, user).catch(() => {});
    store.dispatch(setFcmToken(token));
    return token;
  },

  /** For a background push, resolves once it is persisted. */
  async handleNotification({
    notification,
    background = false,
  }: {
    notification: PushMessage | InAppNotification;
    background?: boolean;
  }): Promise<void> {
    try {
      const record = {
        ...normalizeNotificationPayload(notification),
        isBackground: background,
      };
      if (background) await store.dispatch(handlePushNotification(record));
      else NotificationManagerService.onNewNotification(record);
    } catch (error) {
      logError('Error handling notification:', error);
    }
  },
};
