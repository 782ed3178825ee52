import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Icon } from '../Icon';
import { Touchable } from '../Touchable';

interface ModeOption<Mode> {
  value: Mode;
  label: string;
  /** Shown while the mode is selected. */
  note?: string;
}

interface Props<Mode> {
  options: readonly ModeOption<Mode>[];
  selected: Mode;
  /** Defaults to the primary brand colour. */
  selectedColor?: string;
  onSelect(mode: NoInfer<Mode>): void;
}

export function PaymentModeRadios<Mode extends string>(props: Props<Mode>) {
  const { theme } = useTheme();
  const { options, selected, selectedColor = Color.Text.brand.primary[theme], onSelect } = props;
  if (options.length === 0) return null;

  const border = { borderColor: Color.Stroke.default[theme] };
  return (
    <View role="radiogroup" aria-label="Payment mode" style={[styles.list, border]}>
      {options.map(({ value, label, note }, index) => {
        const isSelected = value === selected;
        const color = isSelected ? selectedColor : Color.Text.default[theme];
        return (
          <View key={value} style={index > 0 && [styles.divided, border]}>
            <Touchable
              role="radio"
              aria-checked={isSelected}
              onPress={() => onSelect(value)}
              style={styles.row}
            >
              <Icon
                name={isSelected ? 'radiobox-marked' : 'radiobox-blank'}
                size={20}
                color={color}
              />
              <Text style={[styles.label, { color }]}>{label}</Text>
            </Touchable>
            {isSelected && !!note && <Note text={note} />}
          </View>
        );
      })}
    </View>
  );
}

function Note({ text }: { text: string }) {
  const { theme } = useTheme();
  return (
    <View style={[styles.note, { backgroundColor: Color.Fill.brand['primary-light'][theme] }]}>
      <Text defaultStyle={TextStyles.Paragraph.Regular['2XS']}>
        <Text defaultStyle={TextStyles.Paragraph.Semibold['2XS']}>Note: </Text>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { borderWidth: 1, borderRadius: Radius.L },
  divided: { borderTopWidth: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.S6, padding: Space.S7 },
  label: { flex: 1, fontSize: 15, lineHeight: 20 },
  note: {
    marginHorizontal: Space.S7,
    marginBottom: Space.S6,
    padding: Space.S5,
    borderRadius: Radius.S,
  },
});
