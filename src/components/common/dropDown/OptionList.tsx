import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import {
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { type KeyPress, useArrowFocus } from '@/hooks/useArrowFocus';
import { Colors } from '@/theme/appStyles';
import { TextComponent } from '@/theme/TextComponent';
import type { Choice } from '@/utils/choice';
import { optionAfterKey } from './optionAfterKey';

export interface OptionListProps<Value> {
  /** What is chosen here, for screen readers. */
  label: string;
  options: readonly Choice<Value>[];
  value?: Value;
  onSelect(value: NoInfer<Value>): void;
}

interface Props<Value> extends OptionListProps<Value> {
  /** Asks the owner to take the list away. */
  onClose(): void;
  style?: StyleProp<ViewStyle>;
}

/** The open list of a drop-down. */
export function OptionList<Value extends string | number>({
  label: name,
  options,
  value: chosen,
  onSelect,
  onClose,
  style,
}: Props<Value>) {
  const start = Math.max(
    0,
    options.findIndex(({ value }) => value === chosen),
  );
  const { cursor = start, moveTo, focusProps } = useArrowFocus(start);
  const keyboard = {
    onKeyDown(event: KeyPress) {
      const labels = options.map(({ label }) => label);
      const next = optionAfterKey(event.nativeEvent.key, cursor, labels);
      if (next === undefined) return;
      event.preventDefault();
      moveTo(next);
    },
    onKeyUp(event: KeyPress) {
      if (event.nativeEvent.key !== 'Escape') return;
      event.stopPropagation(); // a modal around would close too
      onClose();
    },
  };

  return (
    <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" style={style}>
      <View role="radiogroup" aria-label={name} {...keyboard}>
        {options.map(({ label, value }, place) => (
          <Pressable
            key={value}
            role="radio"
            aria-label={label}
            aria-checked={value === chosen}
            onPress={() => onSelect(value)}
            style={({ pressed }) => [styles.option, pressed && styles.pressed]}
            {...focusProps(place, place === cursor)}
          >
            <TextComponent style={styles.label}>{label}</TextComponent>
            {value === chosen && (
              <MaterialCommunityIcons name="check" size={18} color={Colors.secondary} />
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
