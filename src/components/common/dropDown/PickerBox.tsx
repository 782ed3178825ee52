import type { Ref } from 'react';
import { Pressable, type StyleProp, StyleSheet, type View, type ViewStyle } from 'react-native';
import type { KeyPress } from '@/hooks/useArrowFocus';
import { TextComponent } from '@/theme/TextComponent';
import { Icon } from '../Icon';

interface Props {
  ref?: Ref<View>;
  /** The accessible name, which the value is added to. */
  label: string;
  value?: string;
  placeholder?: string;
  isOpen?: boolean;
  onPress(): void;
  onKeyDown?(event: KeyPress): void;
  style?: StyleProp<ViewStyle>;
}

/** The field of older forms that opens a list or a calendar, and shows what was chosen there. */
export function PickerBox({
  ref,
  label,
  value,
  placeholder = 'Select',
  isOpen = false,
  onPress,
  onKeyDown,
  style,
}: Props) {
  const keyboardProps = { onKeyDown };
  return (
    <Pressable
      ref={ref}
      role="button"
      aria-label={`${label}, ${value || placeholder}`}
      aria-expanded={isOpen}
      onPress={onPress}
      {...keyboardProps}
      style={[pickerStyles.box, styles.field, style]}
    >
      <TextComponent numberOfLines={1} style={[styles.text, !value && styles.placeholder]}>
        {value || placeholder}
      </TextComponent>
      <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={22} color="#333" />
    </Pressable>
  );
}

/** The frame of older fields and of the lists under them. */
export const pickerStyles = StyleSheet.create({
  box: { borderWidth: 1, borderColor: '#ccc', borderRadius: 4, backgroundColor: '#fff' },
});

const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', height: 40, paddingHorizontal: 10 },
  text: { flex: 1, fontSize: 16, color: '#333' },
  placeholder: { color: '#767676' },
});
