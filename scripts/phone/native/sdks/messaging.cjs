// Cloud Messaging: the native module of @react-native-firebase/messaging.
const systemDialogs = require('../systemDialogs.cjs');

const PERMISSION = 'messaging/permission';
const TOKEN = 'messaging/token';
const STARTED_BY = 'messaging/started-by';

const HEADLESS_TASK = 'ReactNativeFirebaseMessagingHeadlessTask';
const ALLOWED = { android: 1, ios: 1 };
const UNDECIDED = { android: 0, ios: -1 };

module.exports = ({ platform, emit, disk, dialogs }) => {
  const isAndroid = platform === 'android';
  /** Kept for the next question of the app, also after the event that reports the same tap. */
  let openedPush = disk.get(STARTED_BY) ?? null;
  disk.delete(STARTED_BY);
  let isOnline = true;

  const permission = () => disk.get(PERMISSION) ?? ALLOWED[platform];

  const ask = () =>
    new Promise((resolve) => {
      const answer = (status) => () => {
        disk.set(PERMISSION, status);
        resolve(status);
      };
      systemDialogs(dialogs)('Allow notifications?', [
        ['Allow', answer(1)],
        ['Don’t allow', answer(0)],
      ]);
    });

  /** Both sides ask Google's servers. */
  function requireNetwork() {
    if (!isOnline) throw Object.assign(new Error('SERVICE_NOT_AVAILABLE'), { code: 'unknown' });
  }

  return {
    modules: {
      NativeRNFBTurboMessaging: {
        getConstants: () => ({
          isAutoInitEnabled: true,
          ...(isAndroid
            ? { isNotificationDelegationEnabled: false }
            : { isRegisteredForRemoteNotifications: true }),
        }),
        signalBackgroundMessageHandlerSet() {},
        completeNotificationProcessing() {},
        async getInitialNotification() {
          const push = openedPush;
          openedPush = null;
          return push;
        },
        async getToken() {
          if (disk.has(TOKEN)) return disk.get(TOKEN);
          requireNetwork();
          disk.set(TOKEN, `token-${Math.random().toString(36).slice(2)}`);
          return disk.get(TOKEN);
        },
        async deleteToken() {
          if (!disk.has(TOKEN)) return null;
          requireNetwork();
          disk.delete(TOKEN);
          return null;
        },
        hasPermission: async () => permission(),
        // Android's only says yes.
        async requestPermission() {
          return isAndroid || permission() !== UNDECIDED.ios ? permission() : ask();
        },
      },
      ...(isAndroid && {
        PermissionsAndroid: {
          checkPermission: async () => permission() === 1,
          requestPermission: async () => ((await ask()) === 1 ? 'granted' : 'denied'),
        },
      }),
    },
    controls: {
      token: () => disk.get(TOKEN),
      setOnline(value) {
        isOnline = value;
      },
      /** As after the installation: the system hasn't asked the user yet. */
      forgetPermission: () => disk.set(PERMISSION, UNDECIDED[platform]),
      /** In the system's settings. */
      allow: () => disk.set(PERMISSION, ALLOWED[platform]),
      /** A push while the app is open. */
      receive: (push) => emit('rnfb_messaging_message_received', push),
      /** A push while it is not. Android starts the app's code for it. */
      receiveInBackground(push) {
        if (isAndroid) RN$AppRegistry.startHeadlessTask(1, HEADLESS_TASK, push);
        else emit('rnfb_messaging_message_received_background', push);
      },
      /** A tap on a notification while the app runs. */
      tap(push) {
        openedPush = push;
        emit('rnfb_messaging_notification_opened', push);
      },
      /** The next start is by a tap on this notification. */
      startBy: (push) => disk.set(STARTED_BY, push),
    },
  };
};
