import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { type Column, Table, TableRow } from '@/components/common/lists/Table';
import { CONTENT_WIDTH } from '@/constants/metrics';
import { FoldedRows } from './FoldedRows';
import { scrolledWidth } from './scrolledWidth';

interface Props {
  columns: readonly Column[];
  /** The cells of each row. */
  rows: readonly (readonly ReactNode[])[];
  verb?: 'Show' | 'View';
  hasFilledHeader?: boolean;
  /** On narrower phones the table scrolls sideways. */
  minWidth?: number;
}

const SHOWN_ROWS = 10;

/** A table that shows its first ten rows, and the others at the press of a button. */
export const FoldedTable = ({ columns, rows, verb, hasFilledHeader, minWidth = 0 }: Props) => (
  <FoldedRows rows={rows} limit={SHOWN_ROWS} verb={verb}>
    {(shown) => (
      <ScrollView
        horizontal
        scrollsToTop={false}
        persistentScrollbar
        contentContainerStyle={styles.content}
      >
        <View style={[styles.content, { width: scrolledWidth(columns, minWidth, CONTENT_WIDTH) }]}>
          <Table columns={columns} hasFilledHeader={hasFilledHeader}>
            {shown.map((cells, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the rows have no id
              <TableRow key={index} isDense columns={columns} cells={cells} />
            ))}
          </Table>
        </View>
      </ScrollView>
    )}
  </FoldedRows>
);

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
