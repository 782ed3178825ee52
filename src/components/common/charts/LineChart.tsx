import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { timing } from '@/platform/views/motion';
import { Curve } from './Curve';
import { toPositions } from './chartGeometry';
import { Pointer, type PointLabel } from './Pointer';

interface Props<Point> {
  'aria-label': string;
  points: readonly Point[];
  width: number;
  height: number;
  color: string;
  /** Fills the area under the line, fading downwards. */
  areaColor?: string;
  /** The value at the bottom edge. Defaults to the lowest point. */
  lowest?: number;
  label: PointLabel<Point>;
  /** The colour of the dashed line through the touched point. */
  stripColor?: string;
  /** Duration of the reveal animation, in milliseconds. */
  entryDuration?: number;
}

/** A line chart of evenly spaced points that shows a label for the touched point. */
export function LineChart<Point extends { value?: number }>({
  'aria-label': name,
  points,
  width,
  height,
  color,
  areaColor,
  lowest,
  label,
  stripColor,
  entryDuration = 0,
}: Props<Point>) {
  const [hidden] = useState(() => new Animated.Value(entryDuration ? 1 : 0));

  useEffect(() => {
    if (entryDuration) timing(hidden, { toValue: 0, duration: entryDuration }).start();
  }, [hidden, entryDuration]);

  if (points.length === 0) return <View style={{ width, height }} />;

  const positions = toPositions(
    points.map(({ value }) => value),
    { width, height, lowest },
  );
  return (
    <View style={{ width, height }}>
      <Animated.View
        style={[
          styles.revealMask,
          { transform: [{ translateX: Animated.multiply(hidden, -width) }] },
        ]}
      >
        <Animated.View style={{ transform: [{ translateX: Animated.multiply(hidden, width) }] }}>
          <Curve {...{ positions, width, height, color, areaColor }} />
        </Animated.View>
      </Animated.View>
      <Pointer {...{ name, points, positions, width, height, label, stripColor }} />
    </View>
  );
}

const styles = StyleSheet.create({
  revealMask: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
});
