import { StyleSheet } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Field, FieldBox } from '@/components/common/inputs/Field';
import { Touchable } from '@/components/common/Touchable';
import { useTheme } from '@/theme/ThemeContext';
import { Color, FontSize, Radius } from '@/theme/tokens';
import { REDDIT_SANS_FONT } from '@/theme/typography';
import { fewerUnits, moreUnits, typedUnits, type UnitLimits, type Units } from './units';

interface Props {
  units: Units;
  limits: UnitLimits;
  onChange(units: Units): void;
}

/** Longer numbers would lose digits or turn into exponents. */
const MAX_DIGITS = 9;

export function UnitsStepper({ units, limits, onChange }: Props) {
  const { theme } = useTheme();
  return (
    <FieldBox style={[styles.stepper, { borderColor: Color.Stroke.mid[theme] }]}>
      <Step icon="minus" label="Fewer units" to={fewerUnits(units, limits)} onPress={onChange} />
      <Field
        aria-label="Units"
        inputMode="numeric"
        returnKeyType="done"
        maxLength={MAX_DIGITS}
        value={String(units ?? '')}
        onChangeText={(text) => onChange(typedUnits(text, limits))}
        style={[styles.field, { color: Color.Text.default[theme] }]}
      />
      <Step icon="plus" label="More units" to={moreUnits(units, limits)} onPress={onChange} />
    </FieldBox>
  );
}

interface StepProps {
  icon: 'minus' | 'plus';
  label: string;
  /** The button is disabled without it. */
  to: Units;
  onPress(units: Units): void;
}

function Step({ icon, label, to, onPress }: StepProps) {
  const { theme } = useTheme();
  const isDisabled = to === undefined;
  return (
    <Touchable
      aria-label={label}
      disabled={isDisabled}
      onPress={() => onPress(to)}
      style={[styles.step, isDisabled && styles.disabled]}
    >
      <Icon name={icon} size={20} color={Color.Icon.default[theme]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  stepper: { flexDirection: 'row', width: 164, borderWidth: 1, borderRadius: Radius.ROUND },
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
