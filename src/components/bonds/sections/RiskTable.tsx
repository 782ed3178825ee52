import { StyleSheet, View } from 'react-native';
import { fitText } from '@/constants/metrics';
import { legacyColors } from '@/theme/palette';
import { GlobalColors, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props<Column extends string> {
  /** The keys of the first row are the column headings. */
  data?: readonly Record<Column, string>[];
}

export function RiskTable<Column extends string>({ data = [] }: Props<Column>) {
  const [firstRow] = data;
  if (!firstRow) return null;
  const columns = Object.keys(firstRow) as Column[];
  // The first column is half as wide as each of the others.
  const share = 100 / (2 * columns.length - 1);
  const cellStyle = (index: number) =>
    index === 0
      ? [styles.cell, styles.firstCell, { width: `${share}%` as const }]
      : [styles.cell, styles.otherCell, { width: `${2 * share}%` as const }];

  return (
    <View role="table" style={styles.table}>
      <View role="row" style={styles.header}>
        {columns.map((column, index) => (
          <View key={column} role="columnheader" style={[cellStyle(index), styles.headerCell]}>
            <Text color="static.always-white" style={styles.heading}>
              {column}
            </Text>
          </View>
        ))}
      </View>
      {data.map((row) => (
        <View key={Object.values(row).join()} role="row" style={styles.row}>
          {columns.map((column, index) => (
            <View key={column} role={index === 0 ? 'rowheader' : 'cell'} style={cellStyle(index)}>
              <Text style={index === 0 ? styles.heading : styles.body}>{row[column]}</Text>
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const LINE = GlobalColors['slate-gray'][100];

const styles = StyleSheet.create({
  table: { borderWidth: 1, borderColor: LINE, borderRadius: Radius.M, overflow: 'hidden' },
  header: { flexDirection: 'row', backgroundColor: legacyColors.secondary },
  row: { flexDirection: 'row', borderTopWidth: 1, borderColor: LINE },
  cell: { paddingVertical: Space.S5 },
  firstCell: { justifyContent: 'center', paddingHorizontal: Space.S3 },
  otherCell: { paddingHorizontal: Space.S4, borderLeftWidth: 1, borderColor: LINE },
  headerCell: { justifyContent: 'center' },
  heading: {
    ...fitText(TextStyles.Compact.Bold['2XS']),
    textAlign: 'center',
  },
  body: { ...TextStyles.Compact.Regular.XS, fontWeight: '300' },
});
