import { StyleSheet, View } from 'react-native';
import type { UnlistedPaymentType } from '@/api/unlistedRecords';
import { Icon } from '@/components/common/Icon';
import { Touchable } from '@/components/common/Touchable';
import type { PaymentModeOption } from '@/store/appData';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { modesForAmount } from './paymentModes';

interface Props {
  /** Those that are disabled, or can't take the amount, are left out. */
  modes: readonly PaymentModeOption[];
  amount: number;
  selected: UnlistedPaymentType;
  onSelect(mode: UnlistedPaymentType): void;
}

export function PaymentModeList({ modes, amount, selected, onSelect }: Props) {
  const { theme } = useTheme();
  const listed = modesForAmount(modes, amount);
  if (listed.length === 0) return null;

  const border = { borderColor: Color.Stroke.default[theme] };
  return (
    <View role="radiogroup" aria-label="Payment mode" style={[styles.list, border]}>
      {listed.map(({ value, label = '--', note, amountLimitForNote = 0 }, index) => {
        const isSelected = value === selected;
        const color = (isSelected ? Color.Text.brand.primary : Color.Text.default)[theme];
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
            {isSelected && !!note && amount >= amountLimitForNote && <Note text={note} />}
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
