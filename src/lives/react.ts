import { URL, URLSearchParams } from 'node:url';
import type { ComponentType, ReactElement } from 'react';

// React is loaded once for all starts of the app, since everything that shares its context would have to
// be loaded again with it. It is the production version, which renders much faster.

export interface Fiber {
  /** A text for a view of the system, null for a text. */
  type: unknown;
  memoizedProps: Record<string, unknown> | string | null;
  child: Fiber | null;
  sibling: Fiber | null;
  return: Fiber | null;
}

interface Renderer {
  root: { _currentFiber(): Fiber };
  unmount(): void;
}

// Most views come from these. The jest preset wraps each of them in a component with functions of its own.
jest.mock('react-native/Libraries/Components/View/View', () => ({
  __esModule: true,
  default: 'View',
}));
jest.mock('react-native/Libraries/Text/Text', () => ({ __esModule: true, default: 'Text' }));
jest.mock('react-native/Libraries/ReactNative/requireNativeComponent', () => ({
  __esModule: true,
  default: (name: string) => name,
}));
jest.mock('react-native/Libraries/NativeComponent/NativeComponentRegistry', () => ({
  get: (name: string) => name,
  getWithFallback_DEPRECATED: (name: string) => name,
  setRuntimeConfigProvider: () => {},
}));

let reloads = 0;

/** How often the app has reloaded a partner's page. */
export const reloadCount = () => reloads;

/** What a ref to a view of the system has. */
const nativeView = {
  _nativeTag: -1,
  measure() {},
  measureInWindow() {},
  measureLayout() {},
  setNativeProps() {},
  focus() {},
  reload() {
    reloads += 1;
  },
  blur() {},
};

/** Views have no layout. Meanwhile all of them are at the top of the window. */
export function withLayout(work: () => void) {
  Object.assign(nativeView, { getBoundingClientRect: () => ({ top: 0, height: 0 }) });
  work();
  Reflect.deleteProperty(nativeView, 'getBoundingClientRect');
}

const PRODUCTION = [
  'react',
  'react/jsx-runtime',
  'react/compiler-runtime',
  'react-redux',
  '@reduxjs/toolkit', // else it checks every state for mutations
];

// Expo's URL is written in JavaScript, and every request needs several.
for (const [name, value] of Object.entries({ URL, URLSearchParams })) {
  Object.defineProperty(globalThis, name, { value, configurable: true, writable: true });
}

let renders = 0;
let work: (() => void) | undefined;
let create: ((element: ReactElement, options: object) => Renderer) | undefined;

function doWork() {
  const next = work;
  renders += 1;
  work = undefined;
  next?.();
}

/** The screen is the same for as long as this is. */
export const renderCount = () => renders;

/** Renders what is due, as at the end of a touch. */
export function flush() {
  while (work) doWork();
}

/** React keeps the functions that it finds when it is loaded. */
function loadRenderer() {
  const { setImmediate, performance } = globalThis;
  Object.assign(globalThis, {
    setImmediate: (callback: () => void) => {
      work = callback;
      setImmediate(doWork);
    },
    performance: { now: () => globalThis.performance.now() },
    reportError: (error: unknown) => console.error(error),
  });
  create = require('react-test-renderer').create;
  Object.assign(globalThis, { setImmediate, performance });
}

/** Every use of a name that React Native exports asks jest for its module, unless it is kept. */
function keepExports() {
  const exported = require('react-native');
  for (const [name, { get }] of Object.entries(Object.getOwnPropertyDescriptors(exported))) {
    const keep = () => {
      const value = get?.call(exported);
      Object.defineProperty(exported, name, { value, configurable: true, enumerable: true });
      return value;
    };
    if (get) Object.defineProperty(exported, name, { get: keep, configurable: true });
  }
}

/** Call it before anything else is loaded for a new start of the app. */
export function prepareReact() {
  flush(); // or React would wait for work that went with the last clock
  if (create) return;
  const { NODE_ENV } = process.env;
  Object.assign(process.env, { NODE_ENV: 'production' });
  jest.resetModules();
  loadRenderer();
  for (const name of PRODUCTION) require(name);
  Object.assign(process.env, { NODE_ENV }); // React Native has no native part in tests
  keepExports();
}

export function render(Component: ComponentType): Renderer {
  if (!create) throw new Error('React is not loaded.');
  const renderer = create(require('react').createElement(Component), {
    unstable_isConcurrent: true,
    createNodeMock: () => nativeView,
  });
  flush();
  return renderer;
}
