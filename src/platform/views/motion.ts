import { Animated, Platform } from 'react-native';

/** Browsers have no native driver, and log a warning if it is requested. */
const useNativeDriver = Platform.OS !== 'web';

type Options = Pick<Animated.TimingAnimationConfig, 'toValue' | 'duration' | 'easing' | 'delay'>;

/** `Animated.timing` on the native driver: for transforms and opacity only, not for layout. */
export const timing = (value: Animated.Value, options: Options): Animated.CompositeAnimation =>
  Animated.timing(value, { ...options, useNativeDriver });

type SpringOptions = Omit<Animated.SpringAnimationConfig, 'useNativeDriver'>;

/** `Animated.spring` on the native driver, with the same limits. */
export const spring = (
  value: Animated.Value,
  options: SpringOptions,
): Animated.CompositeAnimation => Animated.spring(value, { ...options, useNativeDriver });
