import { Platform } from 'react-native';

let moving = 0;

/** Call this when a layer begins to open or to close. Returns the function that ends this. */
export function markMoving(): () => void {
  moving += 1;
  return () => {
    moving -= 1;
  };
}

const POLL_MS = 50;
/** Longer than any layer takes. The time would be over too early in an app that was busy meanwhile. */
const MAX_POLLS = 20;

/**
 * On iOS, a layer stays on the screen for good if a checkout opens over it while it closes, or if its page is
 * removed while it opens.
 */
export async function whenLayersStandStill(): Promise<void> {
  if (Platform.OS !== 'ios') return;
  for (let polls = 0; moving > 0 && polls < MAX_POLLS; polls += 1) {
    await new Promise((resolve) => setTimeout(resolve, POLL_MS));
  }
}
