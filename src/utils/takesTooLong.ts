/** The longest time that a request may block a page. */
const MAX_BLOCK_MS = 15_000;

/**
 * Resolves with false once a request has ended in any way, or with true if the user must not be kept
 * waiting for it any longer. The request itself goes on.
 */
export const takesTooLong = (
  request: Promise<unknown>,
  maxMs: number = MAX_BLOCK_MS,
): Promise<boolean> =>
  new Promise((resolve) => {
    const timer = setTimeout(() => resolve(true), maxMs);
    const end = () => {
      clearTimeout(timer);
      resolve(false);
    };
    request.then(end, end);
  });
