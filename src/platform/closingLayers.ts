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
/** Longer than any layer takes. The time would be over too early in an app that was busy meanwhile. */
const MAX_POLLS = 20;

/** iOS would open a checkout over a layer that is closing, which then stays on the screen for good. */
export async function whenLayersHaveClosed(): Promise<void> {
  if (Platform.OS !== 'ios') return;
  for (let polls = 0; closing > 0 && polls < MAX_POLLS; polls += 1) {
    await new Promise((resolve) => setTimeout(resolve, POLL_MS));
  }
}
