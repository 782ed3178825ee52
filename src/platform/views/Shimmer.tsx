import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import { logError } from '@/utils/logError';
import { timing } from './motion';

export interface ShimmerProps {
  /** The colours of the placeholder and of the moving highlight. */
  colours: { base: string; highlight: string };
  /** How long one sweep takes, in milliseconds. */
  duration: number;
}

/** A highlight that sweeps across its parent in a loop, on the native driver. */
export function Shimmer({ colours: { base, highlight }, duration }: ShimmerProps) {
  const { width } = useWindowDimensions();
  const [progress] = useState(() => new Animated.Value(-1));

  useEffect(() => {
    const loop = Animated.loop(timing(progress, { toValue: 1, duration }));
    const attempt = (logText: string, action: () => void) => {
      try {
        action();
      } catch (error) {
        logError(logText, error);
      }
    };
    const timer = setTimeout(() => attempt('Error starting skeleton animation:', loop.start), 0);
    return () => {
      clearTimeout(timer);
      attempt('Error cleaning up skeleton animation:', () => {
        loop.stop();
        progress.setValue(-1);
      });
    };
  }, [progress, duration]);

  return (
    <Animated.View
      style={[
        StyleSheet.absoluteFill,
        { transform: [{ translateX: Animated.multiply(progress, width) }] },
      ]}
    >
      <LinearGradient
        colors={[base, highlight, base]}
        start={[0, 0.5]}
        end={[1, 0.5]}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}
