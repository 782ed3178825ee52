/*
 * Sweeps a gradient over its parent with the browser's own animation, so no React render is needed
 * while it runs.
 */
import { useEffect, useRef } from 'react';
import type { ShimmerProps } from './Shimmer';

/**
 * A band no wider than the window is outside its parent at both ends, which hides the jump back.
 */
const SWEEP = [{ transform: 'translateX(-100vw)' }, { transform: 'translateX(100vw)' }];

export function Shimmer({ colours: { base, highlight }, duration }: ShimmerProps) {
  const band = useRef<HTMLDivElement>(null);

  useEffect(() => {
    const sweep = band.current?.animate(SWEEP, {
      duration,
      easing: 'ease-in-out',
      iterations: Number.POSITIVE_INFINITY,
    });
    return () => sweep?.cancel();
  }, [duration]);

  const backgroundImage = `linear-gradient(90deg, ${base}, ${highlight}, ${base})`;
  return <div ref={band} style={{ ...FILL, backgroundImage }} />;
}

const FILL = { position: 'absolute', inset: 0 } as const;
