import Airship, { EventType, iOS } from '@ua/react-native-airship';
import { AppState } from 'react-native';
import { platformName } from '../../platformName';
import type { AirshipPush, AirshipSdk } from '../airship';
import { createPendingEmitter } from './createPendingEmitter';

const { Badge, List, Sound } = iOS.ForegroundPresentationOption;
/** Without the banner: the app shows an alert itself. */
const PRESENTATION = { alert: List, badge: Badge, sound: Sound };

function subscribe<Event>(type: EventType, listener: (event: Event) => void): () => void {
  const subscription = Airship.addListener(type, (event) => listener(event as Event));
  return () => subscription.remove();
}

type ReceivedPush = Pick<AirshipPush, 'pushPayload'> & Partial<AirshipPush>;

const deepLinks = createPendingEmitter<{ deepLink?: string }>();
let isWatchingLinks = false;

export const airship: AirshipSdk = {
  async takeOff({ appKey, appSecret, site, urlAllowList, androidNotification }) {
    if (!appKey || !appSecret) throw new Error('Airship has no keys.');
    const isReady = await Airship.takeOff({
      default: { appKey, appSecret, logLevel: 'error' }, // lower levels log whole pushes
      site,
      urlAllowList: [...urlAllowList],
      // Returning to the app six times in half a minute would replace the user's clipboard.
      isChannelCaptureEnabled: false,
      android: { notificationConfig: androidNotification },
    });
    if (!isReady) throw new Error('Airship refused its settings.');
  },
  fetchChannelId: async () => (await Airship.channel.getChannelId()) ?? '',
  identify: (userId) => Airship.contact.identify(userId),
  resetContact: () => Airship.contact.reset(),
  async enableUserNotifications() {
    await Airship.push.enableUserNotifications();
  },
  async clearNotifications() {
    // It returns no promise, so an error of the native side would end the app.
    if (await Airship.isFlying()) Airship.push.clearNotifications();
  },
  async setForegroundPresentation(options) {
    if (platformName === 'ios') {
      const names = options.map((name) => PRESENTATION[name]);
      await Airship.push.iOS.setForegroundPresentationOptions(names);
    } else {
      const hide = options.length === 0 ? async () => false : undefined;
      Airship.push.android.setForegroundDisplayPredicate(hide);
    }
  },
  setBadgeNumber: (count) => Airship.push.iOS.setBadgeNumber(count),
  onChannelCreated: (listener) => subscribe(EventType.ChannelCreated, listener),
  onPushReceived(listener) {
    if (platformName === 'android') return () => {};
    // The package's types lack `isForeground`. Without it, no push would be shown.
    return subscribe<ReceivedPush>(
      EventType.PushReceived,
      ({ isForeground = AppState.currentState === 'active', pushPayload }) =>
        listener({ isForeground, pushPayload }),
    );
  },
  onDeepLink(listener) {
    // Once it has had a listener, the package drops the events that come without one, such as a tap
    // while Android keeps the app without its screen. So this one stays.
    if (!isWatchingLinks) subscribe(EventType.DeepLink, deepLinks.emit);
    isWatchingLinks = true;
    return deepLinks.subscribe(listener);
  },
};
