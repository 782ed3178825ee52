let ended = 0;
const running = new Set<Promise<unknown>>();

/**
 * Wrap every request in it that may change the user's KYC data on the server. A step of the wizard
 * wraps all that it does until the wizard has moved on: one that is opened again waits for it.
 */
export function trackChange<Result>(change: Promise<Result>): Promise<Result> {
  running.add(change);
  return change.finally(() => {
    running.delete(change);
    // Also after a failure: the server may have saved the change before the connection broke.
    ended += 1;
  });
}

export const isChanging = () => running.size > 0;

/** Waits for the running changes, and for those that follow directly upon them. */
export async function waitForChanges(): Promise<void> {
  while (isChanging()) {
    await Promise.allSettled(running);
    await new Promise((resolve) => setTimeout(resolve));
  }
}

/** Loads KYC data, and repeats that if they changed meanwhile: it may have read the old ones. */
export async function loadCurrent<Data>(load: () => Promise<Data>): Promise<Data> {
  const before = ended;
  const data = await load();
  return ended === before ? data : loadCurrent(load);
}
