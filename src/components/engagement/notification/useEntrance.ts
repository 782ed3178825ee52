/*
 * Builds a notification's entrance from animated values that run in parallel for the backdrop, the
 * card and the close icon. An effect starts them after mounting and stops them on unmounting. The
 * returned styles are bound to the same values, so the views move without rendering again.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, useWindowDimensions } from 'react-native';
import { spring, timing } from '@/platform/views/motion';

/** Each value runs from 0 (hidden) to 1 (in place). */
const createValues = () => ({
  backdrop: new Animated.Value(0),
  slide: new Animated.Value(0),
  growth: new Animated.Value(0),
  closeFade: new Animated.Value(0),
  closeDrop: new Animated.Value(0),
});

type Values = ReturnType<typeof createValues>;

/**
 * The card slides in while `growth` is still 0, so at 0.3 of its size, and springs to full size
 * only afterwards.
 */
const popUpEntrance = ({ backdrop, slide, growth }: Values) => [
  timing(backdrop, { toValue: 1, duration: 200 }),
  Animated.sequence([
    timing(slide, { toValue: 1, duration: 100 }),
    spring(growth, { toValue: 1, friction: 10, tension: 90 }),
  ]),
];

const sheetEntrance = ({ backdrop, slide }: Values) => [
  timing(backdrop, { toValue: 1, duration: 400, easing: Easing.ease }),
  spring(slide, { toValue: 1, damping: 20, mass: 1, stiffness: 90 }),
];

/**
 * The delay counts from the start of the whole entrance, not from the end of the card's motion.
 */
const closeEntrance = ({ closeFade, closeDrop }: Values, delay: number) => [
  timing(closeFade, { toValue: 1, duration: 200, delay }),
  spring(closeDrop, { toValue: 1, friction: 6, tension: 40, delay }),
];

/** Animates a notification in once: the card, then its close icon. Returns the styles. */
export function useEntrance(isPopUp: boolean) {
  const { height } = useWindowDimensions();
  const [values] = useState(createValues);

  useEffect(() => {
    const entrance = Animated.parallel(
      isPopUp
        ? [...popUpEntrance(values), ...closeEntrance(values, 400)]
        : [...sheetEntrance(values), ...closeEntrance(values, 500)],
    );
    entrance.start();
    return () => entrance.stop();
  }, [isPopUp, values]);

  // With a height of 800, a `slide` of 0.25 puts the card 600 below its place. Nothing clamps the
  // range, so a spring that overshoots 1 passes its target briefly.
  const interpolateValue = (value: Animated.Value, from: number, to: number) =>
    value.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const slide = { translateY: interpolateValue(values.slide, height, 0) };
  return {
    backdrop: { opacity: values.backdrop },
    card: {
      transform: isPopUp ? [slide, { scale: interpolateValue(values.growth, 0.3, 1) }] : [slide],
    },
    close: {
      opacity: values.closeFade,
      transform: [{ translateY: interpolateValue(values.closeDrop, -20, 0) }],
    },
  };
}
