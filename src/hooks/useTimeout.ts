import { useEffect, useState } from 'react';

/** Does things after a while, unless the screen has closed by then. */
export function useTimeout(): (job: () => void, delay: number) => void {
  const [timers] = useState(() => new Set<ReturnType<typeof setTimeout>>());
  useEffect(() => () => timers.forEach(clearTimeout), [timers]);
  return (job, delay) => void timers.add(setTimeout(job, delay));
}
