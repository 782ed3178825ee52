import { Animated, Platform } from 'react-native';

/** Browsers have no native driver, and warn when they are asked for one. */
const useNativeDriver = Platform.OS !== 'web';

type Options = Pick<Animated.TimingAnimationConfig, 'toValue' | 'duration' | 'easing' | 'delay'>;

/** A movement off the main thread. For what only moves, turns, scales or fades, not for sizes. */
export const timing = (value: Animated.Value, options: Options): Animated.CompositeAnimation =>
  Animated.timing(value, { ...options, useNativeDriver });

type SpringOptions = Omit<Animated.SpringAnimationConfig, 'useNativeDriver'>;

/** The same, coming to rest by itself. */
export const spring = (
  value: Animated.Value,
  options: SpringOptions,
): Animated.CompositeAnimation => Animated.spring(value, { ...options, useNativeDriver });
