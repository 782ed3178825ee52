import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Radius, Space } from '@/theme/tokens';
import { iconLabel } from '../iconFile';
import { logPress, type PressEvent } from '../pressEvent';
import { Svg } from '../Svg';
import { Touchable } from '../Touchable';
import {
  type ButtonColor,
  type ButtonSize,
  type ButtonStyle,
  resolveButtonColors,
} from './buttonColors';
import { useSizeCheck } from './useSizeCheck';

interface Props extends PressEvent {
  size?: ButtonSize;
  icon?: string;
  style?: ButtonStyle;
  color?: ButtonColor;
  disabled?: boolean;
  /** The text beside it does the same, and is the one for keyboards and screen readers. */
  isRepeated?: boolean;
  onPress?(): void;
  /** Defaults to a name derived from the icon. */
  'aria-label'?: string;
}

const SIZES = {
  XS: { box: 24, padding: Space.S3, icon: 12 },
  S: { box: 36, padding: Space.S5, icon: 16 },
  M: { box: 48, padding: Space.S5, icon: 24 },
  L: { box: 64, padding: Space.S7, icon: 32 },
} as const;

const MIN_TOUCH_TARGET = 44;

export const IconButton = memo(function IconButton({
  size,
  icon = '',
  style = 'primary',
  color = 'default',
  disabled = false,
  eventName,
  eventData,
  isRepeated = false,
  onPress,
  'aria-label': label = iconLabel(icon),
}: Props) {
  const { theme } = useTheme();
  const colors = resolveButtonColors(style, color, disabled);
  const dimensions = size && SIZES[size];
  useSizeCheck(size, !!dimensions, 'Icon Button');

  const press = () => {
    logPress({ eventName, eventData });
    onPress?.();
  };

  return (
    <Touchable
      aria-label={label}
      disabled={disabled}
      accessible={!isRepeated}
      aria-hidden={isRepeated}
      tabIndex={isRepeated ? -1 : 0}
      hitSlop={Math.max(0, (MIN_TOUCH_TARGET - (dimensions?.box ?? 0)) / 2)}
      onPress={press}
      style={[
        styles.button,
        dimensions && {
          width: dimensions.box,
          height: dimensions.box,
          padding: dimensions.padding,
        },
        colors.border && { borderWidth: 1, borderColor: colors.border[theme] },
        { backgroundColor: colors.background?.[theme] },
      ]}
    >
      <Svg icon={icon} size={dimensions?.icon} stroke={colors.content[theme]} />
    </Touchable>
  );
});

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', borderRadius: Radius.ROUND },
});
