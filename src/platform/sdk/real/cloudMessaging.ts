import {
  AuthorizationStatus,
  deleteToken,
  getInitialNotification,
  getMessaging,
  getToken,
  hasPermission,
  onMessage,
  onNotificationOpenedApp,
  type RemoteMessage,
  requestPermission,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';
// biome-ignore lint/correctness/useReactNativePlatformComponents: iOS doesn't get to it
import { PermissionsAndroid } from 'react-native';
import { platformName } from '../../platformName';
import type { CloudMessaging, PushMessage, PushPermission } from '../cloudMessaging';
import { createPendingEmitter } from './createPendingEmitter';

const PERMISSIONS: Record<number, PushPermission> = {
  [AuthorizationStatus.NOT_DETERMINED]: 'undetermined',
  [AuthorizationStatus.AUTHORIZED]: 'authorized',
  [AuthorizationStatus.PROVISIONAL]: 'provisional',
};

const toPermission = (status: number): PushPermission => PERMISSIONS[status] ?? 'denied';

/** Servers send only strings as `data`. */
const toPushMessage = (message: RemoteMessage) => message as PushMessage;

const received = createPendingEmitter<PushMessage>();
const openedIds = new Set<string>();

/** The SDK also keeps each opened push as the one that has started the app, and reports it again. */
function isNewlyOpened({ messageId }: RemoteMessage): boolean {
  if (!messageId) return true;
  if (openedIds.has(messageId)) return false;
  openedIds.add(messageId);
  return true;
}

export const cloudMessaging: CloudMessaging = {
  permission: async () => toPermission(await hasPermission(getMessaging())),
  async requestPermission() {
    if (platformName === 'ios') return toPermission(await requestPermission(getMessaging()));
    // The SDK doesn't ask on Android.
    const answer = await PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS');
    return answer === 'granted' ? 'authorized' : 'denied';
  },
  token: async () => getToken(getMessaging()),
  async renewToken() {
    await deleteToken(getMessaging());
    await getToken(getMessaging()); // on Android, this also tells Airship, which shares the token
  },
  onMessage: received.subscribe,
  onBackgroundMessage(handler) {
    setBackgroundMessageHandler(getMessaging(), (message) => handler(toPushMessage(message)));
    // From now on the package drops a push that comes before the app listens.
    onMessage(getMessaging(), (message) => received.emit(toPushMessage(message)));
    return () => {}; // the SDK keeps one handler for good
  },
  onNotificationOpened: (listener) =>
    onNotificationOpenedApp(getMessaging(), (message) => {
      if (isNewlyOpened(message)) listener(toPushMessage(message));
    }),
  async initialNotification() {
    const message = await getInitialNotification(getMessaging());
    return message && isNewlyOpened(message) ? toPushMessage(message) : null;
  },
};
