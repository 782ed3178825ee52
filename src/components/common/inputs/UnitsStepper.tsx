import { StyleSheet } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, FontSize, Radius } from '@/theme/tokens';
import { REDDIT_SANS_FONT } from '@/theme/typography';
import { Icon } from '../Icon';
import { Touchable } from '../Touchable';
import { Field, FieldBox } from './Field';
import { useSpokenUnits } from './useSpokenUnits';

interface Props {
  value: string;
  onChangeText(text: string): void;
  /** A button is disabled without its handler. */
  onFewer?(): void;
  onMore?(): void;
}

/** Longer numbers would lose digits or turn into exponents. */
const MAX_DIGITS = 9;

export function UnitsStepper({ value, onChangeText, onFewer, onMore }: Props) {
  const { theme } = useTheme();
  const speakNext = useSpokenUnits(value);
  const spoken = (change?: () => void) =>
    change &&
    (() => {
      speakNext();
      change();
    });
  return (
    <FieldBox style={[styles.stepper, { borderColor: Color.Stroke.mid[theme] }]}>
      <Step icon="minus" label="Fewer units" onPress={spoken(onFewer)} />
      <Field
        aria-label="Units"
        inputMode="numeric"
        returnKeyType="done"
        maxLength={MAX_DIGITS}
        value={value}
        onChangeText={onChangeText}
        style={[styles.field, { color: Color.Text.default[theme] }]}
      />
      <Step icon="plus" label="More units" onPress={spoken(onMore)} />
    </FieldBox>
  );
}

interface StepProps {
  icon: 'minus' | 'plus';
  label: string;
  onPress?(): void;
}

function Step({ icon, label, onPress }: StepProps) {
  const { theme } = useTheme();
  const isDisabled = !onPress;
  return (
    <Touchable
      aria-label={label}
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.step, isDisabled && styles.disabled]}
    >
      <Icon name={icon} size={20} color={Color.Icon.default[theme]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  stepper: {
    flexDirection: 'row',
    flexShrink: 1,
    width: 164,
    borderWidth: 1,
    borderRadius: Radius.ROUND,
  },
  step: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  disabled: { opacity: 0.5 },
  field: {
    flex: 1,
    padding: 0,
    fontFamily: REDDIT_SANS_FONT.SEMIBOLD,
    fontSize: FontSize.M,
    textAlign: 'center',
  },
});
