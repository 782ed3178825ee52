/*
 * Turns touches, key presses and accessibility actions into one selected index, and draws the
 * strip and label at that point. A touch starts on the inner view, which records where it began
 * and selects the nearest point. Later moves update the selection, and the end of the touch clears
 * it. The outer view compares moves with the recorded start to decide whether to claim the
 * gesture. Keys and accessibility actions share `moveBy`, so they change the same state as a
 * touch.
 */
import { useRef, useState } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { draggable, useDrag } from '@/platform/views/draggable';
import { Text } from '@/theme/typography';
import { indexAfterKey, labelLeft, nearestIndex, type Position } from './chartGeometry';

export interface PointLabel<Point> {
  /** Also read by screen readers. An empty text hides the label. */
  text(point: Point): string;
  /**
   * Fixed in advance, because `labelLeft` centres and clamps the label without measuring it.
   */
  width: number;
  /** Distance from the point up to the label's top edge, clamped to the chart. */
  lift: number;
  /** Horizontal offset of a point's label; by default it is centred on the point. */
  shift?(index: number): number;
  /**
   * Applied after the computed placement, so a `top`, `left` or `width` given here wins.
   */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

interface Props<Point> {
  name: string;
  points: readonly Point[];
  /**
   * Parallel to `points`: the same index means the same point, and undefined marks one without a
   * value.
   */
  positions: readonly (Position | undefined)[];
  width: number;
  height: number;
  label: PointLabel<Point>;
  stripColor?: string;
}

const STRIP_WIDTH = 2;
/** A finger that starts to scroll the page wobbles sideways by less than this. */
const DRAG_THRESHOLD = 6;

/** The layer over the curve that follows a touch. It owns that state, so a drag renders only it. */
export function Pointer<Point>({
  name,
  points,
  positions,
  width,
  height,
  label,
  stripColor,
}: Props<Point>) {
  // Undefined means that nothing is selected, which hides the strip and the label.
  const [touched, setTouched] = useState<number>();
  // Page coordinates of the touch's start, and of the chart's left edge. It is a ref because the
  // handlers need the latest values but nothing drawn depends on them.
  const start = useRef({ left: 0, x: 0, y: 0 });
  const drag = useDrag();

  const count = points.length;
  // Without a selection, screen readers get the last point, and keys start from there: with 100
  // points, the first ArrowLeft selects index 98.
  const current = touched ?? count - 1;
  const point = points[current];
  // There is no point if the list is empty or has become shorter than the selected index. The text
  // is then empty.
  const text = point ? label.text(point) : '';
  const position = touched === undefined ? undefined : positions[touched];

  // Works from the page position and the stored left edge: a `pageX` of 150 with a left edge of 30
  // gives x 120. `nearestIndex` clamps the result, so a finger beyond the edge selects the first
  // or last point.
  const selectNearest = ({ nativeEvent }: GestureResponderEvent) =>
    setTouched(nearestIndex(nativeEvent.pageX - start.current.left, width, count));
  const clearSelection = () => setTouched(undefined);
  const touchHandlers = {
    onResponderMove: selectNearest,
    onResponderRelease: clearSelection,
    onResponderTerminate: clearSelection,
  };
  // Tells whether the key is one that moves the selection, not whether the index changed.
  // ArrowRight on the last point still counts as handled.
  const moveBy = (key: string) => {
    const next = indexAfterKey(key, current, count);
    if (next !== undefined) setTouched(next);
    return next !== undefined;
  };
  const keyboardProps = {
    tabIndex: 0 as const,
    onBlur: clearSelection,
    onKeyDown(event: { nativeEvent: { key: string }; preventDefault(): void }) {
      // Keys such as Tab keep their default action, so focus can leave the chart.
      if (moveBy(event.nativeEvent.key)) event.preventDefault();
    },
  };

  return (
    // Claims the gesture once it moves sideways.
    <View
      style={StyleSheet.absoluteFill}
      onMoveShouldSetResponder={({ nativeEvent: { pageX, pageY } }) =>
        Math.abs(pageX - start.current.x) >
        Math.max(DRAG_THRESHOLD, Math.abs(pageY - start.current.y))
      }
      {...drag}
      {...touchHandlers}
    >
      <View
        accessible
        accessibilityRole="adjustable"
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
          // The strip and label ignore pointer events, so `locationX` is measured from this view,
          // and subtracting it from `pageX` gives the view's left edge.
          const { pageX, pageY, locationX } = event.nativeEvent;
          start.current = { left: pageX - locationX, x: pageX, y: pageY };
          // Must come after `start` is set, since it reads the left edge from there.
          selectNearest(event);
        }}
        {...touchHandlers}
        {...keyboardProps}
        style={[StyleSheet.absoluteFill, draggable]}
      >
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          {position && stripColor && (
            <View style={[styles.strip, { transform: [{ translateX: position.x }] }]}>
              <Strip height={height} color={stripColor} />
            </View>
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

function Strip({ height, color }: { height: number; color: string }) {
  // A stroke spreads to both sides of its line, so the line runs down the middle of the drawing.
  // The strip's negative `left` then puts that middle on the point's x.
  const x = STRIP_WIDTH / 2;
  return (
    <Svg aria-hidden width={STRIP_WIDTH} height={height}>
      <Line
        x1={x}
        x2={x}
        y1={0}
        y2={height}
        stroke={color}
        strokeWidth={STRIP_WIDTH}
        strokeDasharray={[2, 5]}
      />
    </Svg>
  );
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', top: 0, left: -STRIP_WIDTH / 2 },
  label: { position: 'absolute' },
});
