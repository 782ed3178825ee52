/** The longest time that a request may block a page. The request itself goes on. */
const MAX_BLOCK_MS = 15_000;

/** Waits for a request, and calls `unblock` if it takes too long for the user to be kept waiting. */
export function withMaxBlock<Data>(request: Promise<Data>, unblock: () => void): Promise<Data> {
  const timer = setTimeout(unblock, MAX_BLOCK_MS);
  return request.finally(() => clearTimeout(timer));
}

/** Resolves when a request has ended in any way, or has blocked the page for too long. */
export const waitWithMaxBlock = (request: Promise<unknown>): Promise<void> =>
  new Promise((resolve) => {
    withMaxBlock(request, resolve).then(
      () => resolve(),
      () => resolve(),
    );
  });
