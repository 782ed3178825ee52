/*
 * Renders options as a radio group that works by touch and by keyboard. Two positions are kept
 * apart: the selected value, which the parent owns and which gets the check mark, and the cursor,
 * which follows the arrow keys and letters. Moving the cursor selects nothing; only a press on an
 * option reports a value. Hiding the list is left to the parent.
 */
import {
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { type KeyPress, useArrowFocus } from '@/hooks/useArrowFocus';
import { legacyColors } from '@/theme/palette';
import { TextComponent } from '@/theme/TextComponent';
import type { Choice } from '@/utils/choice';
import { Icon } from '../Icon';
import { optionAfterKey } from './optionAfterKey';

export interface OptionListProps<Value> {
  /** The list's accessible name. */
  label: string;
  options: readonly Choice<Value>[];
  value?: Value;
  onSelect(value: NoInfer<Value>): void;
}

interface Props<Value> extends OptionListProps<Value> {
  /** Called on Escape; the parent hides the list. */
  onClose(): void;
  style?: StyleProp<ViewStyle>;
}

/** The open list of a drop-down. */
export function OptionList<Value extends string | number>({
  label: name,
  options,
  value: selectedValue,
  onSelect,
  onClose,
  style,
}: Props<Value>) {
  // `findIndex` gives -1 when nothing is selected or the value isn't among the options, and
  // `Math.max` turns that into 0, so the keyboard starts at the first option.
  const start = Math.max(
    0,
    options.findIndex(({ value }) => value === selectedValue),
  );
  const { cursor = start, moveTo, focusProps } = useArrowFocus(start);
  const keyboardProps = {
    onKeyDown(event: KeyPress) {
      const labels = options.map(({ label }) => label);
      const next = optionAfterKey(event.nativeEvent.key, cursor, labels);
      // Keys without a target, such as Tab and the space bar, keep their default action.
      // `preventDefault` below is for handled keys, which would otherwise scroll the list or page
      // as well.
      if (next === undefined) return;
      event.preventDefault();
      moveTo(next);
    },
    onKeyUp(event: KeyPress) {
      if (event.nativeEvent.key !== 'Escape') return;
      event.stopPropagation(); // an enclosing modal would close too
      onClose();
    },
  };

  return (
    <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" style={style}>
      <View role="radiogroup" aria-label={name} {...keyboardProps}>
        {options.map(({ label, value }, index) => (
          <Pressable
            key={value}
            role="radio"
            aria-label={label}
            aria-checked={value === selectedValue}
            onPress={() => onSelect(value)}
            style={({ pressed }) => [styles.option, pressed && styles.pressed]}
            {...focusProps(index, index === cursor)}
          >
            <TextComponent style={styles.label}>{label}</TextComponent>
            {value === selectedValue && (
              <Icon name="check" size={18} color={legacyColors.secondary} />
            )}
          </Pressable>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 40,
    paddingVertical: 8,
    paddingHorizontal: 10,
  },
  pressed: { opacity: 0.5 },
  label: { flex: 1, fontSize: 16, color: '#333' },
});
