import { memo, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { showAlert } from '@/platform/alert';
import { draggable } from '@/platform/views/draggable';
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

const THUMB = 36;
const BORDER = 1;
/** The fill's length at the start. It fills the track when the thumb is at the end. */
const FILL = THUMB + 10;
/** Let go nearer to the end than this, the thumb goes on by itself. */
const CATCH = 50;

interface Click {
  nativeEvent: { detail?: number; pointerType?: string };
}

/** A button that asks for a swipe, so that a slip of the finger does nothing. */
export const SwipeButton = memo(function SwipeButton({ label = '', icon = '', callback }: Props) {
  const { theme } = useTheme();
  const [width, setWidth] = useState(0);
  const [isCompleted, setIsCompleted] = useState(false);
  /** How much of its way the thumb has gone: from 0 to 1. */
  const [progress] = useState(() => new Animated.Value(0));
  const touchedAt = useRef(0);
  const offset = useRef(0);
  const range = Math.max(1, width - 2 * BORDER - FILL);

  const onComplete = () => {
    setIsCompleted(true);
    showAlert('', 'Purchase completed!');
    callback?.();
  };
  const glideToEnd = () => {
    if (isCompleted) return;
    timing(progress, { toValue: 1 }).start(({ finished }) => finished && onComplete());
  };
  const glideBack = () => {
    offset.current = 0;
    timing(progress, { toValue: 0 }).start();
  };

  const dragging = {
    onStartShouldSetResponder: () => !isCompleted,
    onResponderGrant({ nativeEvent }: GestureResponderEvent) {
      touchedAt.current = nativeEvent.pageX;
    },
    onResponderMove({ nativeEvent }: GestureResponderEvent) {
      offset.current = Math.min(Math.max(nativeEvent.pageX - touchedAt.current, 0), range);
      progress.setValue(offset.current / range);
    },
    onResponderRelease: () => (offset.current > range - CATCH ? glideToEnd() : glideBack()),
    onResponderTerminate: glideBack,
  };
  // Whoever can't swipe presses the thumb: by keyboard, or through a screen reader.
  const pressing = {
    onClick({ nativeEvent: { detail, pointerType } }: Click) {
      if (!detail && !pointerType) glideToEnd();
    },
    accessibilityActions: [{ name: 'activate' }],
    onAccessibilityAction: glideToEnd,
  };

  const between = (from: number, to: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const fade = { inputRange: [0, width / 3 / range], outputRange: [1, 0] };
  const brand = { backgroundColor: Color.Fill.brand.primary[theme] };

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
            transform: [{ translateX: between(-range, 0) }],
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
            transform: [{ translateX: between(0, 60) }, { scaleX: between(1, 0.85) }],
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
        {...dragging}
        {...pressing}
        style={[styles.thumb, brand, { transform: [{ translateX: between(0, range) }] }]}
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
    borderWidth: BORDER,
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
    width: THUMB,
    height: THUMB,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: THUMB / 2,
  },
});
