import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { timing } from '@/platform/views/motion';
import { useTheme } from '@/theme/ThemeContext';
import { Color } from '@/theme/tokens';

const HALF_CYCLE_MS = 1500;

/** A thin bar that fades between the brand's two colours while a page loads. */
export function GradientLoader() {
  const { theme } = useTheme();
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const fadeTo = (toValue: number) =>
      timing(opacity, { toValue, duration: HALF_CYCLE_MS, easing: Easing.linear });
    const cycle = Animated.loop(Animated.sequence([fadeTo(1), fadeTo(0)]));
    cycle.start();
    return cycle.stop;
  }, [opacity]);

  return (
    <View
      role="progressbar"
      aria-label="Loading"
      style={[styles.bar, { backgroundColor: Color.Fill.brand.primary[theme] }]}
    >
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          { opacity, backgroundColor: Color.Fill.highlight1[theme] },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ bar: { height: 2 } });
