/*
 * Draws the two-column table of an order's summary and formats the totals for it. Each row is a
 * single accessible element, so a screen reader reads a name together with its value.
 */
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { formatMoney } from '../../formatMoney';

export interface OverviewRow {
  /**
   * Also serves as the React key, so two rows can't share a name.
   */
  name: string;
  /** The cell stays empty without it. */
  value?: string | number;
  nameColor?: string;
  valueColor?: string;
}

/** A total of zero counts as missing. */
export const formatTotal = (amount?: number) => (amount ? formatMoney(amount) : MISSING);

export function OverviewTable({ rows }: { rows: OverviewRow[] }) {
  const { theme } = useTheme();
  // Colours the outer frame, the row dividers and the line between the columns. Only rows after
  // the first get a divider, or the top edge of the table would be drawn twice.
  const border = { borderColor: Color.Stroke.default[theme] };
  return (
    <View style={[styles.table, border]}>
      {rows.map(({ name, value, nameColor, valueColor }, index) => (
        <View key={name} accessible style={[styles.row, index > 0 && styles.divided, border]}>
          <View style={styles.name}>
            <Text
              color="mid"
              defaultStyle={TextStyles.Compact.Bold.S}
              style={!!nameColor && { color: nameColor }}
            >
              {name}
            </Text>
          </View>
          <View style={[styles.value, border]}>
            <Text
              defaultStyle={TextStyles.Compact.Bold.S}
              style={[styles.centred, !!valueColor && { color: valueColor }]}
            >
              {value}
            </Text>
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * A row stretches both cells to the height of the taller one, for example when a long name wraps,
 * so each centres its text itself. `as const` keeps 'center' a literal type, which the style types
 * require after the spread.
 */
const cell = { justifyContent: 'center', paddingVertical: Space.S6 } as const;

const styles = StyleSheet.create({
  table: { borderWidth: 1, borderRadius: Radius.M },
  row: { flexDirection: 'row' },
  divided: { borderTopWidth: 1 },
  name: { ...cell, flex: 1, paddingLeft: Space.S6, paddingRight: Space.S3 },
  // Wide enough for a demat number, which can't wrap.
  value: { ...cell, width: '50%', minWidth: 156, paddingHorizontal: Space.S4, borderLeftWidth: 1 },
  centred: { textAlign: 'center' },
});
