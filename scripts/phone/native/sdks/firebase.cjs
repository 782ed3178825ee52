// Firebase's core, Analytics, Crashlytics and Remote Config: the native modules of @react-native-firebase.
const SERVERS = 'https://servers.example/firebase';
const NO_PROJECT = 'firebase/no-project';
const CONFIG = 'firebase/config';

const APP = {
  appConfig: { name: '[DEFAULT]', automaticDataCollectionEnabled: true },
  options: {
    appId: '1:234:app:5678',
    projectId: 'parvel-money',
    messagingSenderId: '234',
    databaseURL: `${SERVERS}/database`,
  },
};

/** Both bridges refuse other values, and JavaScript gets the error. */
function requireText(value) {
  if (typeof value !== 'string') throw new TypeError(`Expected a string, but got ${typeof value}`);
}

const nativeError = (code, message) =>
  Object.assign(new Error(message), { code, userInfo: { code, message } });

module.exports = ({ platform, send, disk }) => {
  const isAndroid = platform === 'android';
  const hasProject = !disk.has(NO_PROJECT);
  const events = [];
  const errors = [];
  let crashUser = '';

  /** What the SDK keeps between starts. */
  const config = disk.get(CONFIG) ?? { remote: {}, fetchTime: 0 };
  disk.set(CONFIG, config);
  let defaults = {};
  let settings = { minimumFetchInterval: 43_200, fetchTimeout: 60 };
  let sessions = 0;

  function requireProject() {
    if (!hasProject) throw new Error('Default FirebaseApp is not initialized in this process');
  }

  const valuesOf = (record, source) =>
    Object.entries(record).map(([key, value]) => [key, { value: String(value), source }]);

  /** iOS leaves out the settings. */
  const configConstants = () => ({
    values: Object.fromEntries([
      ...valuesOf(defaults, 'default'),
      ...valuesOf(config.remote, 'remote'),
    ]),
    lastFetchTime: config.fetchTime,
    lastFetchStatus: config.fetchTime ? 'success' : 'no_fetch_yet',
    ...(isAndroid && settings),
  });

  /** Asks the server only after the interval; before, it resolves with what it has. */
  async function fetchConfig() {
    if (Date.now() - config.fetchTime < settings.minimumFetchInterval * 1000) return false;
    const session = sessions;
    const failed = () =>
      nativeError('failure', 'fetch() operation cannot be completed successfully.');
    const { status, body } = await send(`${SERVERS}/remote-config`, 'GET', []).catch(() => ({}));
    if (status !== 200 || session !== sessions) throw failed();
    Object.assign(config, { remote: JSON.parse(body.toString()), fetchTime: Date.now() });
    return true;
  }

  return {
    modules: {
      NativeRNFBTurboApp: {
        getConstants: () => ({
          NATIVE_FIREBASE_APPS: hasProject ? [APP] : [],
          FIREBASE_RAW_JSON: '{}',
        }),
        eventsNotifyReady() {},
        eventsAddListener() {},
        eventsRemoveListener() {},
        addListener() {},
        removeListeners() {},
      },
      NativeRNFBTurboAnalytics: {
        async logEvent(name, parameters) {
          requireText(name);
          events.push({ name, parameters });
          return null;
        },
        getAppInstanceId: async () => 'app-instance',
      },
      NativeRNFBTurboCrashlytics: {
        getConstants: () => ({
          isCrashlyticsCollectionEnabled: true,
          isErrorGenerationOnJSCrashEnabled: true,
          isCrashlyticsJavascriptExceptionHandlerChainingEnabled: true,
        }),
        logPromise: async () => null,
        async setAttribute(_key, value) {
          requireText(value);
          return null;
        },
        async setUserId(id) {
          requireText(id);
          crashUser = id;
          return null;
        },
        async recordErrorPromise({ message, frames }) {
          errors.push({ message, frames });
          return null;
        },
      },
      NativeRNFBTurboConfig: {
        getConstants() {
          requireProject();
          return configConstants();
        },
        async setConfigSettings(_app, values) {
          settings = values;
          if (!isAndroid) sessions += 1; // which aborts the request that is under way
          return { constants: configConstants() };
        },
        async setDefaults(_app, values) {
          defaults = values;
          return { result: null, constants: configConstants() };
        },
        async fetchAndActivate() {
          const result = await fetchConfig();
          return { result, constants: configConstants() };
        },
      },
    },
    controls: {
      events,
      errors,
      crashUser: () => crashUser,
      /** The app's code throws where nothing catches it. */
      crash: (message) => ErrorUtils.reportFatalError(new Error(message)),
      /** The next start is of a build without Google's files, which nevertheless has the SDK. */
      removeProject: () => disk.set(NO_PROJECT, true),
      /** As if the last configuration had come so long ago. */
      ageConfig(minutes) {
        config.fetchTime -= minutes * 60_000;
      },
    },
  };
};
