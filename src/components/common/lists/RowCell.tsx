import type { ReactNode } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { logPress, type PressEvent } from '../pressEvent';

interface Props extends PressEvent {
  children?: ReactNode;
  role?: 'button' | 'checkbox';
  /** The accessible name, for a cell without text. */
  'aria-label'?: string;
  'aria-checked'?: boolean;
  /** Marks the cell as the selected option. */
  isSelected?: boolean;
  disabled?: boolean;
  /** Another cell does the same. Only that one can be reached by keyboards and screen readers. */
  isRepeated?: boolean;
  action?(): void;
  hitSlop?: PressableProps['hitSlop'];
  style?: StyleProp<ViewStyle>;
}

/** Half the gap between rows: any more would steal presses from the row above. */
const HIT_SLOP = 8;

/**
 * A separately pressable cell of a row. Without an action, keyboards skip it, and so do screen
 * readers unless it is a checkbox.
 */
export function RowCell({
  children,
  role = 'button',
  'aria-label': label,
  'aria-checked': checked,
  isSelected = false,
  disabled = false,
  isRepeated = false,
  action,
  eventName,
  eventData,
  hitSlop = HIT_SLOP,
  style,
}: Props) {
  const isControl = !isRepeated && (action !== undefined || role === 'checkbox');
  const press = () => {
    logPress({ eventName, eventData });
    action?.();
  };

  return (
    <Pressable
      role={isControl ? role : undefined}
      aria-label={isControl ? label : undefined}
      aria-checked={checked}
      aria-pressed={isSelected || undefined}
      accessibilityState={{ checked, disabled, selected: isSelected }}
      accessible={isControl}
      aria-hidden={isRepeated}
      tabIndex={isControl && action && !disabled ? 0 : -1}
      disabled={disabled}
      hitSlop={hitSlop}
      onPress={press}
      style={[!action && styles.defaultCursor, style]}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ defaultCursor: { cursor: 'auto' } });
