import { type DimensionValue, StyleSheet, View } from 'react-native';
import { GlobalColors, Space } from '@/theme/tokens';
import { Text } from '@/theme/typography';
import type { Choice } from '@/utils/choice';
import { Dropdown } from './Dropdown';

interface Props<Value> {
  width?: DimensionValue;
  label?: string;
  data: readonly Choice<Value>[];
  onSelect(item: Choice<Value>): void;
  value?: Value;
  disabled?: boolean;
  zIndex?: number;
  /** Shows `label` even when an item is chosen. */
  showLabel?: boolean;
}

/** A compact dropdown without a caption. */
export function DropdownOutlined<Value extends string | number>({
  width = '100%',
  label = 'Select an option',
  data,
  onSelect,
  value,
  disabled = false,
  zIndex = 1,
  showLabel = true,
}: Props<Value>) {
  const chosen = data.find((item) => item.value === value);
  return (
    <View style={{ width, zIndex }}>
      <Dropdown
        {...{ label, data, value, onSelect, disabled }}
        aria-label={chosen ? `${label}, ${chosen.label}` : label}
        rowHeight={35}
        chosenRowAt="top"
        chevronColor={GlobalColors.black}
        style={styles.field}
      >
        <Text numberOfLines={1} defaultStyle={styles.text}>
          {chosen && !showLabel ? chosen.label : label}
        </Text>
      </Dropdown>
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    height: 44,
    paddingLeft: Space.S6,
    paddingRight: Space.S5,
    borderWidth: 1,
    borderColor: '#979797',
    borderRadius: 8,
  },
  text: { flexShrink: 1, fontSize: 14, color: GlobalColors.black },
});
