// The native side of a simulated Android phone. All files in this folder run on the app's own JavaScript
// globals, since some libraries refuse objects that were made outside.
const { readdirSync } = require('node:fs');
const { basename, join } = require('node:path');
const animationModule = require('./animations.cjs');
const expoModules = require('./expo.cjs');
const createLockScreen = require('./lockScreen.cjs');
const reactNativeModules = require('./reactNative.cjs');
const createSecureStore = require('./secureStore.cjs');
const createSystemPages = require('./systemPages.cjs');

/** Has every method: those that `known` lacks do nothing. */
function moduleWith(known = {}) {
  return new Proxy(known, {
    get(_, name) {
      if (name in known) return known[name];
      if (typeof name === 'symbol' || name === 'then') return undefined;
      if (name === 'getConstants') return () => ({});
      if (name === 'addListener') return () => ({ remove() {} });
      if (/^[A-Z][a-z]/.test(name)) return class {};
      return name.endsWith('Async') ? async () => null : () => undefined;
    },
  });
}

/** Optional modules that the app doesn't include. */
const ABSENT =
  /^(ExpoGo|ExpoObserve|ExpoAppMetrics|EXDevLauncher|PlatformLocalStorage|RNC_AsyncSQLiteDBStorage)$/;

/**
 * Modules are created on first use. `known` lists those that do more than nothing, and as undefined those
 * that this phone lacks.
 */
const registry = (known, created = {}) =>
  new Proxy(created, {
    get(_, name) {
      if (typeof name === 'symbol' || ABSENT.test(name)) return undefined;
      if (name in known && !known[name]) return undefined;
      created[name] ??= moduleWith(known[name]);
      return created[name];
    },
  });

class Emitter {
  addListener() {
    return { remove() {} };
  }
  removeListener() {}
  removeAllListeners() {}
  emit() {}
}

const SDKS = join(__dirname, 'sdks');

/** The vendors' native modules. Each file has those of one vendor. */
function installSdks(phone) {
  const files = readdirSync(SDKS).filter((file) => file.endsWith('.cjs'));
  const sdks = files.map((file) => [basename(file, '.cjs'), require(`./sdks/${file}`)(phone)]);
  const modulesOf = (kind) => Object.assign({}, ...sdks.map(([, sdk]) => sdk[kind]));
  const reactNative = modulesOf('modules');
  const expo = modulesOf('expoModules');
  const absent = (modules) =>
    Object.fromEntries(Object.keys(modules).map((name) => [name, undefined]));
  return {
    reactNative: { ...absent(expo), ...(phone.hasSdks ? reactNative : absent(reactNative)) },
    expo: { ...absent(reactNative), ...(phone.hasSdks ? expo : absent(expo)) },
    controls: Object.fromEntries(sdks.map(([name, { controls }]) => [name, controls])),
  };
}

/**
 * Returns what the fakes of the SDKs let a scenario do, the names of the modules that the app has used, the
 * links that it has opened in other apps, what it has given to screen readers to speak, the phone's lock
 * screen, and a way to break the keychains for good.
 */
module.exports = function installModules(system) {
  const openedUrls = [];
  const spoken = [];
  const lockScreen = createLockScreen(system);
  const phone = {
    ...system,
    openedUrls,
    spoken,
    lockScreen,
    systemPage: createSystemPages(system),
  };
  globalThis.expo = {
    EventEmitter: Emitter,
    NativeModule: class extends Emitter {},
    SharedObject: class extends Emitter {},
    SharedRef: class extends Emitter {},
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  };
  const sdks = installSdks(phone);
  expo.modules = registry({ ...expoModules(phone), ...sdks.expo });
  const used = {};
  Object.assign(globalThis, {
    nativeModuleProxy: registry({ ...reactNativeModules(phone), ...sdks.reactNative }, used),
    __workletsModuleProxy: animationModule,
    __reanimatedModuleProxy: animationModule,
    UpdatePropsManager: { update() {} }, // made on the animations' own thread
  });
  // The library would give the app a proxy that asks another thread for the value.
  Object.defineProperty(globalThis, '__shareableGuestUnpacker', {
    get: () => (_runtime, value) => value,
    set() {},
  });
  return {
    sdks: sdks.controls,
    usedModules: () => Object.keys(used),
    openedUrls,
    spoken,
    lockScreen: lockScreen.controls,
    breakKeychains: createSecureStore(phone.disk).breakUsedKeychains,
  };
};
