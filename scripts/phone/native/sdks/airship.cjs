// Airship: the native module of @ua/react-native-airship.
const CONFIG = 'airship/config';
const CHANNEL = 'airship/channel';
const USER = 'airship/named-user';

const PENDING = 'com.airship.pending_events';
/** Android hands these out only to its headless task. */
const BACKGROUND_EVENTS = ['com.airship.push_received', 'com.airship.notification_response'];

module.exports = ({ platform, emit, disk }) => {
  const isAndroid = platform === 'android';
  const events = [];
  const displayRequests = new Map();
  let asksForDisplay = false;
  let notifications = [];
  let presentation = [];
  // Once it has settings, it starts with the app.
  let isFlying = disk.has(CONFIG);

  function add(type, body) {
    events.push({ type, body });
    if (!isAndroid || !BACKGROUND_EVENTS.includes(type)) emit(PENDING, null);
  }

  function requireTakeOff() {
    if (!isFlying)
      throw Object.assign(new Error('Airship is not ready.'), { code: 'AIRSHIP_ERROR' });
  }
  const afterTakeOff =
    (call = () => null) =>
    async (...input) => {
      requireTakeOff();
      return call(...input) ?? null;
    };
  const onlyOn = (isHere, call) =>
    isHere
      ? afterTakeOff(call)
      : async () => {
          throw new Error(`Not supported on ${isAndroid ? 'Android' : 'iOS'}`);
        };

  /** Whether the system shows a push while the app is open. */
  async function isShown(pushPayload) {
    if (!isAndroid) return presentation.includes('banner');
    if (!asksForDisplay) return true;
    const requestId = String(displayRequests.size);
    const answer = new Promise((resolve) => displayRequests.set(requestId, resolve));
    emit('com.airship.android.override_foreground_display', { pushPayload, requestId });
    return answer;
  }

  return {
    modules: {
      RNAirship: {
        addListener() {},
        removeListeners() {},
        async takeOff(config) {
          const { appKey, appSecret } = config.default;
          if (!appKey || !appSecret) return false;
          disk.set(CONFIG, config); // a later one counts from the next start
          isFlying = true;
          if (!disk.has(CHANNEL)) {
            disk.set(CHANNEL, 'airship-channel');
            add('com.airship.channel_created', { channelId: disk.get(CHANNEL) });
          }
          return true;
        },
        isFlying: async () => isFlying,
        airshipListenerAdded(name) {
          if (events.some(({ type }) => type === name)) emit(PENDING, null);
        },
        async takePendingEvents(name, isHeadless) {
          if (isAndroid && BACKGROUND_EVENTS.includes(name) !== isHeadless) return [];
          const taken = events.filter(({ type }) => type === name);
          for (const event of taken) events.splice(events.indexOf(event), 1);
          return taken.map(({ body }) => body);
        },
        channelGetChannelId: afterTakeOff(() => disk.get(CHANNEL)),
        contactIdentify: afterTakeOff((id) => void disk.set(USER, id)),
        contactReset: afterTakeOff(() => void disk.delete(USER)),
        pushEnableUserNotifications: afterTakeOff(() => true),
        pushClearNotifications() {
          notifications = [];
        },
        pushIosSetForegroundPresentationOptions: onlyOn(!isAndroid, (options) => {
          presentation = options;
        }),
        pushIosSetBadgeNumber: onlyOn(!isAndroid),
        pushAndroidIsOverrideForegroundDisplayEnabled(isEnabled) {
          asksForDisplay = isAndroid && isEnabled;
        },
        pushAndroidOverrideForegroundDisplay(id, isWanted) {
          displayRequests.get(id)?.(isWanted);
        },
      },
    },
    controls: {
      config: () => disk.get(CONFIG),
      namedUser: () => disk.get(USER),
      /** What lies on the lock screen. */
      notifications: () => notifications,
      /** A push while the app is open, or not. On Android, Cloud Messaging's listeners get it, too. */
      async receive(pushPayload, { isForeground = true } = {}) {
        if (!isForeground || (await isShown(pushPayload))) notifications.push(pushPayload);
        add('com.airship.push_received', { isForeground, pushPayload });
      },
      /** A tap on a notification with a link, also on the one that starts the app. */
      tap: (deepLink) => add('com.airship.deep_link', { deepLink }),
    },
  };
};
