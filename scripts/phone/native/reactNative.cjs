const SIZE = { width: 390, height: 844, scale: 2, fontScale: 1 };
const FRAME = { x: 0, y: 0, width: 390, height: 844 };
const INSETS = { top: 24, bottom: 0, left: 0, right: 0 };

const LOADING_OR_LOGGING = /module|metro|importAll|consoleError|logError/i;

/** Modules of React Native and its libraries that do more than nothing. */
module.exports = function reactNativeModules({ disk, send, reportError, emit }) {
  return {
    AppState: { getConstants: () => ({ initialAppState: 'active' }) },
    DeviceInfo: { getConstants: () => ({ Dimensions: { window: SIZE, screen: SIZE } }) },
    ExceptionsManager: {
      reportException({ message, stack }) {
        const callers = stack.map(({ methodName }) => methodName);
        const named = callers.filter((name) => !LOADING_OR_LOGGING.test(name));
        reportError([message, ...named.map((name) => `    at ${name}`)].join('\n'));
      },
    },
    IntentAndroid: { getInitialURL: async () => null, canOpenURL: async () => true },
    NativeAnimatedModule: {
      startAnimatingNode(_id, _node, { iterations }, done) {
        if (iterations !== -1) setTimeout(() => done({ finished: true }), 50);
      },
    },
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
      async sendRequest(method, url, id, headers, data, responseType) {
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
      },
    },
    PlatformConstants: {
      getConstants: () => ({ Version: 34, reactNativeVersion: { major: 0, minor: 86, patch: 3 } }),
    },
    RNCAsyncStorage: {
      multiGet(keys, done) {
        const pairs = keys.map((key) => [key, disk.get(key) ?? null]);
        done(null, pairs);
      },
      multiSet(pairs, done) {
        for (const [key, value] of pairs) disk.set(key, value);
        done(null);
      },
      multiRemove(keys, done) {
        for (const key of keys) disk.delete(key);
        done(null);
      },
    },
    RNCSafeAreaContext: {
      getConstants: () => ({ initialWindowMetrics: { insets: INSETS, frame: FRAME } }),
    },
  };
};
