/*
 * Joins a field and an inline list into one select. The chosen value belongs to the parent, while
 * whether the list is open is state held here. A press on the field toggles the list, and the list
 * closes itself through `close` after a choice or on Escape. The list is mounted only while open,
 * so it starts afresh at the selected option each time.
 */
import { useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import type { KeyPress } from '@/hooks/useArrowFocus';
import { OptionList, type OptionListProps } from './OptionList';
import { PickerBox, pickerStyles } from './PickerBox';

interface Props<Value> extends OptionListProps<Value> {
  /** Shown while no option matches `value`. */
  placeholder?: string;
}

/** A select whose options open inline below it, pushing the following content down. */
export function DropDown<Value extends string | number>({ placeholder, ...list }: Props<Value>) {
  const { label: name, options, value, onSelect } = list;
  const [isOpen, setOpen] = useState(false);
  const field = useRef<View>(null);
  const selectedLabel = options.find((option) => option.value === value)?.label;

  const close = () => {
    setOpen(false);
    if (Platform.OS === 'web') field.current?.focus(); // or focus is lost with the list
  };
  function openByKey(event: KeyPress) {
    // The down arrow only opens, and never toggles. Other keys keep their default action, so Tab
    // can still leave the field.
    if (event.nativeEvent.key !== 'ArrowDown') return;
    event.preventDefault();
    setOpen(true);
  }

  return (
    <View>
      <PickerBox
        ref={field}
        label={name}
        value={selectedLabel}
        placeholder={placeholder}
        isOpen={isOpen}
        onPress={() => setOpen(!isOpen)}
        onKeyDown={openByKey}
        style={isOpen && styles.open}
      />
      {isOpen && (
        <OptionList
          {...list}
          onSelect={(next) => {
            // Runs for the option that is already selected too, so the parent may receive an
            // unchanged value.
            onSelect(next);
            close();
          }}
          onClose={close}
          style={[pickerStyles.box, styles.list]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  open: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  list: {
    flexGrow: 0,
    maxHeight: 220,
    borderTopWidth: 0,
    borderTopLeftRadius: 0,
    borderTopRightRadius: 0,
  },
});
