import { memo, type ReactNode } from 'react';
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';
import { FontSize, FontWeight, GlobalColors, Space } from '@/theme/tokens';
import { Text } from '@/theme/typography';
import { Touchable } from '../Touchable';
import { AnimatedErrorText } from './AnimatedErrorText';
import { boxStyles, dim } from './labeledBox';

interface Props {
  label: string;
  labelStyle?: StyleProp<TextStyle>;
  value?: string;
  /** When false, the date format is shown as a placeholder. */
  hasValue?: boolean;
  textStyle?: StyleProp<TextStyle>;
  width?: DimensionValue;
  rightIcon?: ReactNode;
  onPress?(): void;
  error?: string;
  disabled?: boolean;
  editable?: boolean;
}

/** Looks like a field and opens a calendar. */
export const LabeledDateInput = memo(function LabeledDateInput({
  label,
  labelStyle,
  value = '',
  hasValue = false,
  textStyle,
  width = '100%',
  rightIcon,
  onPress,
  error = '',
  disabled = false,
  editable = true,
}: Props) {
  return (
    <View style={[boxStyles.column, { width }, disabled && boxStyles.disabled]}>
      <Text defaultStyle={styles.label} style={labelStyle}>
        {label} *
      </Text>
      <Touchable
        aria-label={hasValue ? `${label}, ${value}` : label}
        disabled={disabled || !editable}
        pressedOpacity={0.5}
        onPress={onPress}
        style={[boxStyles.box, styles.box, error !== '' && boxStyles.invalid]}
      >
        <Text defaultStyle={hasValue ? styles.value : styles.placeholder} style={textStyle}>
          {hasValue ? value : 'DD/MM/YYYY'}
        </Text>
        {rightIcon}
      </Touchable>
      <AnimatedErrorText error={error} />
    </View>
  );
});

const styles = StyleSheet.create({
  label: { fontSize: FontSize.S, color: dim },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: Space.S7,
  },
  value: {
    fontSize: 14,
    lineHeight: 16.8,
    fontWeight: FontWeight.Medium,
    color: GlobalColors['slate-gray'][900],
  },
  placeholder: { fontSize: FontSize.S, letterSpacing: 1, color: dim },
});
