import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { lastPress, presses } from '@/platform/lastPress';

interface Props extends Omit<PressableProps, 'style'> {
  style?: StyleProp<ViewStyle>;
  pressedOpacity?: number;
}

/** A button that dims while it is pressed. */
export function Touchable({ style, pressedOpacity = 0.2, onPressIn, ...props }: Props) {
  function handlePressIn(event: GestureResponderEvent) {
    event.currentTarget.measureInWindow((_x, y, _width, height) => {
      lastPress.y = y + height / 2;
    });
    presses.emit();
    onPressIn?.(event);
  }
  return (
    <Pressable
      role="button"
      {...props}
      onPressIn={handlePressIn}
      style={({ pressed }) => [style, pressed && { opacity: pressedOpacity }]}
    />
  );
}
