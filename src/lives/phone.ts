import type { HttpRequest } from '@/http/createHttpClient';
import { createAppModules } from './appModules';
import { type CheckoutState, replaceCheckouts } from './checkouts';
import type { Hosts } from './hosts';
import { type Line, TIME_LIMIT } from './line';
import type { Quirks } from './quirks';
import { flush, prepareReact, render } from './react';
import { createScreen, type Element, press, type } from './screen';
import { globalTimers, setTimers } from './timers';

/** What can be wrong with the phone itself, for a while. */
export const PHONE_FAULTS = ['storage full', 'silent checkout', 'clock a day ahead'] as const;
export type PhoneFault = (typeof PHONE_FAULTS)[number];

export interface AlertBox {
  text: string;
  buttons: { text: string; onPress?(): void }[];
}

// Expo would replace jest's clock and network at every start of the app.
jest.mock('expo/src/winter', () => ({}));
// This phone has no lock screen.
jest.mock('expo-local-authentication', () => ({
  hasHardwareAsync: async () => true,
  isEnrolledAsync: async () => false,
}));

const TICK_MS = 500;
const DAY_MS = 24 * 60 * 60 * 1000;
const TIMERS = ['setTimeout', 'setInterval', 'setImmediate'] as const;
type Toast = { text1?: string };
type SetTimer = (callback: (...given: unknown[]) => void, ...rest: unknown[]) => unknown;

/** The libraries are the same for all starts of the app. */
function library(name: string) {
  const module = require(name);
  return module.default ?? module;
}

interface Options {
  hosts: Hosts;
  line: Line;
  quirks: Quirks;
  /** Gets the text of each alert and toast when it is shown. */
  onMessage(text: string): void;
  onCheckout(state: CheckoutState): void;
  /** Called before each press. */
  onPress(): void;
  /** Called every half second while the app is there. */
  onTime(): void;
}

/** A phone with the whole app on it, on jest's clock. Only its storage outlasts the end of the app. */
export function createPhone({
  hosts,
  line,
  quirks,
  onMessage,
  onCheckout,
  onPress,
  onTime,
}: Options) {
  const real = { Date, ...globalTimers() };
  const errors: string[] = [];
  const faultyUntil: Partial<Record<PhoneFault, number>> = {};
  let starts = 0;
  let payingIn = 0;
  let stored: readonly [string, string | null][] = [];
  let alerts: AlertBox[] = [];
  let app: ReturnType<typeof createAppModules>;
  let rendered: ReturnType<typeof render>;
  /** What a start has changed in the libraries. */
  let changes: (() => void)[] = [];

  const isFaulty = (fault: PhoneFault) => real.Date.now() < (faultyUntil[fault] ?? 0);

  // biome-ignore lint/suspicious/noExplicitAny: libraries of all kinds
  function change(target: any, name: string, create: (original: any) => unknown) {
    const original = target[name];
    target[name] = create(original);
    changes.push(() => {
      target[name] = original;
    });
  }

  /** The hosts' clock is always right. */
  function replaceClock() {
    const now = () =>
      real.Date.now() + (!hosts.isRunning() && isFaulty('clock a day ahead') ? DAY_MS : 0);
    globalThis.Date = new Proxy(real.Date, {
      construct: (target, given) => Reflect.construct(target, given.length > 0 ? given : [now()]),
      get: (target, key) => (key === 'now' ? now : Reflect.get(target, key)),
    });
  }

  /** The timers of an app that has ended never fire, but those of the hosts do. */
  function replaceTimers(isAlive: () => boolean) {
    const replace =
      (set: SetTimer): SetTimer =>
      (callback, ...rest) => {
        const isHosts = hosts.isRunning();
        return set(
          (...given) => {
            if (isHosts) hosts.runTimer(() => callback(...given));
            else if (isAlive()) callback(...given);
          },
          ...rest,
        );
      };
    const setters = TIMERS.map((name) => [name, replace(real[name] as SetTimer)]);
    setTimers({ ...real, ...Object.fromEntries(setters) });
    // Ten frames a second are enough: the jest preset draws a thousand.
    globalThis.requestAnimationFrame = (draw) =>
      Number(setTimeout(() => draw(performance.now()), 100));
  }

  function replaceNetwork(isAlive: () => boolean, start: number) {
    globalThis.fetch = (input, init) =>
      new Promise((resolve, reject) => {
        if (!isAlive()) return;
        const request = new Request(input, init);
        hosts.noteReport(request);
        const { signal } = request;
        signal.addEventListener('abort', () => isAlive() && reject(signal.reason));
        const isPayment = /\/(razorpay\/payments|gateway\/pay)$/.test(request.url);
        if (isPayment) payingIn = start;
        line
          .send(request)
          .finally(() => {
            if (isPayment && isAlive()) payingIn = 0;
          })
          .then(
            (response) => {
              if (!isAlive()) return;
              line.onResponse(request);
              resolve(response);
            },
            (error) => isAlive() && reject(error),
          );
      });
  }

  async function restoreStorage() {
    const storage = library('@react-native-async-storage/async-storage');
    await storage.clear();
    await storage.multiSet(stored);
    change(storage, 'setItem', (setItem) => async (...given: unknown[]) => {
      if (isFaulty('storage full')) throw new Error('No space left on the device');
      return setItem(...given);
    });
  }

  function watchMessages(isAlive: () => boolean) {
    const showAlert = (title = '', message = '', buttons: AlertBox['buttons'] = []) => {
      if (!isAlive() || title.startsWith('App updated')) return;
      const text = [title, message].filter(Boolean).join(': ');
      alerts.push({ text, buttons: buttons.length > 0 ? buttons : [{ text: 'OK' }] });
      onMessage(text);
    };
    change(library('react-native').Alert, 'alert', () => showAlert);
    change(library('react-native-toast-message'), 'show', (show) => (options: Toast) => {
      if (isAlive()) onMessage(options.text1 ?? '');
      show(options);
    });
    console.warn = () => {};
    console.error = (...parts: unknown[]) => {
      if (isAlive()) errors.push(parts.map(String).join(' '));
    };
  }

  // React's scheduler uses the same clock, so time that passes also renders.
  async function advance(ms: number) {
    for (let left = ms; left > 0; left -= TICK_MS) {
      await jest.advanceTimersByTimeAsync(Math.min(TICK_MS, left));
      onTime();
    }
  }

  async function start() {
    starts += 1;
    const own = starts;
    const isAlive = () => own === starts;
    alerts = [];
    jest.clearAllMocks(); // they remember every call
    replaceClock();
    replaceTimers(isAlive);
    replaceNetwork(isAlive, own);
    prepareReact();
    app = createAppModules();
    const { defaults, getAdapter } = library('axios');
    defaults.adapter = (config: HttpRequest) => {
      config.headers.set(TIME_LIMIT, config.timeout);
      return getAdapter('fetch', config)(config);
    };
    await restoreStorage();
    replaceCheckouts(app, quirks, {
      isSilent: () => isFaulty('silent checkout'),
      onReceipt: (id) => isAlive() && hosts.noteReceipt(id),
      onCheckout: (state) => isAlive() && onCheckout(state),
    });
    watchMessages(isAlive);
    rendered = render(app('@/app/Root').Root);
    await advance(2000);
  }

  /** Nothing of the app goes on: no timer, no response, no message. */
  async function end() {
    const storage = library('@react-native-async-storage/async-storage');
    stored = await storage.multiGet(await storage.getAllKeys());
    starts += 1;
    rendered.unmount();
    flush();
    await jest.advanceTimersByTimeAsync(0); // what the app still does now must not reach the storage and network of the next start
    for (const undo of changes.reverse()) undo();
    changes = [];
  }

  const screen = createScreen(() => rendered.root._currentFiber());

  return {
    ...screen,
    errors,
    start,
    end,
    advance,
    alerts: () => alerts,
    /** The one that the user can answer: a checkout covers them. */
    frontAlert: () => (screen.checkout() ? undefined : alerts.at(-1)),
    addFault: (fault: PhoneFault, ms: number) => {
      faultyUntil[fault] = real.Date.now() + ms;
    },
    repair: (faults: readonly PhoneFault[] = PHONE_FAULTS) => {
      for (const fault of faults) delete faultyUntil[fault];
    },
    restore: () => void Object.assign(globalThis, real),
    /** The gateway's own page covers the app while it takes a payment. */
    isPaying: () => payingIn === starts,
    write: (key: string, value: string) => {
      stored = [...stored, [key, value]];
    },
    /** The simulated device's controls, such as `openLink`. */
    device: () => Reflect.get(globalThis, 'device'),
    press(button: Element) {
      onPress();
      press(button);
    },
    type,
    /** As the app does whenever it comes back to the front. */
    refresh() {
      const { store } = app('@/store/store');
      void store.dispatch(app('@/store/userKYC/operations').fetchKYCState());
    },
    goBack() {
      onPress();
      const all = screen.pages();
      const event = { nativeEvent: { dismissCount: 1 } };
      if (all.length > 1) all.at(-1)?.props.onDismissed(event);
      flush();
    },
    async answer(alert: AlertBox, name: string) {
      const button = alert.buttons.find(({ text }) => text === name);
      if (!button) return;
      alerts = alerts.filter((other) => other !== alert);
      button.onPress?.();
      flush();
      await jest.advanceTimersByTimeAsync(0);
    },
  };
}

export type Phone = ReturnType<typeof createPhone>;
