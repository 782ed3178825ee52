import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import {
  Animated,
  Platform,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { markMoving } from '@/platform/movingLayers';
import { timing } from '@/platform/views/motion';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius } from '@/theme/tokens';
import { Backdrop } from './Backdrop';
import { Layer } from './Layer';
import { useSwipeDown } from './useSwipeDown';

interface Props {
  isOpen: boolean;
  /** The sheet's accessible name. */
  label: string;
  onPressOutside?(): void;
  /** Called on the system back action. Without it, the sheet stays open. */
  onBack?(): void;
  /** Lets the user drag the sheet down. It must close the sheet. */
  onSwipeDown?(): void;
  /** Called when the closing animation has finished. */
  onClosed?(): void;
  /** For options and dates: see `Layer`. */
  isHarmless?: boolean;
  /** Duration of the slide animation, in milliseconds. */
  duration?: number;
  /** How far the sheet slides. Defaults to the window height. */
  distance?: number;
  backdrop?: string;
  /** When false, the backdrop appears and disappears without fading. */
  fades?: boolean;
  padding?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A bottom sheet over a dimmed backdrop, controlled by its parent. */
export function Sheet({
  isOpen,
  label,
  onPressOutside,
  onBack,
  onSwipeDown,
  onClosed,
  isHarmless,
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
  // The layer may be queued behind another one; don't animate until it is presented.
  const [isPresented, setIsPresented] = useState(false);
  const isWaiting = isOpen && !isPresented;

  const finishClosing = useEffectEvent(() => {
    setIsShown(false);
    onClosed?.();
  });
  useEffect(() => {
    if (!isShown) return;
    if (isWaiting) return position.setValue(0);
    const slide = timing(position, { toValue: isOpen ? 1 : 0, duration });
    slide.start(({ finished }) => {
      if (finished && !isOpen) finishClosing();
    });
    return () => slide.stop();
  }, [isOpen, isShown, isWaiting, position, duration]);

  useEffect(() => (isShown && !isOpen ? markMoving() : undefined), [isShown, isOpen]);

  const travel = distance ?? height;
  // Moving a sheet that is closing would stop its animation, and leave it on the screen.
  const swipe = useSwipeDown({
    onDrag: (dragged) => isOpen && position.setValue(1 - dragged / travel),
    onCancel: () => isOpen && timing(position, { toValue: 1, duration }).start(),
    onSwipe: () => onSwipeDown?.(),
  });

  const translateY = position.interpolate({
    inputRange: [0, 1],
    outputRange: [travel, 0],
  });
  // Escape is a keyboard user's only way out, and browsers report it as the back action.
  const back = onBack ?? (Platform.OS === 'web' ? onPressOutside : undefined);

  return (
    // A button that closes the sheet may open a screen, over which it slides out.
    <Layer
      isOpen={isShown}
      label={label}
      slideMs={duration}
      isHarmless={isHarmless}
      onBack={back}
      staysWhenCovered={!isOpen}
    >
      <MountObserver onChange={setIsPresented} />
      <Animated.View
        // Not "auto", which in a browser would undo the layer's own "none".
        pointerEvents={isOpen ? undefined : 'none'}
        style={[styles.layer, fades && { opacity: position }]}
      >
        <Backdrop onPress={onPressOutside} style={{ backgroundColor: backdrop }} />
        <Animated.View
          {...(onSwipeDown && swipe)}
          style={[
            styles.sheet,
            onSwipeDown && unselectable,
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

/** Dragging with a mouse would otherwise select the text. */
const unselectable: ViewStyle & { userSelect: string } = { userSelect: 'none' };

const styles = StyleSheet.create({
  layer: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden' },
  sheet: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 480,
    borderTopLeftRadius: Radius['2XL'],
    borderTopRightRadius: Radius['2XL'],
  },
});
