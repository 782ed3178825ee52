// The native side of a simulated Android phone. All files in this folder run on the app's own JavaScript
// globals, since some libraries refuse objects that were made outside.
const animationModule = require('./animations.cjs');
const expoModules = require('./expo.cjs');
const reactNativeModules = require('./reactNative.cjs');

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

/** Modules are created on first use. */
const registry = (known) =>
  new Proxy(
    {},
    {
      get(created, name) {
        if (typeof name === 'symbol' || ABSENT.test(name)) return undefined;
        created[name] ??= moduleWith(known[name]);
        return created[name];
      },
    },
  );

class Emitter {
  addListener() {
    return { remove() {} };
  }
  removeListener() {}
  removeAllListeners() {}
  emit() {}
}

module.exports = function installModules(phone) {
  const emit = (name, values) => __rctDeviceEventEmitter.emit(name, values);
  globalThis.expo = {
    EventEmitter: Emitter,
    NativeModule: class extends Emitter {},
    SharedObject: class extends Emitter {},
    SharedRef: class extends Emitter {},
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  };
  expo.modules = registry(expoModules(phone));
  Object.assign(globalThis, {
    nativeModuleProxy: registry(reactNativeModules({ ...phone, emit })),
    __workletsModuleProxy: animationModule,
    __reanimatedModuleProxy: animationModule,
  });
  // The library would give the app a proxy that asks another thread for the value.
  Object.defineProperty(globalThis, '__shareableGuestUnpacker', {
    get: () => (_runtime, value) => value,
    set() {},
  });
};
