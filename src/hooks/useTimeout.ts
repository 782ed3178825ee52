import { useEffect, useState } from 'react';

/** Returns a `setTimeout` whose pending timers are cleared on unmount. */
export function useTimeout(): (callback: () => void, delayMs: number) => void {
  const [timers] = useState(() => new Set<ReturnType<typeof setTimeout>>());
  useEffect(() => () => timers.forEach(clearTimeout), [timers]);
  return (callback, delayMs) => void timers.add(setTimeout(callback, delayMs));
}
