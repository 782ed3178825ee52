/*
 * Walks through the steps on a timer, with one pair of animated values for each step. An effect
 * highlights the step at `index` and schedules the next index, which runs the effect again until
 * no step is left.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useIsCovered } from '@/hooks/useIsCovered';
import { timing } from '@/platform/views/motion';

/**
 * The colour takes 1500 + 1200 + 1200 = 3900 ms, so two neighbouring steps overlap for 1400 ms.
 */
const STEP_MS = 2500;
const RISE_MS = 1500;
const HOLD_MS = 1200;
const FALL_MS = 1200;

const createValues = () => ({ scale: new Animated.Value(1), color: new Animated.Value(0) });

/** Outlasts `STEP_MS`, so a step is still fading while the next one lights up. */
function highlight({ scale, color }: ReturnType<typeof createValues>) {
  Animated.parallel([
    Animated.sequence([
      timing(scale, { toValue: 1.04, duration: RISE_MS }),
      timing(scale, { toValue: 1, duration: FALL_MS }),
    ]),
    Animated.sequence([
      Animated.timing(color, { toValue: 1, duration: RISE_MS, useNativeDriver: false }),
      Animated.delay(HOLD_MS),
      Animated.timing(color, { toValue: 0, duration: FALL_MS, useNativeDriver: false }),
    ]),
  ]).start();
}

/** Highlights the steps one after another. Step numbers start at 1. */
export function useStepWalk(count: number) {
  const [values] = useState(() => Array.from({ length: count }, createValues));
  const [index, setIndex] = useState(0);
  const isCovered = useIsCovered();

  useEffect(() => {
    const current = values[index];
    // `index` ends at `count`, where there are no values. While covered no timer runs, and the
    // current step starts over with its full time afterwards.
    if (!current || isCovered) return;
    highlight(current);
    const timer = setTimeout(() => setIndex(index + 1), STEP_MS);
    // Clears only the timer, so the last step's highlight can fade out after `index` has moved on.
    return () => clearTimeout(timer);
  }, [values, index, isCovered]);

  const valuesOf = (step: number) => values[step - 1] ?? createValues();
  return {
    allStepsShown: index === count,
    getScaleAnim: (step: number) => valuesOf(step).scale,
    getColorAnim: (step: number) => valuesOf(step).color,
  };
}
