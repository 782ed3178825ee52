import { StyleSheet } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Field, FieldBox } from '@/components/common/inputs/Field';
import { TableRow } from '@/components/common/lists/Table';
import { Checkbox } from '@/components/common/selection/Checkbox';
import { Touchable } from '@/components/common/Touchable';
import { legacyColors } from '@/theme/palette';
import { FontSize, Radius } from '@/theme/tokens';
import { REDDIT_SANS_FONT } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { digitsOnly } from '@/utils/masks';
import { COLUMNS, cellText, type SeriesRow } from './seriesRows';

interface Props {
  row: SeriesRow;
  isChecked: boolean;
  onToggle(): void;
  onUnit(unit: number): void;
}

export function PickerRow({ row, isChecked, onToggle, onUnit }: Props) {
  const color = isChecked ? legacyColors.secondary : 'black';
  const name = `series ${cellText(row.series)}`;
  return (
    <TableRow
      columns={COLUMNS}
      color={color}
      cells={[
        <Checkbox
          key="checkbox"
          aria-label={`Select ${name}`}
          status={isChecked ? 'active' : 'inactive'}
          onPress={onToggle}
        />,
        cellText(row.series),
        row.yield,
        row.tenure === undefined ? MISSING : `${row.tenure} \nMonths`,
        cellText(row.principleRepayment),
        <Stepper key="unit" name={name} unit={row.unit} color={color} onUnit={onUnit} />,
        cellText(row.bidAmount),
      ]}
    />
  );
}

interface StepperProps {
  name: string;
  unit: number;
  color: string;
  onUnit(unit: number): void;
}

function Stepper({ name, unit, color, onUnit }: StepperProps) {
  return (
    <FieldBox style={styles.stepper}>
      <Touchable
        aria-label={`Fewer units of ${name}`}
        onPress={() => onUnit(unit - 1)}
        style={styles.step}
      >
        <Icon name="chevron-left" size={18} color={color} />
      </Touchable>
      <Field
        aria-label={`Units of ${name}`}
        inputMode="numeric"
        returnKeyType="done"
        mask={digitsOnly}
        maxLength={5}
        value={String(unit)}
        onChangeText={(text) => onUnit(Number(text))}
        style={[styles.field, { color }]}
      />
      <Touchable
        aria-label={`More units of ${name}`}
        onPress={() => onUnit(unit + 1)}
        style={styles.step}
      >
        <Icon name="chevron-right" size={18} color={color} />
      </Touchable>
    </FieldBox>
  );
}

const styles = StyleSheet.create({
  stepper: { flexDirection: 'row', alignSelf: 'stretch', height: 32, borderRadius: Radius.S },
  step: { justifyContent: 'center' },
  field: {
    flex: 1,
    minWidth: 0,
    padding: 0,
    fontFamily: REDDIT_SANS_FONT.SEMIBOLD,
    fontSize: FontSize['2XS'],
    textAlign: 'center',
  },
});
