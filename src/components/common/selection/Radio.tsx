import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color } from '@/theme/tokens';

/** Enabled or greyed out. */
export const RadioStates = { default: 'default', disabled: 'disabled' } as const;
/** Selected or not. */
export const RadioStatus = { active: 'active', inactive: 'inactive' } as const;

interface Props {
  state?: keyof typeof RadioStates;
  status?: keyof typeof RadioStatus;
  /** Called even in the disabled state; omit it to block presses. */
  onPress?(): void;
  'aria-label'?: string;
}

export const Radio = memo(function Radio({
  state = 'default',
  status = 'inactive',
  onPress,
  'aria-label': label,
}: Props) {
  const { theme } = useTheme();
  const isOn = status === 'active';
  const border = isOn && state === 'default' ? Color.Stroke.brand.primary : Color.Stroke.mid;
  const circle = (
    <View style={[styles.circle, { borderColor: border[theme] }]}>
      {isOn && <View style={[styles.dot, { backgroundColor: Color.Fill.brand.primary[theme] }]} />}
    </View>
  );
  if (!onPress) return circle;
  return (
    <Pressable role="radio" aria-checked={isOn} aria-label={label} hitSlop={12} onPress={onPress}>
      {circle}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  circle: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
