import { onSignOut } from './signOutWatch';

/**
 * Runs one task at a time for each key: a call meanwhile gets the result of the running task. After a
 * sign-out the next user begins anew, though an old task may still be going on.
 */
export function oneAtATime<Result>() {
  let running = new Map<unknown, Promise<Result>>();
  onSignOut(() => {
    running = new Map();
  });

  return {
    run(key: unknown, task: () => Promise<Result>): Promise<Result> {
      const current = running.get(key);
      if (current) return current;
      const ofThisUser = running;
      // Kept before the task begins, since that may lead back here.
      let settle = (_: Promise<Result>) => {};
      const result = new Promise<Result>((resolve) => {
        settle = resolve;
      });
      ofThisUser.set(key, result);
      settle(task().finally(() => ofThisUser.delete(key)));
      return result;
    },
    isRunning: (key: unknown): boolean => running.has(key),
    /** All that is running. */
    list: (): Promise<Result>[] => [...running.values()],
  };
}
