/*
 * Draws a track with a thumb that is dragged towards its end to run `callback`. The gesture
 * handlers turn finger movement into `offset` in points and `progress` from 0 to 1, from which the
 * fill, the label and the thumb are drawn. Release either animates to the end, and completes when
 * that animation finishes, or returns the thumb to the start. Keyboard and screen reader
 * activation joins at `animateToEnd`. `isCompleted` is never reset, so a finished button stays
 * finished until it is mounted anew.
 */
import { memo, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { showAlert } from '@/platform/alert';
import { draggable, useDrag } from '@/platform/views/draggable';
import { timing } from '@/platform/views/motion';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius } from '@/theme/tokens';
import { Svg } from '../Svg';

interface Props {
  label?: string;
  icon?: string;
  /** Runs once, when the thumb has reached the end. */
  callback?(): void;
}

const THUMB_SIZE = 36;
const BORDER_WIDTH = 1;
/** The fill grows from this to the whole track as the thumb moves. */
const INITIAL_FILL_WIDTH = THUMB_SIZE + 10;
/** Releasing the thumb within this distance of the end completes the swipe. */
const COMPLETE_THRESHOLD = 50;

interface Click {
  nativeEvent: { detail?: number; pointerType?: string };
}

/** A swipe-to-confirm button, which an accidental tap can't trigger. */
export const SwipeButton = memo(function SwipeButton({ label = '', icon = '', callback }: Props) {
  const { theme } = useTheme();
  const [width, setWidth] = useState(0);
  const [isCompleted, setIsCompleted] = useState(false);
  /** The thumb's position along the track, from 0 to 1. */
  const [progress] = useState(() => new Animated.Value(0));
  const drag = useDrag();
  const startX = useRef(0);
  const offset = useRef(0);
  // The distance the thumb can travel. A track 348 wide gives 348 - 2 - 46 = 300; the minimum of 1
  // keeps the divisions by `range` finite before the first layout.
  const range = Math.max(1, width - 2 * BORDER_WIDTH - INITIAL_FILL_WIDTH);

  const onComplete = () => {
    setIsCompleted(true);
    showAlert('', 'Purchase completed!');
    callback?.();
  };
  const animateToEnd = () => {
    // Activation by key or screen reader doesn't pass `onStartShouldSetResponder`, so completion
    // is checked here too.
    if (isCompleted) return;
    // `finished` is false when a new drag or animation interrupts this one, which then doesn't
    // complete.
    timing(progress, { toValue: 1 }).start(({ finished }) => finished && onComplete());
  };
  const animateBack = () => {
    // Without this, a later release that had no move event would read the old distance.
    offset.current = 0;
    timing(progress, { toValue: 0 }).start();
  };

  const dragHandlers = {
    ...drag,
    onStartShouldSetResponder: () => !isCompleted,
    onResponderGrant({ nativeEvent }: GestureResponderEvent) {
      startX.current = nativeEvent.pageX;
      return drag.onResponderGrant();
    },
    onResponderMove({ nativeEvent }: GestureResponderEvent) {
      offset.current = Math.min(Math.max(nativeEvent.pageX - startX.current, 0), range);
      progress.setValue(offset.current / range);
    },
    // With a range of 300 the swipe completes from just above 250 points; exactly 250 goes back.
    onResponderRelease: () =>
      offset.current > range - COMPLETE_THRESHOLD ? animateToEnd() : animateBack(),
    onResponderTerminate: animateBack,
  };
  // Keyboard and screen reader users activate the thumb instead of swiping.
  const pressHandlers = {
    onClick({ nativeEvent: { detail, pointerType } }: Click) {
      // Keyboard clicks have `detail` 0 and an empty pointer type; a mouse click has neither, so
      // it doesn't complete the swipe.
      if (!detail && !pointerType) animateToEnd();
    },
    accessibilityActions: [{ name: 'activate' }],
    onAccessibilityAction: animateToEnd,
    onAccessibilityTap: animateToEnd, // VoiceOver's double tap, which would only touch the thumb
  };

  const interpolateProgress = (from: number, to: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  // The label is gone after a third of the track's width: for 348, 116 of 300 points, or a
  // progress of 0.387. Clamping stops the opacity from falling below 0 beyond that.
  const fade = { inputRange: [0, width / 3 / range], outputRange: [1, 0] };
  const brand = { backgroundColor: Color.Fill.brand.primary[theme] };

  // The fill spans the whole track and starts shifted left by `range`, so 46 points of it would
  // show; its opacity of 0 at progress 0 hides even those while the thumb rests.
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.track, { borderColor: Color.Stroke.mid[theme] }]}
    >
      <Animated.View
        style={[
          styles.fill,
          brand,
          {
            opacity: progress.interpolate({ inputRange: [0, 0.001, 1], outputRange: [0, 1, 1] }),
            transform: [{ translateX: interpolateProgress(-range, 0) }],
          },
        ]}
      />
      <Animated.Text
        aria-hidden
        allowFontScaling={false}
        numberOfLines={1}
        style={[
          styles.label,
          {
            opacity: progress.interpolate({ ...fade, extrapolate: 'clamp' }),
            transform: [
              { translateX: interpolateProgress(0, 60) },
              { scaleX: interpolateProgress(1, 0.85) },
            ],
          },
        ]}
      >
        {label}
      </Animated.Text>
      <Animated.View
        role="button"
        aria-label={label}
        aria-disabled={isCompleted}
        accessible
        tabIndex={0}
        {...dragHandlers}
        {...pressHandlers}
        style={[
          styles.thumb,
          brand,
          { transform: [{ translateX: interpolateProgress(0, range) }] },
        ]}
      >
        <Svg icon={icon} size={16} stroke={Color.Icon['on-primary'].default[theme]} />
      </Animated.View>
    </View>
  );
});

const styles = StyleSheet.create({
  track: {
    height: 48,
    justifyContent: 'center',
    overflow: 'hidden',
    paddingLeft: 7,
    borderWidth: BORDER_WIDTH,
    borderRadius: Radius.ROUND,
  },
  fill: { ...StyleSheet.absoluteFill, borderRadius: Radius.ROUND },
  label: {
    position: 'absolute',
    left: 0,
    right: 0,
    color: '#333',
    fontSize: 16,
    fontWeight: '600',
    textAlign: 'center',
    pointerEvents: 'none',
  },
  thumb: {
    ...draggable,
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: THUMB_SIZE / 2,
  },
});
