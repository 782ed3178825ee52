import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { timing } from './motion';

export interface BlinkProps {
  /** The duration of each fade, in milliseconds. */
  fadeMs: number;
  /** Stops the blinking, and leaves the content visible. */
  isStill: boolean;
  /** The opacity to fade from and to: 0 by default. */
  lowest?: number;
  children: ReactNode;
}

/** One cycle, measured in fades. */
const CYCLE = 2.5;

/** Fades in, stays for half a fade, and fades out, in a loop. */
export function Blink({ fadeMs, isStill, lowest = 0, children }: BlinkProps) {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    progress.setValue(isStill ? 1 : 0);
    if (isStill) return;
    // Unlike a sequence, a single animation loops on the native side.
    const loop = Animated.loop(
      timing(progress, { toValue: CYCLE, duration: CYCLE * fadeMs, easing: Easing.linear }),
    );
    loop.start();
    return loop.stop;
  }, [progress, fadeMs, isStill]);

  const opacity = progress.interpolate({
    inputRange: [0, 1, 1.5, CYCLE],
    outputRange: [lowest, 1, 1, lowest],
  });
  return <Animated.View style={{ opacity }}>{children}</Animated.View>;
}
