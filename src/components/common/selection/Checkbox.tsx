import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius } from '@/theme/tokens';
import { Icon } from '../Icon';

/** Enabled or greyed out. */
export const CheckboxStates = { default: 'default', disabled: 'disabled' } as const;
/** Checked or unchecked. */
export const CheckboxStatus = { active: 'active', inactive: 'inactive' } as const;

interface Props {
  state?: keyof typeof CheckboxStates;
  status?: keyof typeof CheckboxStatus;
  /** Called even in the disabled state; omit it to block presses. */
  onPress?(): void;
  'aria-label'?: string;
}

const { Fill, Stroke } = Color;

function checkboxColors({ state, status }: Pick<Props, 'state' | 'status'>) {
  if (state === 'disabled') {
    return { border: Stroke.mid, fill: Fill.disabled, mark: Color.Icon.disabled };
  }
  return status === 'active'
    ? {
        border: Stroke.brand.primary,
        fill: Fill.brand.primary,
        mark: Color.Icon['on-primary'].default,
      }
    : { border: Stroke.mid, fill: Fill.default };
}

export const Checkbox = memo(function Checkbox({
  state = 'default',
  status = 'inactive',
  onPress,
  'aria-label': label,
}: Props) {
  const { theme } = useTheme();
  const { border, fill, mark } = checkboxColors({ state, status });
  const box = (
    <View style={[styles.box, { borderColor: border[theme], backgroundColor: fill[theme] }]}>
      {mark && status === 'active' && <Icon name="check" size={16} color={mark[theme]} />}
    </View>
  );
  if (!onPress) return box;
  return (
    <Pressable
      role="checkbox"
      aria-checked={status === 'active'}
      aria-label={label}
      hitSlop={12}
      onPress={onPress}
    >
      {box}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: Radius.XS,
  },
});
