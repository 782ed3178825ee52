import { useState } from 'react';
import { Animated } from 'react-native';
import { timing } from '@/platform/views/motion';

const FADE_MS = 500;

/** For a note such as "Copied": `show` fades it in, holds it and fades it out. */
export function useFadingNote(holdMs: number) {
  const [opacity] = useState(() => new Animated.Value(0));
  const [isShown, setIsShown] = useState(false);

  function show() {
    setIsShown(true);
    // Starting again stops the earlier run, which then reports that it didn't finish.
    Animated.sequence([
      timing(opacity, { toValue: 1, duration: FADE_MS }),
      timing(opacity, { toValue: 0, duration: FADE_MS, delay: holdMs }),
    ]).start(({ finished }) => finished && setIsShown(false));
  }
  return { isShown, opacity, show };
}
