import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space, type ThemedColor } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Svg } from '../Svg';
import { AnimatedErrorText } from './AnimatedErrorText';
import { Field, FieldBox, type FieldProps } from './Field';

type State = 'default' | 'info' | 'primary' | 'error' | 'success' | 'warning';

interface Props extends Omit<FieldProps, 'style' | 'tint' | 'onTouch'> {
  label?: string;
  isMandatory?: boolean;
  setValue?(value: string): void;
  /** Set to false for a box that opens a list or a calendar; presses are still reported. */
  editable?: boolean;
  isSecret?: boolean;
  leadIcon?: string;
  actionIcon?: string;
  actionIconCallback?(): void;
  /** Called when the input is touched; `inputCallback` when the rest of the box is pressed. */
  onInputTouch?(): void;
  inputCallback?(): void;
  state?: State;
  error?: string;
}

const { validation } = Color.Stroke;

const BORDERS: Readonly<Record<State, ThemedColor>> = {
  default: Color.Stroke.default,
  info: validation.info,
  primary: Color.Stroke.brand.primary,
  error: validation.error,
  success: validation.success,
  warning: validation.warning,
};

export const SimpleInputBase = memo(function SimpleInputBase({
  label = '',
  isMandatory = false,
  value = '',
  setValue,
  placeholder = '',
  editable = true,
  isSecret = false,
  leadIcon = '',
  actionIcon = '',
  actionIconCallback,
  onInputTouch,
  inputCallback,
  error = '',
  state,
  ...field
}: Props) {
  const { theme } = useTheme();
  const border = BORDERS[state ?? (error === '' ? 'default' : 'error')];

  return (
    <View style={styles.column}>
      {label !== '' && (
        <View style={styles.label}>
          <Text defaultStyle={TextStyles.Compact.Regular.S} color="dim">
            {label}
          </Text>
          {isMandatory && (
            <Text defaultStyle={TextStyles.Compact.Regular.S} color="dim">
              *
            </Text>
          )}
        </View>
      )}
      <FieldBox style={[styles.box, { borderColor: border[theme] }]}>
        <Pressable
          accessible={false} // the inner input takes screen reader and keyboard focus
          tabIndex={-1}
          onPress={inputCallback}
          style={[styles.left, !inputCallback && styles.defaultCursor]}
        >
          {leadIcon !== '' && <Svg icon={leadIcon} size={16} stroke={Color.Icon.dim[theme]} />}
          <Field
            aria-label={label || placeholder}
            value={value}
            onChangeText={setValue}
            placeholder={placeholder}
            placeholderTextColor={Color.Text.dim[theme]}
            editable={editable}
            secureTextEntry={isSecret}
            numberOfLines={1}
            lineBreakModeIOS="head"
            tint={Color.Text.brand.primary[theme]}
            onTouch={onInputTouch}
            {...field}
            style={[styles.field, { color: Color.Text.default[theme] }]}
          />
        </Pressable>
        {actionIcon !== '' && (
          <Svg icon={actionIcon} stroke={Color.Icon.mid[theme]} onPress={actionIconCallback} />
        )}
      </FieldBox>
      <AnimatedErrorText error={error} />
    </View>
  );
});

const { fontSize } = TextStyles.Compact.Regular.M;

const styles = StyleSheet.create({
  column: { gap: Space.S5 },
  label: { flexDirection: 'row', gap: 4 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: Space.S4,
    borderWidth: 1,
    borderRadius: Radius.L,
  },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Space.S6 },
  defaultCursor: { cursor: 'auto' },
  field: {
    flex: 1,
    // Android's default padding. Other platforms have none, leaving the box too short to tap.
    paddingVertical: 10,
    paddingHorizontal: 4,
    fontSize,
  },
});
