import { useRef, useState } from 'react';
import { Platform, Pressable, StyleSheet, View } from 'react-native';
import type { KeyPress } from '@/hooks/useArrowFocus';
import { TextComponent } from '@/theme/TextComponent';
import { Icon } from '../Icon';
import { OptionList, type OptionListProps } from './OptionList';

interface Props<Value> extends OptionListProps<Value> {
  /** Shown while no option matches `value`. */
  placeholder?: string;
}

/** A select whose options open inline below it, pushing the following content down. */
export function DropDown<Value extends string | number>({
  placeholder = 'Select',
  ...list
}: Props<Value>) {
  const { label: name, options, value, onSelect } = list;
  const [isOpen, setOpen] = useState(false);
  const field = useRef<View>(null);
  const selectedLabel = options.find((option) => option.value === value)?.label;

  const close = () => {
    setOpen(false);
    if (Platform.OS === 'web') field.current?.focus(); // or focus is lost with the list
  };
  const keyboardProps = {
    onKeyDown(event: KeyPress) {
      if (event.nativeEvent.key !== 'ArrowDown') return;
      event.preventDefault();
      setOpen(true);
    },
  };

  return (
    <View>
      <Pressable
        ref={field}
        role="button"
        aria-label={`${name}, ${selectedLabel ?? placeholder}`}
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        {...keyboardProps}
        style={[styles.box, styles.field, isOpen && styles.open]}
      >
        <TextComponent
          numberOfLines={1}
          style={[styles.text, !selectedLabel && styles.placeholder]}
        >
          {selectedLabel ?? placeholder}
        </TextComponent>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={22} color="#333" />
      </Pressable>
      {isOpen && (
        <OptionList
          {...list}
          onSelect={(next) => {
            onSelect(next);
            close();
          }}
          onClose={close}
          style={[styles.box, styles.list]}
        />
      )}
    </View>
  );
}

const RADIUS = 4;

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderColor: '#ccc', borderRadius: RADIUS, backgroundColor: '#fff' },
  field: { flexDirection: 'row', alignItems: 'center', height: 40, paddingHorizontal: 10 },
  open: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  text: { flex: 1, fontSize: 16, color: '#333' },
  placeholder: { color: '#767676' },
  list: {
    flexGrow: 0,
    maxHeight: 220,
    borderTopWidth: 0,
    borderTopLeftRadius: 0,
    borderTopRightRadius: 0,
  },
});
