import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Picture } from '@/components/common/Picture';
import { timing } from '@/platform/views/motion';
import { useReducedMotion } from '@/platform/views/useReducedMotion';
import { KIVO_IMAGES } from '@/settings/company';

const ARROWS = [0, 1, 2, 3, 4];
const STAGGER_MS = 200;

/** Five arrows that light up one after the other. */
export function MovingArrows({ isMoving }: { isMoving: boolean }) {
  const [glows] = useState(() => ARROWS.map(() => new Animated.Value(0)));
  const isReduced = useReducedMotion();

  useEffect(() => {
    if (!isMoving || isReduced !== false) return;
    const pulses = glows.map((glow, index) =>
      Animated.sequence([
        timing(glow, { toValue: 1, duration: 800, delay: index * STAGGER_MS }),
        timing(glow, { toValue: 0, duration: 500 }),
      ]),
    );
    const cycle = Animated.loop(Animated.parallel(pulses));
    cycle.start();
    return () => cycle.stop();
  }, [glows, isMoving, isReduced]);

  return (
    <View aria-hidden style={styles.row}>
      {ARROWS.map((index) => (
        <View key={index}>
          <Picture uri={KIVO_IMAGES.arrow} tint="#D9D9D9" style={styles.arrow} />
          {/* A green copy fades in, since the image's tint can't be animated natively. */}
          <Animated.View style={[StyleSheet.absoluteFill, { opacity: glows[index] }]}>
            <Picture uri={KIVO_IMAGES.arrow} tint="#46CE75" style={styles.arrow} />
          </Animated.View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  arrow: { width: 14, height: 14 },
});
