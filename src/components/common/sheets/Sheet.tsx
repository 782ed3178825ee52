import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import {
  Animated,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { timing } from '@/platform/views/motion';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius } from '@/theme/tokens';
import { Layer } from './Layer';

interface Props {
  isOpen: boolean;
  /** What screen readers call the sheet. */
  label: string;
  onPressOutside?(): void;
  /** The phone's back action. Without it the sheet stays. */
  onBack?(): void;
  /** Told when the sheet has slid away. */
  onClosed?(): void;
  /** Of the slide, in milliseconds. */
  duration?: number;
  /** How far the sheet slides. From below the window, unless another distance is given. */
  distance?: number;
  backdrop?: string;
  /** Off, the backdrop comes and goes at once. */
  fades?: boolean;
  padding?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Slides up from the bottom edge over a dimmed screen. Its owner opens and closes it. */
export function Sheet({
  isOpen,
  label,
  onPressOutside,
  onBack,
  onClosed,
  duration = 300,
  distance,
  backdrop = 'rgba(0, 0, 0, 0.5)',
  fades = true,
  padding = 0,
  style,
  children,
}: Props) {
  const { theme } = useTheme();
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const [position] = useState(() => new Animated.Value(0));
  const [isShown, setIsShown] = useState(isOpen);
  if (isOpen && !isShown) setIsShown(true);
  // The layer may have to wait for another one, and the slide should not run unseen meanwhile.
  const [isPresented, setIsPresented] = useState(false);
  const isWaiting = isOpen && !isPresented;

  const leave = useEffectEvent(() => {
    setIsShown(false);
    onClosed?.();
  });
  useEffect(() => {
    if (!isShown || isWaiting) return;
    const slide = timing(position, { toValue: isOpen ? 1 : 0, duration });
    slide.start(({ finished }) => {
      if (finished && !isOpen) leave();
    });
    return () => slide.stop();
  }, [isOpen, isShown, isWaiting, position, duration]);

  const translateY = position.interpolate({
    inputRange: [0, 1],
    outputRange: [distance ?? height, 0],
  });
  // Escape is all that a keyboard has to leave by; browsers report it as the back action.
  const back = onBack ?? (Platform.OS === 'web' ? onPressOutside : undefined);

  return (
    <Layer isOpen={isShown} label={label} onBack={back}>
      <MountObserver onChange={setIsPresented} />
      <Animated.View
        pointerEvents={isOpen ? 'auto' : 'none'}
        style={[styles.layer, fades && { opacity: position }]}
      >
        <Pressable
          accessible={onPressOutside !== undefined}
          role={onPressOutside && 'button'}
          aria-label={onPressOutside && 'Close'}
          tabIndex={-1}
          onPress={onPressOutside}
          style={[StyleSheet.absoluteFill, styles.backdrop, { backgroundColor: backdrop }]}
        />
        <Animated.View
          style={[
            styles.sheet,
            { backgroundColor: Color.Fill.default[theme], padding },
            style,
            { paddingBottom: Math.max(padding, bottom), transform: [{ translateY }] },
          ]}
        >
          {children}
        </Animated.View>
      </Animated.View>
    </Layer>
  );
}

function MountObserver({ onChange }: { onChange(isMounted: boolean): void }) {
  useEffect(() => {
    onChange(true);
    return () => onChange(false);
  }, [onChange]);
  return null;
}

const styles = StyleSheet.create({
  layer: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden' },
  backdrop: { cursor: 'auto' },
  sheet: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 480,
    borderTopLeftRadius: Radius['2XL'],
    borderTopRightRadius: Radius['2XL'],
  },
});
