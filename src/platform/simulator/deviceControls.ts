import { isSandbox } from '@/settings/build';

type Control = (...args: never[]) => unknown;

const controls: Record<string, Control> = {};
if (isSandbox) Object.assign(globalThis, { device: controls });

/**
 * Adds to the `device` object of sandbox builds, with which people (in the browser's console) and
 * tests make the phone do things: deliver a push, open a link, answer a prompt.
 */
export function addDeviceControls(offered: Record<string, Control>): void {
  Object.assign(controls, offered);
}

/** A fact about the stand-in phone that outlives a reload, though not the browser tab. */
export function simulatedSetting<T>(name: string, first: T) {
  const key = `device:${name}`;
  return {
    get(): T {
      const kept = globalThis.sessionStorage?.getItem(key);
      return kept ? (JSON.parse(kept) as T) : first;
    },
    set(value: T): void {
      globalThis.sessionStorage?.setItem(key, JSON.stringify(value));
    },
  };
}

/** An id of the stand-in phone, made up when it is first asked for. */
export function simulatedId(name: string): () => string {
  const id = simulatedSetting(name, `sandbox-${Math.random().toString(36).slice(2)}`);
  return () => {
    id.set(id.get());
    return id.get();
  };
}
