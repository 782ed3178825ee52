import { memo, type ReactNode } from 'react';
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';
import { FontSize, GlobalColors, Radius, Space } from '@/theme/tokens';
import { Text } from '@/theme/typography';
import { Touchable } from '../Touchable';
import { AnimatedErrorText } from './AnimatedErrorText';

interface Props {
  label: string;
  labelStyle?: StyleProp<TextStyle>;
  value?: string;
  /** Without one the form of a date is shown. */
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
    <View style={[styles.column, { width }, disabled && styles.disabled]}>
      <Text defaultStyle={styles.label} style={labelStyle}>
        {label} *
      </Text>
      <Touchable
        aria-label={hasValue ? `${label}, ${value}` : label}
        disabled={disabled || !editable}
        pressedOpacity={0.5}
        onPress={onPress}
        style={[styles.box, error !== '' && styles.wrong]}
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

const dim = GlobalColors['slate-gray'][300];

const styles = StyleSheet.create({
  column: { alignSelf: 'stretch', minHeight: 84, gap: Space.S5 },
  disabled: { opacity: 0.6 },
  label: { fontFamily: 'System', fontSize: FontSize.S, color: dim },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    padding: Space.S7,
    borderWidth: 1,
    borderColor: GlobalColors.strokeDefault,
    borderRadius: Radius.L,
  },
  wrong: { borderColor: GlobalColors.red[500] },
  value: { fontSize: 14, lineHeight: 16.8, color: GlobalColors['slate-gray'][900] },
  placeholder: { fontSize: FontSize.S, letterSpacing: 1, color: dim },
});
