import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { timing } from './motion';

export interface BlinkProps {
  /** The duration of each fade, in milliseconds. */
  fadeMs: number;
  /** Stops the blinking, and leaves the content visible. */
  isStill: boolean;
  children: ReactNode;
}

/** One cycle, measured in fades. */
const CYCLE = 2.5;
const OPACITY = { inputRange: [0, 1, 1.5, CYCLE], outputRange: [0, 1, 1, 0] };

/** Fades in, stays for half a fade, and fades out, in a loop. */
export function Blink({ fadeMs, isStill, children }: BlinkProps) {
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

  return (
    <Animated.View style={{ opacity: progress.interpolate(OPACITY) }}>{children}</Animated.View>
  );
}
