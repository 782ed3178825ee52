import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { FeatureStrip } from '@/components/common/text/FeatureStrip';
import { scaleFactor } from '@/constants/metrics';
import { useReducedMotion } from '@/platform/views/useReducedMotion';

/** The first line stays longer than the others: it changes after 4 seconds, then every 2.3. */
const START_DELAY_MS = 1700;
const LINE_DURATION_MS = 2300;
const TRANSITION_MS = 300;

/** Rotates through short lines of text. */
export function SlidingTextAnimation({ children: lines }: { children: readonly string[] }) {
  const [isWaiting, setIsWaiting] = useState(true);
  const reduceMotion = useReducedMotion();

  useEffect(() => {
    const timer = setTimeout(() => setIsWaiting(false), START_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <FeatureStrip
      features={isWaiting ? lines.slice(0, 1) : lines}
      textDuration={LINE_DURATION_MS}
      animationDuration={reduceMotion ? 0 : TRANSITION_MS}
      textStyle={styles.text}
      containerStyle={styles.line}
    />
  );
}

const styles = StyleSheet.create({
  // Smaller on narrow phones, where the longest lines would be cut off.
  text: { fontSize: 16 * Math.min(1, scaleFactor) },
  line: { height: 40, overflow: 'hidden' },
});
