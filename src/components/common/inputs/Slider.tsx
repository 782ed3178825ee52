import { useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { draggable, useDrag } from '@/platform/views/draggable';
import { legacyColors } from '@/theme/palette';
import { GlobalColors, Radius } from '@/theme/tokens';
import { indexAfterKey, nearestIndex } from '../charts/chartGeometry';

interface Props {
  /** The slider's accessible name. */
  label: string;
  minimum: number;
  maximum: number;
  value: number;
  /** What screen readers say for the value: "20%". */
  valueText: string;
  /** Called throughout a drag, always with a whole number. */
  onChange(value: number): void;
}

const THUMB_SIZE = 20;
const TRACK_HEIGHT = 4;
/** A finger that taps, or starts to scroll the page, wobbles sideways by less than this. */
const DRAG_THRESHOLD = 4;
/** Screen readers have no page keys, so a long range is crossed in this many swipes. */
const MAX_SWIPES = 200;

const KEY_ALIASES: Readonly<Record<string, string>> = {
  ArrowUp: 'ArrowRight',
  ArrowDown: 'ArrowLeft',
};

/** Picks a whole number. For other steps, let it pick an index into a list of values. */
export function Slider({ label, minimum, maximum, value, valueText, onChange }: Props) {
  const trackWidth = useRef(0);
  const drag = useDrag();
  /** Where the touch began, and the page position that stands for the minimum. */
  const start = useRef({ x: 0, y: 0, origin: 0, isOnThumb: false });

  const range = maximum - minimum;
  const fraction = (value - minimum) / range;
  // Native accessibility values must be integers.
  const rounded = Math.round(value);

  const beginTouch = ({ nativeEvent: { pageX, pageY, locationX } }: GestureResponderEvent) => {
    const onTrack = locationX - THUMB_SIZE / 2;
    const thumb = fraction * trackWidth.current;
    const isOnThumb = Math.abs(onTrack - thumb) <= THUMB_SIZE / 2;
    // A thumb that is held off its centre doesn't jump.
    const origin = pageX - (isOnThumb ? thumb : onTrack);
    start.current = { x: pageX, y: pageY, origin, isOnThumb };
  };
  const followTouch = ({ nativeEvent: { pageX } }: GestureResponderEvent) =>
    onChange(minimum + nearestIndex(pageX - start.current.origin, trackWidth.current, range + 1));
  const isSideways = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) =>
    Math.abs(pageX - start.current.x) > Math.max(DRAG_THRESHOLD, Math.abs(pageY - start.current.y));
  // A tap counts on release: a touch that goes on to scroll the page must leave the value alone.
  const endTap = (event: GestureResponderEvent) => {
    const { y, isOnThumb } = start.current;
    if (!isOnThumb && Math.abs(event.nativeEvent.pageY - y) < THUMB_SIZE / 2) followTouch(event);
  };

  const swipe = (direction: 1 | -1) => {
    const next = rounded + direction * Math.ceil(range / MAX_SWIPES);
    onChange(Math.min(Math.max(next, minimum), maximum));
  };
  const keyboardProps = {
    tabIndex: 0 as const,
    onKeyDown(event: { nativeEvent: { key: string }; preventDefault(): void }) {
      const { key } = event.nativeEvent;
      const index = indexAfterKey(KEY_ALIASES[key] ?? key, rounded - minimum, range + 1);
      if (index === undefined) return;
      event.preventDefault();
      onChange(minimum + index);
    },
  };

  return (
    // Claims the gesture once it moves sideways.
    <View onMoveShouldSetResponder={isSideways} {...drag} onResponderMove={followTouch}>
      <View
        accessible
        accessibilityRole="adjustable"
        aria-label={label}
        aria-valuemin={minimum}
        aria-valuemax={maximum}
        aria-valuenow={rounded}
        aria-valuetext={valueText}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) =>
          swipe(nativeEvent.actionName === 'increment' ? 1 : -1)
        }
        onLayout={({ nativeEvent }) => {
          trackWidth.current = nativeEvent.layout.width - THUMB_SIZE;
        }}
        onStartShouldSetResponder={() => true}
        onResponderGrant={beginTouch}
        onResponderRelease={endTap}
        {...keyboardProps}
        style={styles.slider}
      >
        {/* Takes no touches, so that `locationX` is always measured from the slider's edge. */}
        <View pointerEvents="none" style={styles.track}>
          <View style={[styles.fill, { width: `${fraction * 100}%` }]} />
          <View style={styles.thumb} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { ...draggable, height: 40, justifyContent: 'center', cursor: 'pointer' },
  track: {
    height: TRACK_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: THUMB_SIZE / 2,
    borderRadius: Radius.ROUND,
    backgroundColor: GlobalColors['brand-blue'][100],
  },
  fill: {
    height: TRACK_HEIGHT,
    borderRadius: Radius.ROUND,
    backgroundColor: legacyColors.secondary,
  },
  thumb: {
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    marginLeft: -THUMB_SIZE / 2,
    borderRadius: Radius.ROUND,
    backgroundColor: legacyColors.secondary,
    boxShadow: '0 1px 3px rgba(14, 15, 23, 0.3)',
  },
});
