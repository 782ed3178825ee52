/*
 * Shows a labelled drop-down over a fixed list and keeps the choice in local state. Nothing
 * outside the component receives it, and it is lost on unmount.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextComponent } from '@/theme/TextComponent';
import { DropDown } from '../dropDown/DropDown';

const FILTERS = [
  { label: 'All', value: '' },
  { label: 'Option 1', value: 'option1' },
  { label: 'Option 2', value: 'option2' },
  { label: 'Option 3', value: 'option3' },
];

/** A placeholder filter that isn't connected to any data yet. */
export function FilterComponent() {
  // Starts undefined, which matches no option, not even "All", so the untouched state differs from
  // a choice.
  const [filter, setFilter] = useState<string>();
  return (
    <View style={styles.filter}>
      <TextComponent style={styles.label}>Filter By:</TextComponent>
      <DropDown
        label="Filter By"
        placeholder="Select a filter"
        options={FILTERS}
        value={filter}
        onSelect={setFilter}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  filter: { marginVertical: 10, marginHorizontal: 20 },
  label: { marginBottom: 5, fontWeight: 'bold' },
});
