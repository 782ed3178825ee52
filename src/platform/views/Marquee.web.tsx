import { useEffect, useRef } from 'react';
import type { MarqueeProps } from './Marquee';

/** In a browser `Animated` would render on every frame, for as long as the page is open. */
export function Marquee({ distance, duration, isStill, children }: MarqueeProps) {
  const row = useRef<HTMLDivElement>(null);

  useEffect(() => {
    if (isStill) return;
    const loop = row.current?.animate(
      { transform: ['translateX(0)', `translateX(-${distance}px)`] },
      { duration, iterations: Number.POSITIVE_INFINITY },
    );
    return () => loop?.cancel();
  }, [distance, duration, isStill]);

  return (
    <div ref={row} style={ROW}>
      {children}
    </div>
  );
}

const ROW = { display: 'flex' } as const;
