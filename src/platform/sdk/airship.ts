import { createEmitter } from '@/utils/createEmitter';
import { addDeviceControls, simulatedSetting } from '../simulator/deviceControls';
import { recordEvent } from '../simulator/sentEvents';
import { standIn } from '../simulator/standIn';
import { realSdks } from './realSdks';

export interface AirshipPush {
  isForeground: boolean;
  pushPayload: { title?: string; alert?: string; extras: Record<string, string> };
}

export interface AirshipSdk {
  takeOff(options: {
    appKey: string;
    appSecret: string;
    site: 'us' | 'eu';
    urlAllowList: readonly string[];
    androidNotification: { icon: string; accentColor: string };
  }): Promise<void>;
  fetchChannelId(): Promise<string>;
  identify(userId: string): Promise<void>;
  resetContact(): Promise<void>;
  enableUserNotifications(): Promise<void>;
  /** Removes all of the app's notifications from the lock screen, also those of Cloud Messaging. */
  clearNotifications(): Promise<void>;
  /**
   * How the system presents a push while the app is in the foreground. Android shows it as usual unless
   * the list is empty.
   */
  setForegroundPresentation(options: readonly ('alert' | 'badge' | 'sound')[]): Promise<void>;
  setBadgeNumber(count: number): Promise<void>;
  onChannelCreated(listener: (event: { channelId: string }) => void): () => void;
  /** On Android, the listeners of Cloud Messaging receive these pushes instead. */
  onPushReceived(listener: (push: AirshipPush) => void): () => void;
  onDeepLink(listener: (event: { deepLink?: string }) => void): () => void;
}

export interface Airship extends AirshipSdk {
  /** The id last passed to `setChannelId`; empty before that. */
  channelId(): string;
  setChannelId(id: string): void;
}

/** The argument of `device.deliverAirshipPush`. */
type DeliveredPush = Partial<AirshipPush['pushPayload']> & { isForeground?: boolean };

const channelCreated = createEmitter<{ channelId: string }>();
const pushReceived = createEmitter<AirshipPush>();
const deepLinkOpened = createEmitter<{ deepLink?: string }>();
addDeviceControls({
  deliverAirshipPush: ({ isForeground = true, ...payload }: DeliveredPush) =>
    pushReceived.emit({ isForeground, pushPayload: { extras: {}, ...payload } }),
  openAirshipLink: (deepLink: string) => deepLinkOpened.emit({ deepLink }),
});

const channel = simulatedSetting('airship-channel', '');
let channelId = '';

export const airship: Airship = {
  ...standIn<AirshipSdk>('Airship', realSdks.airship, {
    async takeOff() {
      if (channel.get()) return;
      channel.set(`sandbox-${Math.random().toString(36).slice(2)}`);
      channelCreated.emit({ channelId: channel.get() });
    },
    fetchChannelId: async () => channel.get(),
    async identify(userId) {
      recordEvent('Airship', 'identity', { userId });
    },
    async resetContact() {
      recordEvent('Airship', 'reset');
    },
    async enableUserNotifications() {},
    async clearNotifications() {
      recordEvent('Airship', 'clear notifications');
    },
    async setForegroundPresentation() {},
    async setBadgeNumber() {},
    onChannelCreated: channelCreated.subscribe,
    onPushReceived: pushReceived.subscribe,
    onDeepLink: deepLinkOpened.subscribe,
  }),
  channelId: () => channelId,
  setChannelId(id) {
    channelId = id;
  },
};
