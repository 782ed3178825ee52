import { useRef, useState } from 'react';
import { errorMessage, HttpError, isCancelled } from '@/http/HttpError';
import { watchSignOut } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import { logError } from '@/utils/logError';

export interface ActionOptions {
  /** Shows a failure to the user, in place of the error toast. It is awaited. */
  onError?(error: unknown): unknown;
}

const showErrorToast = (error: unknown) => showToast('error', errorMessage(error));

/** Runs an async action, ignoring presses while it is running. A failure is logged and shown. */
export function useAction<Args extends unknown[]>(
  action: (...args: Args) => unknown,
  options: ActionOptions = {},
): [run: (...args: Args) => void, isRunning: boolean] {
  // The ref also stops a second press that comes before the next render.
  const isRunningRef = useRef(false);
  const [isRunning, setIsRunning] = useState(false);

  function handleError(error: unknown, hasSignedOut: boolean) {
    // The request that finds the session expired signs out, and an alert says so.
    if (isCancelled(error) || (hasSignedOut && error instanceof HttpError)) return;
    logError('Action (Error):', error);
    return (options.onError ?? showErrorToast)(error);
  }

  function run(...args: Args) {
    if (isRunningRef.current) return;
    isRunningRef.current = true;
    setIsRunning(true);
    const hasSignedOut = watchSignOut();
    void new Promise((resolve) => resolve(action(...args)))
      .catch((error) => handleError(error, hasSignedOut()))
      .finally(() => {
        isRunningRef.current = false;
        setIsRunning(false);
      });
  }
  return [run, isRunning];
}
