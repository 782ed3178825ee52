import { isSandbox } from '@/settings/build';

type Control = (...args: never[]) => unknown;

const controls: Record<string, Control> = {};
if (isSandbox) Object.assign(globalThis, { device: controls });

/**
 * Adds to the global `device` object of sandbox builds. Tests and the browser console use it to
 * simulate device events: deliver a push, open a link, answer a prompt.
 */
export function addDeviceControls(newControls: Record<string, Control>): void {
  Object.assign(controls, newControls);
}

/** A setting of the simulated device. It survives a reload, but not closing the tab. */
export function simulatedSetting<T>(name: string, initialValue: T) {
  const key = `device:${name}`;
  let current = initialValue; // phones have no `sessionStorage`
  return {
    get(): T {
      const stored = globalThis.sessionStorage?.getItem(key);
      return stored ? (JSON.parse(stored) as T) : current;
    },
    set(value: T): void {
      current = value;
      globalThis.sessionStorage?.setItem(key, JSON.stringify(value));
    },
  };
}

/** A random id of the simulated device, stored on first use. */
export function simulatedId(name: string): () => string {
  const id = simulatedSetting(name, `sandbox-${Math.random().toString(36).slice(2)}`);
  return () => {
    id.set(id.get());
    return id.get();
  };
}
