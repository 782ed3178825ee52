import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { fitText, isNarrow } from '@/constants/metrics';
import { legacyColors } from '@/theme/palette';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

export interface Column {
  header: ReactNode;
  /** Relative to the other columns; 1 by default. */
  width?: number;
}

const { Regular, Semibold } = TextStyles.Compact;
export const HEADER_TEXT = fitText(Semibold['2XS']);
export const SMALL_CELL_TEXT = fitText(Regular['2XS']);

/** For the text of a cell that isn't a plain string. */
export const CELL_TEXT = isNarrow ? SMALL_CELL_TEXT : Regular.XS;

interface TableProps {
  columns: readonly Column[];
  /** White on the brand's blue, in place of grey. */
  hasFilledHeader?: boolean;
  children?: ReactNode;
}

/** The frame and the header of a table. Its children are `TableRow`s. */
export function Table({ columns, hasFilledHeader = false, children }: TableProps) {
  return (
    <View role="table" style={styles.table}>
      <View role="row" style={[styles.row, hasFilledHeader ? styles.filled : styles.header]}>
        {columns.map(({ header, width }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: columns never change their order
          <Cell key={index} role="columnheader" width={width} style={headerText(hasFilledHeader)}>
            {header}
          </Cell>
        ))}
      </View>
      {children}
    </View>
  );
}

interface RowProps {
  columns: readonly Column[];
  /** One for each column. Strings and numbers become centred text. */
  cells: readonly ReactNode[];
  color?: string;
  background?: string;
  /** Smaller text, for a table with long words such as e-mail addresses. */
  isDense?: boolean;
}

export function TableRow({ columns, cells, color, background, isDense }: RowProps) {
  const textStyle = [isDense && styles.dense, color !== undefined && { color }];
  return (
    <View role="row" style={[styles.row, styles.line, { backgroundColor: background }]}>
      {columns.map(({ width }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: columns never change their order
        <Cell key={index} role="cell" width={width} style={textStyle}>
          {cells[index]}
        </Cell>
      ))}
    </View>
  );
}

interface CellProps {
  role: 'cell' | 'columnheader';
  width?: number;
  style?: StyleProp<TextStyle>;
  children: ReactNode;
}

function Cell({ role, width = 1, style, children }: CellProps) {
  const isText = typeof children === 'string' || typeof children === 'number';
  return (
    <View role={role} style={[styles.cell, { flex: width }]}>
      {isText ? <Text style={[styles.text, style]}>{children}</Text> : children}
    </View>
  );
}

const headerText = (isFilled: boolean) => (isFilled ? styles.filledHeading : styles.heading);

const styles = StyleSheet.create({
  table: {
    borderWidth: 1,
    borderColor: Color.Stroke.default.LIGHT,
    borderRadius: Radius.M,
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 1 },
  header: { backgroundColor: legacyColors.secondaryLight },
  filled: { backgroundColor: legacyColors.secondary },
  line: { borderTopWidth: 1, borderColor: Color.Stroke.default.LIGHT },
  cell: { alignItems: 'center', paddingVertical: Space.S5, paddingHorizontal: Space.S2 },
  // Without a width, browsers let a long word overlap the next cell.
  text: { ...CELL_TEXT, maxWidth: '100%', textAlign: 'center' },
  dense: SMALL_CELL_TEXT,
  heading: HEADER_TEXT,
  filledHeading: { ...HEADER_TEXT, color: legacyColors.buttonText },
});
