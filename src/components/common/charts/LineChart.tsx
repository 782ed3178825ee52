import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { draggable } from '@/platform/views/draggable';
import { timing } from '@/platform/views/motion';
import { Text } from '@/theme/typography';
import { Curve } from './Curve';
import { indexAfterKey, labelLeft, nearestIndex, spotsOf } from './chartGeometry';

interface PointLabel<Point> {
  /** Also what screen readers tell. No label shows for a point without a text. */
  text(point: Point): string;
  width: number;
  /** How far above the point the label begins. It stays within the chart. */
  lift: number;
  /** Moves the label of a point to the right; without it the label stands over the point. */
  shift?(index: number): number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

interface Props<Point> {
  /** What the line shows. */
  'aria-label': string;
  points: readonly Point[];
  width: number;
  height: number;
  color: string;
  /** Fills the area under the line, fading downwards. */
  areaColor?: string;
  /** The value at the lower edge. Without it the lowest point lies there. */
  lowest?: number;
  label: PointLabel<Point>;
  /** Of the dashed line through the touched point. */
  stripColor?: string;
  /** How long the line takes to appear, in milliseconds. */
  entryDuration?: number;
}

/** A line over evenly spread points, which tells of the one under the finger. */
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
  const [touched, setTouched] = useState<number>();
  const [hidden] = useState(() => new Animated.Value(entryDuration ? 1 : 0));
  const start = useRef({ left: 0, x: 0, y: 0 });

  useEffect(() => {
    if (entryDuration) timing(hidden, { toValue: 0, duration: entryDuration }).start();
  }, [hidden, entryDuration]);

  const count = points.length;
  const spots = spotsOf(
    points.map(({ value }) => value),
    { width, height, lowest },
  );
  const current = touched ?? count - 1;
  const point = points[current];
  const text = point ? label.text(point) : '';
  const spot = touched === undefined ? undefined : spots[touched];

  if (count === 0) return <View style={{ width, height }} />;

  const follow = ({ nativeEvent }: GestureResponderEvent) =>
    setTouched(nearestIndex(nativeEvent.pageX - start.current.left, width, count));
  const leave = () => setTouched(undefined);
  const tracking = {
    onResponderMove: follow,
    onResponderRelease: leave,
    onResponderTerminate: leave,
  };
  const moveBy = (key: string) => {
    const next = indexAfterKey(key, current, count);
    if (next !== undefined) setTouched(next);
    return next !== undefined;
  };
  const keyboard = {
    tabIndex: 0 as const,
    onBlur: leave,
    onKeyDown(event: { nativeEvent: { key: string }; preventDefault(): void }) {
      if (moveBy(event.nativeEvent.key)) event.preventDefault();
    },
  };

  return (
    // Takes over once a finger goes sideways, and then keeps the page from scrolling.
    <View
      style={{ width, height }}
      onMoveShouldSetResponder={({ nativeEvent: { pageX, pageY } }) =>
        Math.abs(pageX - start.current.x) > Math.abs(pageY - start.current.y)
      }
      onResponderGrant={() => true}
      onResponderTerminationRequest={() => false}
      {...tracking}
    >
      <View
        accessible
        role="slider"
        aria-label={name}
        aria-valuemin={0}
        aria-valuemax={count - 1}
        aria-valuenow={current}
        aria-valuetext={text}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent: { actionName } }) =>
          moveBy(actionName === 'increment' ? 'PageUp' : 'PageDown')
        }
        onStartShouldSetResponder={() => true}
        onResponderGrant={(event) => {
          const { pageX, pageY, locationX } = event.nativeEvent;
          start.current = { left: pageX - locationX, x: pageX, y: pageY };
          follow(event);
        }}
        {...tracking}
        {...keyboard}
        style={[StyleSheet.absoluteFill, draggable]}
      >
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <Animated.View
            style={[
              styles.curtain,
              { transform: [{ translateX: Animated.multiply(hidden, -width) }] },
            ]}
          >
            <Animated.View
              style={{ transform: [{ translateX: Animated.multiply(hidden, width) }] }}
            >
              <Curve {...{ spots, width, height, color, areaColor }} />
            </Animated.View>
          </Animated.View>
          {spot && stripColor && (
            <Svg width={width} height={height} style={StyleSheet.absoluteFill}>
              <Line
                x1={spot.x}
                x2={spot.x}
                y1={0}
                y2={height}
                stroke={stripColor}
                strokeWidth={2}
                strokeDasharray={[2, 5]}
              />
            </Svg>
          )}
          {spot && text !== '' && (
            <View
              style={[
                styles.label,
                {
                  top: Math.max(0, spot.y - label.lift),
                  left: labelLeft(
                    spot.x,
                    { width: label.width, shift: label.shift?.(current) ?? 0 },
                    width,
                  ),
                  width: label.width,
                },
                label.style,
              ]}
            >
              <Text style={label.textStyle}>{text}</Text>
            </View>
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  curtain: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  label: { position: 'absolute' },
});
