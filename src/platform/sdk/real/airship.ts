import Airship, { EventType, iOS } from '@ua/react-native-airship';
import { createEmitter } from '@/utils/createEmitter';
import { platformName } from '../../platformName';
import type { AirshipPush, AirshipSdk } from '../airship';

const { Badge, List, Sound } = iOS.ForegroundPresentationOption;
/** Without the banner: the app shows an alert itself. */
const PRESENTATION = { alert: List, badge: Badge, sound: Sound };

/** The package's own types lack `isForeground`. */
function subscribe<Event>(type: EventType, listener: (event: Event) => void): () => void {
  const subscription = Airship.addListener(type, (event) => listener(event as Event));
  return () => subscription.remove();
}

interface DeepLink {
  deepLink?: string;
}

const deepLinks = createEmitter<DeepLink>();
let missedLink: DeepLink | undefined;
let isWatchingLinks = false;

/**
 * Listens for good: once it has had a listener, the package drops the events that come without one, such
 * as a tap while Android keeps the app without its screen.
 */
function watchLinks(): void {
  if (isWatchingLinks) return;
  isWatchingLinks = true;
  subscribe<DeepLink>(EventType.DeepLink, (link) => {
    if (deepLinks.hasListeners) deepLinks.emit(link);
    else missedLink = link;
  });
}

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
  onPushReceived: (listener) =>
    platformName === 'ios' ? subscribe<AirshipPush>(EventType.PushReceived, listener) : () => {},
  onDeepLink(listener) {
    const unsubscribe = deepLinks.subscribe(listener);
    watchLinks();
    if (missedLink) listener(missedLink);
    missedLink = undefined;
    return unsubscribe;
  },
};
