import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { logPress, type PressEvent } from '../pressEvent';

interface Props extends PressEvent {
  children?: ReactNode;
  role?: 'button' | 'checkbox';
  /** Names a part that shows no text. */
  'aria-label'?: string;
  'aria-checked'?: boolean;
  /** Whether it stands for what is chosen. */
  isChosen?: boolean;
  disabled?: boolean;
  action?(): void;
  style?: StyleProp<ViewStyle>;
}

/** Half the space between the rows of a list: more would take presses from the row above. */
const HIT_SLOP = 8;

/** A part of a row that takes presses of its own. Keyboards and screen readers pass over idle ones. */
export function RowPart({
  children,
  role = 'button',
  'aria-label': label,
  'aria-checked': checked,
  isChosen = false,
  disabled = false,
  action,
  eventName,
  eventData,
  style,
}: Props) {
  const isControl = action !== undefined || role === 'checkbox';
  const press = () => {
    logPress({ eventName, eventData });
    action?.();
  };

  return (
    <Pressable
      role={isControl ? role : undefined}
      aria-label={isControl ? label : undefined}
      aria-checked={checked}
      aria-pressed={isChosen || undefined}
      accessibilityState={{ checked, disabled, selected: isChosen }}
      accessible={isControl}
      tabIndex={action && !disabled ? 0 : -1}
      disabled={disabled}
      hitSlop={HIT_SLOP}
      onPress={press}
      style={[!action && styles.idle, style]}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ idle: { cursor: 'auto' } });
