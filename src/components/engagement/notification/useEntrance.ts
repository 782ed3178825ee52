import { useEffect, useState } from 'react';
import { Animated, Easing, useWindowDimensions } from 'react-native';
import { spring, timing } from '@/platform/views/motion';

/** From 0, out of sight, to 1, in place. */
const startingPoints = () => ({
  backdrop: new Animated.Value(0),
  slide: new Animated.Value(0),
  growth: new Animated.Value(0),
  closeFade: new Animated.Value(0),
  closeDrop: new Animated.Value(0),
});

type Points = ReturnType<typeof startingPoints>;

const popUpEntrance = ({ backdrop, slide, growth }: Points) => [
  timing(backdrop, { toValue: 1, duration: 200 }),
  Animated.sequence([
    timing(slide, { toValue: 1, duration: 100 }),
    spring(growth, { toValue: 1, friction: 10, tension: 90 }),
  ]),
];

const sheetEntrance = ({ backdrop, slide }: Points) => [
  timing(backdrop, { toValue: 1, duration: 400, easing: Easing.ease }),
  spring(slide, { toValue: 1, damping: 20, mass: 1, stiffness: 90 }),
];

const closeEntrance = ({ closeFade, closeDrop }: Points, delay: number) => [
  timing(closeFade, { toValue: 1, duration: 200, delay }),
  spring(closeDrop, { toValue: 1, friction: 6, tension: 40, delay }),
];

/** Brings in a notification once: the card, then its close mark. Returns the styles that move. */
export function useEntrance(isPopUp: boolean) {
  const { height } = useWindowDimensions();
  const [points] = useState(startingPoints);

  useEffect(() => {
    const entrance = Animated.parallel(
      isPopUp
        ? [...popUpEntrance(points), ...closeEntrance(points, 400)]
        : [...sheetEntrance(points), ...closeEntrance(points, 500)],
    );
    entrance.start();
    return () => entrance.stop();
  }, [isPopUp, points]);

  const between = (point: Animated.Value, from: number, to: number) =>
    point.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const slide = { translateY: between(points.slide, height, 0) };
  return {
    backdrop: { opacity: points.backdrop },
    card: { transform: isPopUp ? [slide, { scale: between(points.growth, 0.3, 1) }] : [slide] },
    close: {
      opacity: points.closeFade,
      transform: [{ translateY: between(points.closeDrop, -20, 0) }],
    },
  };
}
