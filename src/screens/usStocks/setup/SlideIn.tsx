import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { timing } from '@/platform/views/motion';

const SLIDE = { toValue: 0, duration: 200, easing: Easing.bezier(0, 0, 0.58, 1) };

/** Slides its content in from the right when it is mounted. */
export function SlideIn({ children }: { children: ReactNode }) {
  const [translateX] = useState(() => new Animated.Value(300));
  useEffect(() => {
    const slide = timing(translateX, SLIDE);
    slide.start();
    return slide.stop;
  }, [translateX]);
  return <Animated.View style={{ transform: [{ translateX }] }}>{children}</Animated.View>;
}
