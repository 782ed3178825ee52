import { useEffect, useRef } from 'react';
import type { BlinkProps } from './Blink';

const FADES = { opacity: [0, 1, 1, 0], offset: [0, 0.4, 0.6, 1] };

/** In a browser `Animated` would render on every frame, for as long as the page is open. */
export function Blink({ fadeMs, isStill, children }: BlinkProps) {
  const box = useRef<HTMLDivElement>(null);

  useEffect(() => {
    if (isStill) return;
    const loop = box.current?.animate(FADES, {
      duration: 2.5 * fadeMs,
      iterations: Number.POSITIVE_INFINITY,
    });
    return () => loop?.cancel();
  }, [fadeMs, isStill]);

  return (
    <div ref={box} style={COLUMN}>
      {children}
    </div>
  );
}

const COLUMN = { display: 'flex', flexDirection: 'column' } as const;
