import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Field, FieldBox } from '@/components/common/inputs/Field';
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

/** The buttons sit under the field: beside it, a table's column would leave them too small to hit. */
export function SeriesStepper({ name, units, color, onChange }: Props) {
  function onChangeText(typed: string) {
    const text = latinDigits(typed);
    if (text === '') onChange(() => 0);
    else if (/^\d/.test(text)) onChange(() => Number.parseInt(text, 10));
  }

  return (
    <FieldBox style={[styles.box, { borderColor: color }]}>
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
      <StepButtons name={name} color={color} canLower={units > 0} onChange={onChange} />
    </FieldBox>
  );
}

function StepButtons({
  name,
  color,
  canLower,
  onChange,
}: Omit<Props, 'units'> & { canLower: boolean }) {
  return (
    <View style={styles.buttons}>
      <Touchable
        aria-label={`Fewer units of series ${name}`}
        disabled={!canLower}
        onPress={() => onChange((units) => Math.max(units - 1, 0))}
        style={[styles.button, !canLower && styles.disabled]}
      >
        <Icon name="minus" size={18} color={color} />
      </Touchable>
      <Touchable
        aria-label={`More units of series ${name}`}
        onPress={() => onChange((units) => units + 1)}
        style={[styles.button, styles.divided]}
      >
        <Icon name="plus" size={18} color={color} />
      </Touchable>
    </View>
  );
}

const FIELD_HEIGHT = 36;
const BUTTON_HEIGHT = 44;
const DIVIDER = Color.Stroke.default.LIGHT;

const styles = StyleSheet.create({
  box: { width: '96%', maxWidth: 110, borderWidth: 1, borderRadius: Radius.M },
  field: {
    width: '100%',
    height: FIELD_HEIGHT,
    padding: 0,
    fontFamily: REDDIT_SANS_FONT.SEMIBOLD,
    fontSize: FontSize.S,
    textAlign: 'center',
  },
  buttons: { flexDirection: 'row', borderTopWidth: 1, borderColor: DIVIDER },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', height: BUTTON_HEIGHT },
  divided: { borderLeftWidth: 1, borderColor: DIVIDER },
  disabled: { opacity: 0.4 },
});
