import { memo, type Ref } from 'react';
import { Pressable, StyleSheet, type TextInput, type TextInputProps, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space, type ThemedColor } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Svg } from '../Svg';
import { AnimatedErrorText } from './AnimatedErrorText';
import { Field, FieldBox } from './Field';

type State = 'default' | 'info' | 'primary' | 'error' | 'success' | 'warning';

interface Props extends Pick<TextInputProps, 'maxLength' | 'keyboardType'> {
  ref?: Ref<TextInput>;
  label?: string;
  isMandatory?: boolean;
  value?: string;
  setValue?(value: string): void;
  placeholder?: string;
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
  /** The accessible name, when the label is rendered elsewhere. */
  'aria-label'?: string;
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
  ref,
  label = '',
  isMandatory = false,
  value = '',
  setValue,
  placeholder = '',
  editable = true,
  isSecret = false,
  maxLength,
  keyboardType,
  leadIcon = '',
  actionIcon = '',
  actionIconCallback,
  onInputTouch,
  inputCallback,
  error = '',
  state = error === '' ? 'default' : 'error',
  'aria-label': name = label || placeholder,
}: Props) {
  const { theme } = useTheme();
  const dim = { color: Color.Text.dim[theme] };

  return (
    <View style={styles.column}>
      {label !== '' && (
        <View style={styles.label}>
          <Text defaultStyle={TextStyles.Compact.Regular.S} style={dim}>
            {label}
          </Text>
          {isMandatory && (
            <Text defaultStyle={TextStyles.Compact.Regular.S} style={dim}>
              *
            </Text>
          )}
        </View>
      )}
      <FieldBox style={[styles.box, { borderColor: BORDERS[state][theme] }]}>
        <Pressable
          accessible={false} // the inner input takes screen reader and keyboard focus
          tabIndex={-1}
          onPress={inputCallback}
          style={[styles.left, !inputCallback && styles.defaultCursor]}
        >
          {leadIcon !== '' && <Svg icon={leadIcon} size={16} stroke={Color.Icon.dim[theme]} />}
          <Field
            ref={ref}
            aria-label={name}
            value={value}
            onChangeText={setValue}
            placeholder={placeholder}
            placeholderTextColor={dim.color}
            editable={editable}
            secureTextEntry={isSecret}
            maxLength={maxLength}
            keyboardType={keyboardType}
            numberOfLines={1}
            lineBreakModeIOS="head"
            tint={Color.Text.brand.primary[theme]}
            onTouch={onInputTouch}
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

const { fontSize, fontWeight } = TextStyles.Compact.Regular.M;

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
    fontWeight,
  },
});
