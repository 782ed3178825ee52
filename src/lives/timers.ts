const NAMES = [
  'setTimeout',
  'setInterval',
  'setImmediate',
  'clearTimeout',
  'clearInterval',
  'clearImmediate',
  'queueMicrotask',
] as const;

export type Timers = Pick<typeof globalThis, (typeof NAMES)[number]>;

let current: Timers;

const lasting = Object.fromEntries(
  NAMES.map((name) => [name, (...given: never[]) => Reflect.apply(current[name], null, given)]),
);

export const globalTimers = () =>
  Object.fromEntries(NAMES.map((name) => [name, globalThis[name]])) as unknown as Timers;

/**
 * Makes these the global timers. Libraries keep those that they find when they are loaded, and would go
 * on with the clock of the first life: what is global leads to the newest timers.
 */
export function setTimers(timers: Timers) {
  current = timers;
  Object.assign(globalThis, lasting);
}
