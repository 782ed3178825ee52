import { useRef, useState } from 'react';
import { errorMessage, isCancelled } from '@/http/HttpError';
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

  function handleError(error: unknown) {
    if (isCancelled(error)) return;
    logError('Action (Error):', error);
    return (options.onError ?? showErrorToast)(error);
  }

  function run(...args: Args) {
    if (isRunningRef.current) return;
    isRunningRef.current = true;
    setIsRunning(true);
    void new Promise((resolve) => resolve(action(...args))).catch(handleError).finally(() => {
      isRunningRef.current = false;
      setIsRunning(false);
    });
  }
  return [run, isRunning];
}
