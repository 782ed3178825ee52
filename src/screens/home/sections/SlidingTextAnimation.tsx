import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { FeatureStrip } from '@/components/common/text/FeatureStrip';
import { useReducedMotion } from '@/platform/views/useReducedMotion';

/** The first line stays longer than the others: it changes after 4 seconds, then every 2.3. */
const REST = 1700;
const PERIOD = 2300;
const CHANGE = 300;

/** Short lines that take turns. */
export function SlidingTextAnimation({ children: lines }: { children: readonly string[] }) {
  const [isResting, setIsResting] = useState(true);
  const isStill = useReducedMotion();

  useEffect(() => {
    const timer = setTimeout(() => setIsResting(false), REST);
    return () => clearTimeout(timer);
  }, []);

  return (
    <FeatureStrip
      features={isResting ? lines.slice(0, 1) : lines}
      textDuration={PERIOD}
      animationDuration={isStill ? 0 : CHANGE}
      textStyle={styles.text}
      containerStyle={styles.line}
    />
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 16 },
  line: { height: 40, overflow: 'hidden' },
});
