import { createEmitter } from '@/utils/createEmitter';
import { addDeviceControls, simulatedSetting } from '../simulator/deviceControls';
import { recordEvent } from '../simulator/sentEvents';
import { standIn } from '../simulator/standIn';

export interface AirshipPush {
  isForeground: boolean;
  pushPayload: { title?: string; alert?: string; extras: Record<string, string> };
}

export interface Airship {
  /** The one last set, at once; an empty text before. */
  channelId(): string;
  setChannelId(id: string): void;
  takeOff(options: {
    appKey: string;
    appSecret: string;
    site: 'us' | 'eu';
    urlAllowList: readonly string[];
    androidNotification: { icon: string; accentColor: string };
  }): Promise<void>;
  /** Asks the service for the id. */
  fetchChannelId(): Promise<string>;
  identify(userId: string): Promise<void>;
  resetContact(): Promise<void>;
  enableUserNotifications(): Promise<void>;
  /** What iOS shows of a push while the app is open. */
  setForegroundPresentation(options: readonly ('alert' | 'badge' | 'sound')[]): Promise<void>;
  setBadgeNumber(count: number): Promise<void>;
  onChannelCreated(listener: (event: { channelId: string }) => void): () => void;
  onPushReceived(listener: (push: AirshipPush) => void): () => void;
  onNotificationResponse(listener: (push: AirshipPush) => void): () => void;
  onDeepLink(listener: (event: { deepLink?: string }) => void): () => void;
}

/** As people type it into the console. */
type DeliveredPush = Partial<AirshipPush['pushPayload']> & { isForeground?: boolean };

const created = createEmitter<{ channelId: string }>();
const received = createEmitter<AirshipPush>();
const answered = createEmitter<AirshipPush>();
const linked = createEmitter<{ deepLink?: string }>();
addDeviceControls({
  deliverAirshipPush: ({ isForeground = true, ...payload }: DeliveredPush) =>
    received.emit({ isForeground, pushPayload: { extras: {}, ...payload } }),
  openAirshipLink: (deepLink: string) => linked.emit({ deepLink }),
});

const channel = simulatedSetting('airship-channel', '');
let channelId = '';

export const airship: Airship = {
  ...standIn<Omit<Airship, 'channelId' | 'setChannelId'>>('Airship', {
    async takeOff() {
      if (channel.get()) return;
      channel.set(`sandbox-${Math.random().toString(36).slice(2)}`);
      created.emit({ channelId: channel.get() });
    },
    fetchChannelId: async () => channel.get(),
    async identify(userId) {
      recordEvent('Airship', 'identity', { userId });
    },
    async resetContact() {
      recordEvent('Airship', 'reset');
    },
    async enableUserNotifications() {},
    async setForegroundPresentation() {},
    async setBadgeNumber() {},
    onChannelCreated: created.subscribe,
    onPushReceived: received.subscribe,
    onNotificationResponse: answered.subscribe,
    onDeepLink: linked.subscribe,
  }),
  channelId: () => channelId,
  setChannelId(id) {
    channelId = id;
  },
};
