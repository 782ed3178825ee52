import { UserService } from '@/api/UserService';
import type { Session } from '@/http/session';
import { deviceInfo } from '@/platform/deviceInfo';
import { platformName } from '@/platform/platformName';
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
import { NotificationManagerService } from './NotificationManagerService';
import { isInAppKind, normalizeNotificationPayload } from './normalizeNotificationPayload';

/** The last push token that the server has taken. */
const TOKEN_KEY = 'fcm_token';

/** A new user first sees the app, then the system's question. */
const QUESTION_DELAY = 3000;

const currentUser = (): Session | null => store.getState().session.session;

/** Staff can look up what an SMS must hold for this build to read it. */
async function noteSmsHash({ userId, email, name, phone }: Session): Promise<void> {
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

/** Tells the server where the user is reached, once for each token. */
async function registerToken(fcmToken: string, { userId, name, phone }: Session): Promise<void> {
  if ((await storage.getItem(TOKEN_KEY)) === fcmToken) return;
  const { success, result } = (await UserService.saveFcmToken({ fcmToken })).data;
  // Kept after a sign-out, it would keep the next user's token from being sent.
  if (!success || currentUser()?.userId !== userId) return;
  // Before the database write, whose failure would have the token sent again at every start.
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

let endListening: (() => void) | undefined;

export const FirebaseCloudMessagingService = {
  handlePushNote,

  /** Hears of the pushes that come while the app is on screen, where the user lets it. */
  async subscribe(): Promise<void> {
    const isAllowed = await cloudMessaging.permission().then(isPushAllowed, () => false);
    if (!isAllowed) return;
    FirebaseCloudMessagingService.unsubscribe();
    endListening = cloudMessaging.onMessage((message) => {
      if (isInAppKind(message.data?.subType)) {
        FirebaseCloudMessagingService.handleNotification({ notification: message });
      } else handlePushNote({ message });
    });
  },

  unsubscribe(): void {
    endListening?.();
    endListening = undefined;
  },

  /** Asks the user for permission if need be, and makes the phone known to the server. */
  checkPermission(): void {
    setTimeout(async () => {
      try {
        const { requestNotificationPermission } = await import('./requestNotificationPermission');
        if (currentUser() && (await requestNotificationPermission())) {
          await FirebaseCloudMessagingService.getToken();
        }
      } catch (error) {
        logError('Push permission (Error):', error);
      }
    }, QUESTION_DELAY);
  },

  async getToken(): Promise<string> {
    AirshipService.enableNotifications();
    const user = currentUser();
    if (user) noteSmsHash(user).catch(() => {});
    const token = await cloudMessaging.token().catch(() => '');
    if (user && token) registerToken(token, user).catch(() => {});
    store.dispatch(setFcmToken(token));
    return token;
  },

  /** Settles once a background arrival is on the device. */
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
