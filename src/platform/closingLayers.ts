import { Platform } from 'react-native';

let closing = 0;

/** Call this when a layer begins to close. Returns the function that ends this. */
export function markClosing(): () => void {
  closing += 1;
  return () => {
    closing -= 1;
  };
}

const POLL_MS = 50;
/** Longer than any layer takes. */
const MAX_WAIT_MS = 1000;

/** iOS would open a checkout over a layer that is closing, which then stays on the screen for good. */
export async function whenLayersHaveClosed(): Promise<void> {
  if (Platform.OS !== 'ios') return;
  const end = performance.now() + MAX_WAIT_MS;
  while (closing > 0 && performance.now() < end) {
    await new Promise((resolve) => setTimeout(resolve, POLL_MS));
  }
}
