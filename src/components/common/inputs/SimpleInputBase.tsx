import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space, type ThemedColor } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Svg } from '../Svg';
import { AnimatedErrorText } from './AnimatedErrorText';
import { Field, FieldBox, type FieldProps } from './Field';

type State = 'default' | 'info' | 'primary' | 'error' | 'success' | 'warning';

interface Props extends Omit<FieldProps, 'style' | 'tint'> {
  label?: string;
  isMandatory?: boolean;
  setValue?(value: string): void;
  /** Set to false for a button that opens a list or a calendar, and shows what was chosen there. */
  editable?: boolean;
  isSecret?: boolean;
  leadIcon?: string;
  actionIcon?: string;
  actionIconCallback?(): void;
  /** Called when the box is pressed beside its text, or anywhere if it isn't editable. */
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
  inputCallback,
  error = '',
  state,
  ...field
}: Props) {
  const { theme } = useTheme();
  const border = BORDERS[state ?? (error === '' ? 'default' : 'error')];
  const box = [styles.box, { borderColor: border[theme] }];
  const lead = leadIcon !== '' && <Svg icon={leadIcon} size={16} stroke={Color.Icon.dim[theme]} />;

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
      {editable ? (
        <FieldBox style={box}>
          <Pressable
            accessible={false} // the inner input takes screen reader and keyboard focus
            tabIndex={-1}
            onPress={inputCallback}
            style={[styles.left, !inputCallback && styles.defaultCursor]}
          >
            {lead}
            <Field
              aria-label={label || placeholder}
              value={value}
              onChangeText={setValue}
              placeholder={placeholder}
              placeholderTextColor={Color.Text.dim[theme]}
              secureTextEntry={isSecret}
              numberOfLines={1}
              lineBreakModeIOS="head"
              tint={Color.Text.brand.primary[theme]}
              {...field}
              style={[styles.field, { color: Color.Text.default[theme] }]}
            />
          </Pressable>
          {actionIcon !== '' && (
            <Svg icon={actionIcon} stroke={Color.Icon.mid[theme]} onPress={actionIconCallback} />
          )}
        </FieldBox>
      ) : (
        <Pressable
          role="button"
          aria-label={[label || placeholder, value].filter(Boolean).join(', ')}
          disabled={!inputCallback}
          onPress={inputCallback}
          style={box}
        >
          {lead}
          <Text
            numberOfLines={1}
            defaultStyle={[styles.field, { color: Color.Text[value ? 'default' : 'dim'][theme] }]}
          >
            {value || placeholder}
          </Text>
          {actionIcon !== '' && <Svg icon={actionIcon} stroke={Color.Icon.mid[theme]} />}
        </Pressable>
      )}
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
