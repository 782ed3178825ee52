import Airship, { EventType, iOS } from '@ua/react-native-airship';
import { platformName } from '../../platformName';
import type { AirshipPush, AirshipSdk } from '../airship';

const { Badge, Banner, List, Sound } = iOS.ForegroundPresentationOption;
const PRESENTATION = { alert: [Banner, List], badge: [Badge], sound: [Sound] };

/** The package's own types lack `isForeground`. */
function subscribe<Event>(type: EventType, listener: (event: Event) => void): () => void {
  const subscription = Airship.addListener(type, (event) => listener(event as Event));
  return () => subscription.remove();
}

/** Its events wait for the first listener, so a tap that starts the app isn't lost. */
export const airship: AirshipSdk = {
  async takeOff({ appKey, appSecret, site, urlAllowList, androidNotification }) {
    const isReady = await Airship.takeOff({
      default: { appKey, appSecret },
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
  setForegroundPresentation: (options) =>
    Airship.push.iOS.setForegroundPresentationOptions(
      options.flatMap((name) => PRESENTATION[name]),
    ),
  setBadgeNumber: (count) => Airship.push.iOS.setBadgeNumber(count),
  onChannelCreated: (listener) => subscribe(EventType.ChannelCreated, listener),
  onPushReceived: (listener) =>
    platformName === 'ios' ? subscribe<AirshipPush>(EventType.PushReceived, listener) : () => {},
  onNotificationResponse: (listener) => subscribe(EventType.NotificationResponse, listener),
  onDeepLink: (listener) => subscribe(EventType.DeepLink, listener),
};
