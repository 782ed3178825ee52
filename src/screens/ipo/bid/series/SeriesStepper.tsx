/*
 * Lets the user set the units of one series by typing or with a plus and a minus button. Every
 * route ends in `onChange`, which receives a function from the last units to the new ones. Nothing
 * is stored here, so the field shows a change only when the parent passes it back as `units`.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Field, FieldBox } from '@/components/common/inputs/Field';
import { useSpokenUnits } from '@/components/common/inputs/useSpokenUnits';
import { Touchable } from '@/components/common/Touchable';
import { Color, FontSize, Radius } from '@/theme/tokens';
import { REDDIT_SANS_FONT } from '@/theme/typography';
import { latinDigits } from '@/utils/masks';

interface Props {
  /** The series' name, for screen readers. */
  name: string;
  units: number;
  color: string;
  /** Takes an update, so that two quick presses both count. */
  onChange(update: (units: number) => number): void;
}

/** As many as the field can show on a narrow screen. */
const MAX_DIGITS = 7;

/** The buttons are above and below the field: beside it, or each other, they would be too narrow to hit. */
export function SeriesStepper({ name, units, color, onChange }: Props) {
  const speakNext = useSpokenUnits(units);
  // The floor of 0 applies to the last value when the update runs, not to the `units` of this
  // render. Two quick presses of minus at 1 therefore give 0 and 0 again, even if the second comes
  // before the button is disabled.
  const step = (by: number) => {
    speakNext();
    onChange((last) => Math.max(last + by, 0));
  };

  // Clearing the field means 0 units. Text that starts with a digit is read up to its first other
  // character, so "12a" gives 12 and "007" gives 7. Anything else, such as "-5", calls nothing and
  // leaves the units as they were, which keeps NaN out of the parent's state.
  function onChangeText(typed: string) {
    const text = latinDigits(typed);
    if (text === '') onChange(() => 0);
    else if (/^\d/.test(text)) onChange(() => Number.parseInt(text, 10));
  }

  return (
    <FieldBox style={[styles.box, { borderColor: color }]}>
      <Touchable
        aria-label={`More units of series ${name}`}
        onPress={() => step(1)}
        style={styles.button}
      >
        <Icon name="plus" size={18} color={color} />
      </Touchable>
      <Field
        aria-label={`Units of series ${name}`}
        inputMode="numeric"
        returnKeyType="done"
        selectTextOnFocus
        maxLength={MAX_DIGITS}
        value={String(units)}
        onChangeText={onChangeText}
        style={[styles.field, { color }]}
      />
      <Touchable
        aria-label={`Fewer units of series ${name}`}
        disabled={units === 0}
        onPress={() => step(-1)}
        style={[styles.button, units === 0 && styles.disabled]}
      >
        <Icon name="minus" size={18} color={color} />
      </Touchable>
    </FieldBox>
  );
}

const styles = StyleSheet.create({
  box: { width: '96%', maxWidth: 110, borderWidth: 1, borderRadius: Radius.M },
  field: {
    width: '100%',
    height: 36,
    padding: 0,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Color.Stroke.default.LIGHT,
    fontFamily: REDDIT_SANS_FONT.SEMIBOLD,
    fontSize: FontSize.S,
    textAlign: 'center',
  },
  button: { alignItems: 'center', justifyContent: 'center', height: 44 },
  disabled: { opacity: 0.4 },
});
