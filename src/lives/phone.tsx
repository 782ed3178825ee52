import type { RenderAPI } from '@testing-library/react-native';
import type { Hosts } from './hosts';
import type { Line } from './line';

/** An element on the screen. The test renderer has no types. */
export type Element = RenderAPI['root'];

/** What can be wrong with the phone itself, for a while. */
export const PHONE_FAULTS = ['storage full', 'silent checkout', 'clock a day ahead'] as const;
export type PhoneFault = (typeof PHONE_FAULTS)[number];

export interface AlertBox {
  text: string;
  buttons: { text: string; onPress?(): void }[];
}

export interface Control {
  name: string;
  node: Element;
}

// Expo would replace jest's clock and network at every start of the app.
jest.mock('expo/src/winter', () => ({}));

const DAY_MS = 24 * 60 * 60 * 1000;
const TIMERS = ['setTimeout', 'setInterval', 'setImmediate'] as const;
type SetTimer = (callback: (...given: unknown[]) => void, ...rest: unknown[]) => unknown;

/** Each start of the app has modules of its own. */
function load(name: string) {
  const module = require(name);
  return module.default ?? module;
}

function textOf(node: Element | string): string {
  return typeof node === 'string' ? node : node.children.map(textOf).join(' ');
}

const isView = (type: RegExp) => (node: Element) =>
  typeof node.type === 'string' && type.test(node.type);

/**
 * A phone with the whole app on it, on jest's clock. Only its storage outlasts the end of the app.
 * `onMessage` gets the text of each alert and toast when it is shown.
 */
export function createPhone(hosts: Hosts, line: Line, onMessage: (text: string) => void) {
  const real = { Date, setTimeout, setInterval, setImmediate };
  const errors: string[] = [];
  const faultyUntil: Partial<Record<PhoneFault, number>> = {};
  let starts = 0;
  let payingIn = 0;
  let stored: readonly [string, string | null][] = [];
  let alerts: AlertBox[] = [];
  let library: typeof import('@testing-library/react-native/pure');

  const isFaulty = (fault: PhoneFault) => real.Date.now() < (faultyUntil[fault] ?? 0);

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
    for (const name of TIMERS) {
      const set = real[name] as SetTimer;
      const replacement: SetTimer = (callback, ...rest) => {
        const isHosts = hosts.isRunning();
        return set(
          (...given) => {
            if (isHosts) hosts.run(() => callback(...given));
            else if (isAlive()) callback(...given);
          },
          ...rest,
        );
      };
      Object.assign(globalThis, { [name]: replacement });
    }
    // Ten frames a second are enough: the jest preset draws a thousand.
    globalThis.requestAnimationFrame = (draw) =>
      Number(setTimeout(() => draw(performance.now()), 100));
  }

  function replaceNetwork(isAlive: () => boolean, start: number) {
    globalThis.fetch = (input, init) =>
      new Promise((resolve, reject) => {
        init?.signal?.addEventListener('abort', () => isAlive() && reject(init.signal?.reason));
        const request = new Request(input, init);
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
    const storage = load('@react-native-async-storage/async-storage');
    await storage.multiSet(stored);
    const { setItem } = storage;
    storage.setItem = async (...given: unknown[]) => {
      if (isFaulty('storage full')) throw new Error('No space left on the device');
      return setItem(...given);
    };
  }

  /** A silent checkout closes, and the app never hears of it. */
  function replaceCheckouts() {
    const isSilent = () => isFaulty('silent checkout');
    const never = new Promise<never>(() => {});
    const { razorpay } = require('@/platform/sdk/razorpay');
    const { open } = razorpay;
    razorpay.open = (options: unknown) => open(options).finally(() => isSilent() && never);
    const { cashfree } = require('@/platform/sdk/cashfree');
    const { onResult, startWebCheckout } = cashfree;
    cashfree.startWebCheckout = (session: unknown) =>
      startWebCheckout(session).finally(() => isSilent() && never);
    cashfree.onResult = ({ onVerify, onError }: Record<string, (...given: unknown[]) => void>) =>
      onResult({
        onVerify: (...given: unknown[]) => isSilent() || onVerify?.(...given),
        onError: (...given: unknown[]) => isSilent() || onError?.(...given),
      });
  }

  function watchMessages(isAlive: () => boolean) {
    const { Alert } = require('react-native');
    Alert.alert = (title = '', message = '', buttons: AlertBox['buttons'] = []) => {
      if (!isAlive() || title.startsWith('App updated')) return;
      const text = [title, message].filter(Boolean).join(': ');
      alerts.push({ text, buttons: buttons.length > 0 ? buttons : [{ text: 'OK' }] });
      onMessage(text);
    };
    const toast = load('react-native-toast-message');
    const { show } = toast;
    toast.show = (options: { text1?: string }) => {
      if (isAlive()) onMessage(options.text1 ?? '');
      show(options);
    };
    console.warn = () => {};
    console.error = (...parts: unknown[]) => {
      if (isAlive()) errors.push(parts.map(String).join(' '));
    };
  }

  // React's scheduler uses the same clock, so time that passes also renders.
  const advance = (ms: number) => jest.advanceTimersByTimeAsync(ms);

  async function start() {
    starts += 1;
    const own = starts;
    const isAlive = () => own === starts;
    alerts = [];
    jest.resetModules();
    replaceClock();
    replaceTimers(isAlive);
    replaceNetwork(isAlive, own);

    // Redux checks every state for mutations unless it is loaded for production.
    Object.assign(process.env, { NODE_ENV: 'production' });
    require('@reduxjs/toolkit');
    Object.assign(process.env, { NODE_ENV: 'test' });
    load('axios').defaults.adapter = 'fetch';
    await restoreStorage();
    replaceCheckouts();
    watchMessages(isAlive);
    library = require('@testing-library/react-native/pure');
    Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
    const { Root } = require('@/app/Root');
    const { createElement } = require('react');
    library.render(createElement(Root));
    await advance(2000);
  }

  /** Nothing of the app goes on: no timer, no response, no message. */
  async function end() {
    const storage = load('@react-native-async-storage/async-storage');
    stored = await storage.multiGet(await storage.getAllKeys());
    starts += 1;
    library.cleanup();
  }

  const findAll = (type: RegExp) => library.screen.UNSAFE_root.findAll(isView(type));
  const pages = () => findAll(/^RNSScreen$/);
  /** The topmost sheet of the app. */
  const sheet = () => findAll(/^Modal$/).at(-1);
  /** Another app's page over this one, where the user pays. */
  const checkout = () => findAll(/^RNSFullWindowOverlay$/).at(-1);
  const layer = () => checkout() ?? sheet();
  const front = () => layer() ?? pages().at(-1);

  function buttons(): Control[] {
    const within = front();
    if (!within) return [];
    const { queryAllByRole } = library.within(within);
    return [...queryAllByRole('button'), ...queryAllByRole('radio')]
      .filter(({ props }) => {
        const { disabled, checked } = props.accessibilityState ?? {};
        return !(props['aria-disabled'] ?? disabled) && !(props['aria-checked'] ?? checked);
      })
      .map((node) => {
        const label = node.props['aria-label'] ?? node.props.accessibilityLabel ?? textOf(node);
        return { node, name: label.replace(/₹.*/, '₹').trim() };
      });
  }

  return {
    errors,
    start,
    end,
    advance,
    buttons,
    sheet,
    checkout,
    layer,
    alerts: () => alerts,
    /** The one that the user can answer: a checkout covers them. */
    frontAlert: () => (checkout() ? undefined : alerts.at(-1)),
    addFault: (fault: PhoneFault, ms: number) => {
      faultyUntil[fault] = real.Date.now() + ms;
    },
    repair: () => {
      for (const fault of PHONE_FAULTS) delete faultyUntil[fault];
    },
    restore: () => void Object.assign(globalThis, real),
    /** The gateway's own page covers the app while it takes a payment. */
    isPaying: () => payingIn === starts,
    isSignedOut: () =>
      library.screen.queryByLabelText('Mobile number') !== null ||
      (pages().length === 1 &&
        /Your money/.test(textOf(library.screen.UNSAFE_root)) &&
        buttons().length === 1),
    /** What the user sees first: a sheet, or the page. */
    frontText: () => {
      const element = front();
      return element ? textOf(element) : '';
    },
    pageText: () => pages().slice(-1).map(textOf).join(''),
    /** Fields into which something can be typed. */
    fields: (): Control[] =>
      (front()?.findAll(isView(/^TextInput$/)) ?? []).map((node: Element) => ({
        node,
        name: node.props['aria-label'] ?? node.props.accessibilityLabel ?? '',
      })),
    webPage: () =>
      front()
        ?.findAll(isView(/^WebView$/))
        .at(-1),
    write: (key: string, value: string) => {
      stored = [...stored, [key, value]];
    },
    /** The simulated device's controls, such as `openLink`. */
    device: () => Reflect.get(globalThis, 'device'),
    press: (node: Element) => void library.fireEvent.press(node),
    type: (node: Element, text: string) => void library.fireEvent.changeText(node, text),
    /** As the app does whenever it comes back to the front. */
    refresh() {
      const { store } = require('@/store/store');
      void store.dispatch(require('@/store/userKYC/operations').fetchKYCState());
    },
    goBack() {
      const all = pages();
      const event = { nativeEvent: { dismissCount: 1 } };
      if (all.length > 1) library.act(() => all.at(-1)?.props.onDismissed(event));
    },
    async answer(alert: AlertBox, name: string) {
      const button = alert.buttons.find(({ text }) => text === name);
      if (!button) return;
      alerts = alerts.filter((other) => other !== alert);
      await library.act(async () => button.onPress?.());
    },
  };
}

export type Phone = ReturnType<typeof createPhone>;
