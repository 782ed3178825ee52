const createAnimated = require('./animated.cjs');
const systemDialogs = require('./systemDialogs.cjs');

const SIZE = { width: 390, height: 844, scale: 2, fontScale: 1 };
const FRAME = { x: 0, y: 0, width: 390, height: 844 };
const INSETS = { top: 24, bottom: 0, left: 0, right: 0 };

const VERSION = { major: 0, minor: 86, patch: 3 };
const SYSTEMS = {
  android: { Version: 34, reactNativeVersion: VERSION },
  ios: {
    systemName: 'iOS',
    osVersion: '18.5',
    interfaceIdiom: 'phone',
    reactNativeVersion: VERSION,
  },
};

/** Precedes the keys of the app's storage on the disk. */
const STORED = 'storage/';

/** The app's own, in a build for real servers. */
const WEBSITE = 'https://servers.example/';

const LOADING_OR_LOGGING = /module|metro|importAll|consoleError|logError/i;

/** Modules of React Native and its libraries that do more than nothing. */
module.exports = function reactNativeModules(phone) {
  const { platform, disk, send, emit, dialogs, launchLink, reportError, openedUrls, systemPage } =
    phone;
  const speak = (text) => phone.spoken.push(text);
  const links = {
    getInitialURL: async () => launchLink,
    canOpenURL: async () => true,
    async openURL(url) {
      // Android passes it back to the app, unless a browser is named.
      if (platform === 'android' && url.startsWith(WEBSITE)) emit('url', { url });
      else openedUrls.push(url);
    },
    openSettings: async () => phone.lifeCycle.leave(),
  };

  const storedKeys = () =>
    [...disk.keys()].filter((key) => key.startsWith(STORED)).map((key) => key.slice(STORED.length));

  const showDialog = systemDialogs(dialogs);

  async function request(method, url, id, headers, data, responseType) {
    try {
      const response = await send(url, method, headers, data?.string);
      const received = Object.fromEntries(response.headers);
      emit('didReceiveNetworkResponse', [id, response.status, received, url]);
      const encoding = responseType === 'base64' ? 'base64' : 'utf8';
      emit('didReceiveNetworkData', [id, response.body.toString(encoding)]);
      emit('didCompleteNetworkResponse', [id, null, false]);
    } catch ({ message }) {
      emit('didCompleteNetworkResponse', [id, message, false]);
    }
  }

  let requestCount = 0;
  function sendOnIos({ method, url, headers, data, responseType }, onStart) {
    requestCount += 1;
    onStart(requestCount);
    void request(method, url, requestCount, Object.entries(headers), data, responseType);
  }

  return {
    AccessibilityInfo: { announceForAccessibility: speak }, // on Android
    AccessibilityManager: { announceForAccessibilityWithOptions: speak },
    ActionSheetManager: {
      showShareActionSheetWithOptions(_options, _onError, onClose) {
        void systemPage('Share')().then(() => onClose(false, null));
      },
    },
    AlertManager: {
      alertWithArgs({ title, message, buttons }, done) {
        const shown = buttons.length > 0 ? buttons : [{ 0: 'OK' }];
        const entries = shown.flatMap((button) => Object.entries(button));
        showDialog(
          [title, message].join('\n'),
          entries.map(([id, label]) => [label, () => done(Number(id), '')]),
        );
      },
    },
    AppState: {
      getConstants: () => ({
        initialAppState: phone.lifeCycle.isInBackground() ? 'background' : 'active',
      }),
    },
    DeviceInfo: { getConstants: () => ({ Dimensions: { window: SIZE, screen: SIZE } }) },
    ExceptionsManager: {
      reportException({ message, stack }) {
        const callers = stack.map(({ methodName }) => methodName);
        const named = callers.filter((name) => !LOADING_OR_LOGGING.test(name));
        reportError([message, ...named.map((name) => `    at ${name}`)].join('\n'));
      },
    },
    DialogManagerAndroid: {
      getConstants: () => ({
        ...{ buttonClicked: 'buttonClicked', dismissed: 'dismissed' },
        ...{ buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 },
      }),
      showAlert(config, _onError, onAction) {
        const { title, message, buttonNeutral, buttonNegative, buttonPositive } = config;
        const labels = [buttonNeutral, buttonNegative, buttonPositive];
        const buttons = labels.map((label, index) => [
          label,
          () => onAction('buttonClicked', index - 3),
        ]);
        showDialog(
          [title, message].join('\n'),
          buttons.filter(([label]) => label),
        );
      },
    },
    IntentAndroid: links,
    LinkingManager: links,
    NativeAnimatedModule: createAnimated(),
    NativeAnimatedTurboModule: createAnimated(), // on iOS
    NativeDOMCxx: {
      getBoundingClientRect: () => [0, 100, 390, 120],
      getScrollPosition: () => [0, 0],
      getScrollSize: () => [390, 2000],
      getInnerSize: () => [390, 700],
      getOffset: () => [null, 0, 100],
    },
    NativeMicrotasksCxx: { queueMicrotask },
    NativePerformanceCxx: { now: nativePerformanceNow },
    Networking: {
      sendRequest: platform === 'ios' ? sendOnIos : request,
      clearCookies: (done) => done(false),
    },
    PlatformConstants: {
      getConstants: () => SYSTEMS[platform],
    },
    RNCAsyncStorage: {
      multiGet(keys, done) {
        const pairs = keys.map((key) => [key, disk.get(STORED + key) ?? null]);
        done(null, pairs);
      },
      multiSet(pairs, done) {
        for (const [key, value] of pairs) disk.set(STORED + key, value);
        done(null);
      },
      multiRemove(keys, done) {
        for (const key of keys) disk.delete(STORED + key);
        done(null);
      },
      getAllKeys: (done) => done(null, storedKeys()),
      clear(done) {
        for (const key of storedKeys()) disk.delete(STORED + key);
        done(null);
      },
    },
    RNShare: { open: systemPage('Share', { success: false, message: '' }) },
    RNCSafeAreaContext: {
      getConstants: () => ({ initialWindowMetrics: { insets: INSETS, frame: FRAME } }),
    },
  };
};
