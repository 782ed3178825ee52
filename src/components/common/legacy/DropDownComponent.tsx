/*
 * Renders the items as a bordered radio group and marks the one whose value equals the `value`
 * prop. It keeps no state: a press calls `setValue`, and the mark moves when the parent passes the
 * new value back.
 */
import { StyleSheet, View } from 'react-native';
import { legacyColors } from '@/theme/palette';
import { TextComponent } from '@/theme/TextComponent';
import { Icon } from '../Icon';
import { Touchable } from '../Touchable';

type Value = string | number;

interface Props {
  /**
   * Values double as React keys, which are compared as strings, so 1 and '1' can't both appear.
   */
  items?: readonly { label: string; value: Value }[];
  /** The selected item's value. */
  value?: Value | null;
  setValue(value: Value): void;
}

/** A single-select list that is always expanded. */
export function DropDownComponent({ items = [], value: selectedValue, setValue }: Props) {
  return (
    <View role="radiogroup" style={styles.list}>
      {items.map(({ label, value }, index) => {
        // Strict equality: the number 1 doesn't select the item '1', and null or undefined selects
        // none.
        const isSelected = value === selectedValue;
        return (
          <Touchable
            key={value}
            role="radio"
            aria-checked={isSelected}
            aria-label={label}
            onPress={() => setValue(value)}
            style={[styles.item, index === 0 && styles.first]}
          >
            <TextComponent style={[styles.label, isSelected && { color: legacyColors.secondary }]}>
              {label}
            </TextComponent>
            <Icon
              name={isSelected ? 'check-circle' : 'circle-outline'}
              size={15}
              color={legacyColors.secondary}
            />
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * Items have only a bottom margin of 15; `first` adds the same gap at the top.
 */
const styles = StyleSheet.create({
  list: { flex: 1, marginTop: 5, borderWidth: 1, borderColor: '#ccc', borderRadius: 5 },
  item: { flexDirection: 'row', alignItems: 'center', marginHorizontal: 10, marginBottom: 15 },
  first: { marginTop: 15 },
  label: { flex: 1, fontSize: 13 },
});
