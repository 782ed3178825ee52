import { watchSignOut } from '@/http/signOutWatch';
import { logError } from '@/utils/logError';

/** Logs a failed fetch, unless a sign-out has ended it. */
export const withErrorLog =
  (fetch: () => { unwrap(): Promise<unknown> }, text: string) => (): Promise<unknown> => {
    const isSignedOut = watchSignOut();
    return fetch()
      .unwrap()
      .catch((error) => isSignedOut() || logError(text, error));
  };
