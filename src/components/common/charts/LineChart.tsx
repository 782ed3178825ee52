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
import { indexAfterKey, labelLeft, nearestIndex, toPositions } from './chartGeometry';

interface PointLabel<Point> {
  /** Also read by screen readers. An empty text hides the label. */
  text(point: Point): string;
  width: number;
  /** Distance from the point up to the label's top edge, clamped to the chart. */
  lift: number;
  /** Horizontal offset of a point's label; by default it is centred on the point. */
  shift?(index: number): number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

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
  const [touched, setTouched] = useState<number>();
  const [hidden] = useState(() => new Animated.Value(entryDuration ? 1 : 0));
  const start = useRef({ left: 0, x: 0, y: 0 });

  useEffect(() => {
    if (entryDuration) timing(hidden, { toValue: 0, duration: entryDuration }).start();
  }, [hidden, entryDuration]);

  const count = points.length;
  const positions = toPositions(
    points.map(({ value }) => value),
    { width, height, lowest },
  );
  const current = touched ?? count - 1;
  const point = points[current];
  const text = point ? label.text(point) : '';
  const position = touched === undefined ? undefined : positions[touched];

  if (count === 0) return <View style={{ width, height }} />;

  const selectNearest = ({ nativeEvent }: GestureResponderEvent) =>
    setTouched(nearestIndex(nativeEvent.pageX - start.current.left, width, count));
  const clearSelection = () => setTouched(undefined);
  const touchHandlers = {
    onResponderMove: selectNearest,
    onResponderRelease: clearSelection,
    onResponderTerminate: clearSelection,
  };
  const moveBy = (key: string) => {
    const next = indexAfterKey(key, current, count);
    if (next !== undefined) setTouched(next);
    return next !== undefined;
  };
  const keyboardProps = {
    tabIndex: 0 as const,
    onBlur: clearSelection,
    onKeyDown(event: { nativeEvent: { key: string }; preventDefault(): void }) {
      if (moveBy(event.nativeEvent.key)) event.preventDefault();
    },
  };

  return (
    // Claims the gesture once it moves sideways, which stops the page from scrolling.
    <View
      style={{ width, height }}
      onMoveShouldSetResponder={({ nativeEvent: { pageX, pageY } }) =>
        Math.abs(pageX - start.current.x) > Math.abs(pageY - start.current.y)
      }
      onResponderGrant={() => true}
      onResponderTerminationRequest={() => false}
      {...touchHandlers}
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
          selectNearest(event);
        }}
        {...touchHandlers}
        {...keyboardProps}
        style={[StyleSheet.absoluteFill, draggable]}
      >
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <Animated.View
            style={[
              styles.revealMask,
              { transform: [{ translateX: Animated.multiply(hidden, -width) }] },
            ]}
          >
            <Animated.View
              style={{ transform: [{ translateX: Animated.multiply(hidden, width) }] }}
            >
              <Curve {...{ positions, width, height, color, areaColor }} />
            </Animated.View>
          </Animated.View>
          {position && stripColor && (
            <Svg width={width} height={height} style={StyleSheet.absoluteFill}>
              <Line
                x1={position.x}
                x2={position.x}
                y1={0}
                y2={height}
                stroke={stripColor}
                strokeWidth={2}
                strokeDasharray={[2, 5]}
              />
            </Svg>
          )}
          {position && text !== '' && (
            <View
              style={[
                styles.label,
                {
                  top: Math.max(0, position.y - label.lift),
                  left: labelLeft(
                    position.x,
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
  revealMask: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  label: { position: 'absolute' },
});
