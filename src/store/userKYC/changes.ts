let changes = 0;
const running = new Set<Promise<unknown>>();

/** Wrap every request in it that may change the user's KYC data on the server. */
export function trackChange<Result>(request: Promise<Result>): Promise<Result> {
  running.add(request);
  return request.finally(() => {
    running.delete(request);
    // Also after a failure: the server may have saved the change before the connection broke.
    changes += 1;
  });
}

export const isChanging = () => running.size > 0;

/** Waits for the running changes, and for those that follow directly upon them. */
export async function whenUnchanging(): Promise<void> {
  while (isChanging()) {
    await Promise.allSettled(running);
    await new Promise((resolve) => setTimeout(resolve));
  }
}

/** Repeats a load of KYC data during which they changed: it may have read the old ones. */
export async function loadUnchanged<Data>(load: () => Promise<Data>): Promise<Data> {
  const before = changes;
  const data = await load();
  return changes === before ? data : loadUnchanged(load);
}
