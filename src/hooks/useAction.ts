import { useRef, useState } from 'react';
import { logError } from '@/utils/logError';

/** What a button does, and whether it is at it. Pressing again meanwhile does nothing. */
export function useAction<Args extends unknown[]>(
  job: (...args: Args) => Promise<void>,
): [run: (...args: Args) => void, isBusy: boolean] {
  const isAtWork = useRef(false);
  const [isBusy, setIsBusy] = useState(false);

  async function run(...args: Args): Promise<void> {
    if (isAtWork.current) return;
    isAtWork.current = true;
    setIsBusy(true);
    await job(...args).catch((error) => logError('Action (Error):', error));
    isAtWork.current = false;
    setIsBusy(false);
  }
  return [(...args) => void run(...args), isBusy];
}
