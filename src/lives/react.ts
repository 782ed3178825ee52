import type { ComponentType, ReactElement } from 'react';

// React is loaded once for all starts of the app, since everything that shares its context would have to
// be loaded again with it. It is the production version, which renders three times as fast.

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

const PRODUCTION = [
  'react',
  'react/jsx-runtime',
  'react/compiler-runtime',
  'react-redux',
  '@reduxjs/toolkit', // else it checks every state for mutations
];

let work: (() => void) | undefined;
let create: ((element: ReactElement, options: object) => Renderer) | undefined;

function doWork() {
  const next = work;
  work = undefined;
  next?.();
}

/** Renders what is due, as at the end of a touch. */
export function flush() {
  while (work) doWork();
}

/** React keeps the timers that it finds when it is loaded, but each start of the app has its own. */
function loadRenderer() {
  const { setTimeout, clearTimeout, setImmediate, performance } = globalThis;
  Object.assign(globalThis, {
    setTimeout: (...given: Parameters<typeof setTimeout>) => globalThis.setTimeout(...given),
    clearTimeout: (id: number) => globalThis.clearTimeout(id),
    setImmediate: (callback: () => void) => {
      work = callback;
      globalThis.setImmediate(doWork);
    },
    performance: { now: () => globalThis.performance.now() },
    reportError: (error: unknown) => console.error(error),
  });
  create = require('react-test-renderer').create;
  Object.assign(globalThis, { setTimeout, clearTimeout, setImmediate, performance });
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
  return create(require('react').createElement(Component), { unstable_isConcurrent: true });
}
