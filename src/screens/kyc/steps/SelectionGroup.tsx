import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AnimatedErrorText } from '@/components/common/inputs/AnimatedErrorText';
import { Touchable } from '@/components/common/Touchable';
import { scaleHeight, scaleWidth } from '@/constants/metrics';
import { GlobalColors, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import type { Choice } from '@/utils/choice';
import { FieldLabel } from './FieldLabel';

interface Props {
  label: string;
  options: readonly Choice<string>[];
  selectedValue?: Choice<string>;
  onSelect(option: Choice<string>): void;
  error?: string;
  disabled?: boolean;
  required?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Half the gap between chips. It makes their touch area 44 high. */
const HIT_SLOP = 4;

/** A single choice, as a row of chips. */
export function SelectionGroup({
  label,
  options,
  selectedValue,
  onSelect,
  error,
  disabled = false,
  required = false,
  style,
}: Props) {
  return (
    <View style={[styles.group, style]}>
      <FieldLabel label={label} isRequired={required} />
      <View role="radiogroup" aria-label={label} style={styles.chips}>
        {options.map((option) => {
          const isSelected = option.value === selectedValue?.value;
          return (
            <Touchable
              key={option.value}
              role="radio"
              aria-checked={isSelected}
              disabled={disabled}
              pressedOpacity={0.6}
              hitSlop={HIT_SLOP}
              onPress={() => onSelect(option)}
              style={[styles.chip, isSelected && styles.selected, disabled && styles.disabled]}
            >
              <Text
                defaultStyle={TextStyles.Compact.Medium.S}
                color={disabled ? 'disabled' : 'default'}
              >
                {option.label}
              </Text>
            </Touchable>
          );
        })}
      </View>
      <AnimatedErrorText error={error} />
    </View>
  );
}

const styles = StyleSheet.create({
  group: { gap: Space.S5 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: Space.S5 },
  chip: {
    justifyContent: 'center',
    minHeight: Math.min(scaleHeight(36), 36),
    paddingVertical: scaleHeight(Space.S5),
    paddingHorizontal: scaleWidth(Space.S6),
    borderWidth: 1,
    borderColor: GlobalColors.strokeLight,
    borderRadius: Radius.ROUND,
    backgroundColor: GlobalColors.white,
  },
  selected: {
    borderColor: GlobalColors['brand-orange'][500],
    backgroundColor: GlobalColors.brandLight,
  },
  disabled: {
    borderColor: GlobalColors['slate-gray'][100],
    backgroundColor: GlobalColors['slate-gray'][50],
  },
});
