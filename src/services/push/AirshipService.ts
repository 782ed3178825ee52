import { platformName } from '@/platform/platformName';
import { type AirshipPush, airship } from '@/platform/sdk/airship';
import { AIRSHIP } from '@/settings/vendors';
import { handlePushNotification } from '@/store/pushNotifications';
import { store } from '@/store/store';
import { handlePushNote } from './handlePushNote';
import { NotificationManagerService } from './NotificationManagerService';
import { isInAppKind, normalizeNotificationPayload } from './normalizeNotificationPayload';

function onPush(push: AirshipPush): void {
  const { title, alert, extras } = push.pushPayload;
  if ((extras.type ?? 'pushNote') === 'pushNote') {
    if (!push.isForeground) return; // the system has shown it
    const message = {
      messageId: extras['gcm.message_id'],
      notification: { title, body: alert },
      data: { url: extras['^d'] || extras.url || '' },
    };
    handlePushNote({ message });
    return;
  }
  const record = normalizeNotificationPayload(push);
  if (!record.isBackground && isInAppKind(record.data.subType)) {
    NotificationManagerService.onNewNotification(record);
  } else void store.dispatch(handlePushNotification(record));
}

let subscriptions: (() => void)[] = [];

/** The second push provider, alongside FCM. It also identifies the user by id. */
export const AirshipService = {
  async init(): Promise<void> {
    try {
      await airship.takeOff({
        ...AIRSHIP,
        site: 'us',
        urlAllowList: ['*'],
        androidNotification: { icon: 'ic_notification', accentColor: '#00ff00' },
      });
      const id = await airship.fetchChannelId();
      if (id) airship.setChannelId(id);
    } catch {
      airship.setChannelId('');
    }
    if (platformName !== 'ios') return;
    airship.setForegroundPresentation(['alert', 'badge', 'sound']).catch(() => {});
    airship.setBadgeNumber(0).catch(() => {});
  },

  subscribe(): void {
    AirshipService.unsubscribe();
    subscriptions = [
      airship.onChannelCreated(({ channelId }) => airship.setChannelId(channelId)),
      airship.onPushReceived(onPush),
    ];
  },

  unsubscribe(): void {
    for (const unsubscribe of subscriptions) unsubscribe();
    subscriptions = [];
  },

  setIdentity: (userId: string) => void airship.identify(userId).catch(() => {}),
  resetIdentity: () => void airship.resetContact().catch(() => {}),
  getChannelId: airship.channelId,
  setChannelId: airship.setChannelId,
  enableNotifications: () => void airship.enableUserNotifications().catch(() => {}),
};
