import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { timing } from './motion';

export interface MarqueeProps {
  /** After this distance the content must look as it did at the start. */
  distance: number;
  /** How long that takes, in milliseconds. */
  duration: number;
  isStill: boolean;
  children: ReactNode;
}

/** A row that moves to the left without an end. */
export function Marquee({ distance, duration, isStill, children }: MarqueeProps) {
  const [translateX] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (isStill) return;
    const lap = { toValue: -distance, duration, easing: Easing.linear };
    const loop = Animated.loop(timing(translateX, lap));
    loop.start();
    return () => {
      loop.stop();
      translateX.setValue(0);
    };
  }, [translateX, distance, duration, isStill]);

  return (
    <Animated.View style={{ flexDirection: 'row', transform: [{ translateX }] }}>
      {children}
    </Animated.View>
  );
}
