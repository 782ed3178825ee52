import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';
import vm from 'node:vm';
import { createLifeCycle } from './lifeCycle.mjs';
import { createModals } from './modals.mjs';
import { createScreen } from './screen.mjs';

const APP_NAME = 'DazodaZizaz'; // as in index.ts
const NATIVE_SIDE = new URL('native/install.cjs', import.meta.url);

/** React's scheduler, which is native on phones. */
const scheduler = {
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: 3,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
  unstable_getCurrentPriorityLevel: () => 3,
  unstable_now: () => performance.now(),
  unstable_shouldYield: () => false,
  unstable_requestPaint() {},
  unstable_scheduleCallback(_priority, work) {
    const task = { work };
    setImmediate(function run() {
      task.work = task.work?.(false);
      if (typeof task.work === 'function') setImmediate(run);
    });
    return task;
  },
  unstable_cancelCallback(task) {
    task.work = undefined;
  },
};

/** What the JavaScript engine and React Native's native side define before the app runs. */
function createGlobals(screen, timers) {
  return {
    ...timers,
    queueMicrotask,
    TextEncoder,
    atob,
    btoa,
    HermesInternal: { hasPromise: () => true, enablePromiseRejectionTracker() {} },
    RN$Bridgeless: true,
    RN$registerCallableModule() {},
    __nativeComponentRegistry__hasComponent: () => true,
    nativeFabricUIManager: screen.renderer,
    nativeLoggingHook() {}, // errors reach the ExceptionsManager too
    nativePerformanceNow: () => performance.now(),
    nativeRuntimeScheduler: scheduler,
  };
}

/** Android opens the pages of others over whatever is there. */
const openAtOnce = () => ({ opened: Promise.resolve(), isOpen: () => true, close() {} });

/** Runs a CommonJS file, and those that it requires by path, with the globals of this context. */
function requireInside(context, file) {
  const module = { exports: {} };
  const requireOutside = createRequire(file);
  const require = (name) =>
    name.startsWith('.') ? requireInside(context, new URL(name, file)) : requireOutside(name);
  const filename = fileURLToPath(file);
  const options = { filename, parsingContext: context };
  const names = ['module', 'require', '__dirname'];
  const run = vm.compileFunction(readFileSync(file, 'utf8'), names, options);
  run(module, require, dirname(filename));
  return module.exports;
}

/**
 * A phone with the app's `bundle`, whose requests the sandbox answers. `hasSdks` says whether the build
 * contains the native parts of the vendors' SDKs.
 */
export function createPhone({
  bundle,
  platform = 'android',
  sandbox,
  hasSdks = false,
  reportError,
}) {
  const code = new vm.Script(readFileSync(bundle, 'utf8'), { filename: 'app' });
  const disk = new Map();
  let cookie = '';
  let runningApp;
  let isOnline = true;
  let responseMs = 0;

  /** Ends the app if it runs, and starts it, perhaps through a link. */
  function startApp(launchLink = null) {
    const requests = [];
    let pendingRequests = 0;

    async function send(url, method, headers, body) {
      if (!isOnline) throw new Error('Network request failed');
      requests.push(url);
      pendingRequests += 1;
      try {
        await lifeCycle.connect(method !== 'GET');
        const response = await sandbox.request(url, {
          method,
          headers: [...headers, ['cookie', cookie]],
          body: body || undefined,
        });
        cookie = response.headers.getSetCookie()[0]?.split(';')[0] ?? cookie;
        await sleep(responseMs);
        await lifeCycle.untilAwake();
        return {
          status: response.status,
          headers: [...response.headers],
          body: Buffer.from(await response.arrayBuffer()),
        };
      } finally {
        pendingRequests -= 1;
      }
    }

    const isRunning = () => runningApp === app;
    const modals = platform === 'ios' ? createModals({ isRunning, reportError }) : undefined;
    const screen = createScreen(modals);
    const dialogs = [];
    const tell = (state) => emit('appStateDidChange', { app_state: state });
    const lifeCycle = createLifeCycle({ platform, isRunning, tell });
    const context = vm.createContext(createGlobals(screen, lifeCycle.timers));
    /** Also has `sdks`, which is what their fakes let a scenario do, and `usedModules()`. */
    const app = {
      screen,
      requests,
      /** The open system dialogs, as `{ text, buttons, press(label) }`. */
      dialogs,
      /** The controls of the simulated device: see sandbox/README.md. */
      device: undefined,
      isLoading: () => pendingRequests > 0 || Boolean(modals?.isMoving()),
      /** Whether all layers have opened or closed, and iOS shows the same as the app. */
      isSettled: () => !modals || modals.isSettled(),
      /** Puts the app into the background, where phones end it. */
      leave: lifeCycle.leave,
      comeBack: lifeCycle.comeBack,
      isInBackground: lifeCycle.isInBackground,
      openLink: (url) => emit('url', { url }),
      /** Android's back button. */
      pressBack: () => emit('hardwareBackPress'),
      /** Reads a web page with the app's cookies. */
      readPage: async (url) => (await send(url, 'GET', [['accept', 'text/html']])).body.toString(),
    };
    const emit = (name, values) => context.__rctDeviceEventEmitter.emit(name, values);
    runningApp = app;
    const openPage = modals?.openPage ?? openAtOnce;
    const system = { platform, disk, send, emit, dialogs, lifeCycle, openPage };
    const native = { ...system, launchLink, hasSdks, reportError };
    Object.assign(app, requireInside(context, NATIVE_SIDE)(native));
    code.runInContext(context);
    context.RN$AppRegistry.runApplication(APP_NAME, { rootTag: 1, initialProps: {}, fabric: true });
    app.device = context.device;
    return app;
  }

  return {
    startApp,
    setOnline(value) {
      isOnline = value;
    },
    isSettled: () => runningApp.isSettled(),
    /** Signs all users out, which the app learns with its next request. */
    expireSessions: () => sandbox.request('/sandbox/expire', { method: 'POST', body: '{}' }),
    /** From now on each response takes so long. */
    setResponseTime(ms) {
      responseMs = ms;
    },
    switchOff() {
      runningApp = undefined;
    },
  };
}
