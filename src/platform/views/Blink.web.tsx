import { useEffect, useRef } from 'react';
import type { BlinkProps } from './Blink';

const OFFSETS = [0, 0.4, 0.6, 1];

/** In a browser `Animated` would render on every frame, for as long as the page is open. */
export function Blink({ fadeMs, isStill, lowest = 0, children }: BlinkProps) {
  const box = useRef<HTMLDivElement>(null);

  useEffect(() => {
    if (isStill) return;
    const loop = box.current?.animate(
      { opacity: [lowest, 1, 1, lowest], offset: OFFSETS },
      { duration: 2.5 * fadeMs, iterations: Number.POSITIVE_INFINITY },
    );
    return () => loop?.cancel();
  }, [fadeMs, isStill, lowest]);

  return (
    <div ref={box} style={COLUMN}>
      {children}
    </div>
  );
}

const COLUMN = { display: 'flex', flexDirection: 'column' } as const;
