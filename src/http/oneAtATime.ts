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
      // The task begins later, since it may lead back here.
      const result = Promise.resolve()
        .then(task)
        .finally(() => ofThisUser.delete(key));
      ofThisUser.set(key, result);
      return result;
    },
    isRunning: (key: unknown): boolean => running.has(key),
    /** All that is running. */
    list: (): Promise<Result>[] => [...running.values()],
  };
}
