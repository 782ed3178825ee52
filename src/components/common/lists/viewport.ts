import { createContext } from 'react';
import type { View } from 'react-native';

/** An animated scroll counts as finished after this long without a scroll event. */
const SETTLE_MS = 200;

/** A view's edges, measured from the top of the viewport. */
export interface Position {
  top: number;
  bottom: number;
  viewportHeight: number;
}

/** Tracks the visible part of a page outside React state, so that scrolling renders nothing. */
export function createViewport() {
  const listeners = new Set<() => void>();
  let origin: View | null = null;
  let offset = 0;
  let height = 0;
  let settleTimer: ReturnType<typeof setTimeout> | undefined;

  function notify() {
    if (settleTimer === undefined) for (const listener of listeners) listener();
  }
  function resume() {
    clearTimeout(settleTimer);
    settleTimer = undefined;
    notify();
  }
  function pauseUntilSettled() {
    clearTimeout(settleTimer);
    settleTimer = setTimeout(resume, SETTLE_MS);
  }

  return {
    notify,
    resume,
    pauseUntilSettled,
    /** Calls the listener now, and whenever a view's position may have changed. */
    subscribe(listener: () => void) {
      listeners.add(listener);
      if (settleTimer === undefined) listener();
      return () => void listeners.delete(listener);
    },
    /** Takes a view at the very top of the content. */
    setOrigin(view: View | null) {
      if (!view || view === origin) return;
      origin = view;
      offset = 0; // adding or removing a refresh control remounts the scroll view without an event
    },
    setHeight(next: number) {
      height = next;
      notify();
    },
    getOffset: () => offset,
    setOffset(next: number) {
      offset = next;
      if (settleTimer !== undefined) pauseUntilSettled();
    },
    /** Undefined where views have no layout, as in unit tests. */
    locate(view: View): Position | undefined {
      if (!view.getBoundingClientRect || !origin) return undefined;
      // On phones, rectangles lag behind the scroll offset; the distance between two is exact.
      const rect = view.getBoundingClientRect();
      const top = rect.top - origin.getBoundingClientRect().top - offset;
      return { top, bottom: top + rect.height, viewportHeight: height };
    },
  };
}

export interface Page {
  viewport: ReturnType<typeof createViewport>;
  /** Keeps visible content in place after content above it grew or shrank by this much. */
  compensate(by: number): void;
}

/** The enclosing `PageScroll`, if any. */
export const PageContext = createContext<Page | null>(null);

/** Whether this is a row that its list renders before anybody sees it. */
export const IsAheadContext = createContext(false);
