import { useState } from 'react';
import { Animated, useWindowDimensions } from 'react-native';
import { useAction } from '@/hooks/useAction';
import { timing } from '@/platform/views/motion';

const SLIDE_MS = 200;

/**
 * `slide` moves the body out to the left, calls `changePage`, and moves it in from the right. It
 * ignores calls until then, so that a double tap can't skip a page.
 */
export function usePageSlide() {
  const { width } = useWindowDimensions();
  const [bodyOffset] = useState(() => new Animated.Value(0));
  const [titleOpacity] = useState(() => new Animated.Value(1));

  const animateTo = (offset: number, opacity: number) =>
    new Promise((resolve) =>
      Animated.parallel([
        timing(bodyOffset, { toValue: offset, duration: SLIDE_MS }),
        timing(titleOpacity, { toValue: opacity, duration: SLIDE_MS }),
      ]).start(resolve),
    );

  const [slide, isSliding] = useAction(async (changePage: () => void) => {
    await animateTo(-width, 0);
    changePage();
    bodyOffset.setValue(width);
    await animateTo(0, 1);
  });

  return { bodyOffset, titleOpacity, slide, isSliding };
}
