import { use, useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { numberOf } from '@/utils/readers';
import { IsAheadContext } from '../lists/viewport';

export const soldVerb = (percent: number) => (percent < 100 ? 'Sold' : 'Sold Out');

/**
 * The animated width of a sold bar's fill. Undefined, which hides the bar, unless the percentage
 * is above 0 and at most 100.
 */
export function useSoldFill(percentage: number | string | null | undefined) {
  const percent = numberOf(percentage) ?? 0;
  const isAhead = use(IsAheadContext);
  const [animatedPercent] = useState(() => new Animated.Value(isAhead ? percent : 0));

  useEffect(() => {
    if (isAhead) return animatedPercent.setValue(percent);
    // The native driver can't animate width.
    const animation = Animated.timing(animatedPercent, {
      toValue: percent,
      duration: 500,
      useNativeDriver: false,
    });
    animation.start();
    return animation.stop;
  }, [animatedPercent, percent, isAhead]);

  if (percent <= 0 || percent > 100) return undefined;
  const width = animatedPercent.interpolate({
    inputRange: [0, 100],
    outputRange: ['0%', '100%'],
    extrapolate: 'clamp',
  });
  return { percent, width };
}
