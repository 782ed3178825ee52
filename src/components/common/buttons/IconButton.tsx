import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Radius, Space } from '@/theme/tokens';
import { iconLabel } from '../iconFile';
import { logPress, type PressEvent } from '../pressEvent';
import { Svg } from '../Svg';
import { Touchable } from '../Touchable';
import { type ButtonColor, type ButtonSize, type ButtonStyle, buttonLook } from './buttonLook';
import { useSizeCheck } from './useSizeCheck';

interface Props extends PressEvent {
  size?: ButtonSize;
  icon?: string;
  style?: ButtonStyle;
  color?: ButtonColor;
  disabled?: boolean;
  onPress?(): void;
  /** What the button does, where its icon doesn't tell. */
  'aria-label'?: string;
}

const SIZES = {
  XS: { box: 24, padding: Space.S3, icon: 12 },
  S: { box: 36, padding: Space.S5, icon: 16 },
  M: { box: 48, padding: Space.S5, icon: 24 },
  L: { box: 64, padding: Space.S7, icon: 32 },
} as const;

/** The least side of what a finger hits surely. */
const TOUCH_SIZE = 44;

export const IconButton = memo(function IconButton({
  size,
  icon = '',
  style = 'primary',
  color = 'default',
  disabled = false,
  eventName,
  eventData,
  onPress,
  'aria-label': label = iconLabel(icon),
}: Props) {
  const { theme } = useTheme();
  const look = buttonLook(style, color, disabled);
  const measures = size && SIZES[size];
  useSizeCheck(size, !!measures, 'Icon Button');

  const press = () => {
    logPress({ eventName, eventData });
    onPress?.();
  };

  return (
    <Touchable
      aria-label={label}
      disabled={disabled}
      hitSlop={Math.max(0, (TOUCH_SIZE - (measures?.box ?? 0)) / 2)}
      onPress={press}
      style={[
        styles.button,
        measures && { width: measures.box, height: measures.box, padding: measures.padding },
        look.border && { borderWidth: 1, borderColor: look.border[theme] },
        { backgroundColor: look.background?.[theme] },
      ]}
    >
      <Svg icon={icon} size={measures?.icon} stroke={look.content[theme]} />
    </Touchable>
  );
});

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', borderRadius: Radius.ROUND },
});
