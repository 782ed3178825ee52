/*
 * Shows the series of an issue as table rows, in the order of `entries`, with a stepper for the
 * units and the bid amount that follows from them. A change goes up from the stepper through the
 * row, which adds its ISIN, to the parent. The parent has to pass updated entries back before the
 * units, amount and colour change.
 */
import { StyleSheet } from 'react-native';
import type { IpoSeries } from '@/api/bondRecords';
import { type Column, HEADER_TEXT, Table, TableRow } from '@/components/common/lists/Table';
import { fitEnlarged } from '@/constants/metrics';
import { legacyColors } from '@/theme/palette';
import { GlobalColors } from '@/theme/tokens';
import { Text } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { amountOf, formatRate } from '../../series';
import { BidAmount } from '../BidAmount';
import { SeriesStepper } from './SeriesStepper';

interface Props {
  entries: readonly IpoSeries[];
  /**
   * The ISIN tells the parent which entry to change; `update` has to be applied to that entry's
   * latest units.
   */
  onChangeUnits(ISIN: string, update: (units: number) => number): void;
}

// Each column just fits its longest word on a screen 320 wide.
const COLUMNS: readonly Column[] = [
  { header: 'Series', width: 0.95 },
  { header: 'Yield', width: 0.95 },
  { header: <TenureHeader />, width: 1.15 },
  { header: 'Principal\nRepayment', width: 1.8 },
  { header: 'Units', width: 1.9 },
  { header: 'Bid\nAmount', width: 1.7 },
];

export function SeriesTable({ entries, onChangeUnits }: Props) {
  return (
    <Table columns={COLUMNS}>
      {entries.map((entry) => (
        <SeriesRow key={entry.ISIN} entry={entry} onChangeUnits={onChangeUnits} />
      ))}
    </Table>
  );
}

/**
 * Missing units count as 0, which also greys the row. A tenure of 0 shows as missing because of
 * `||`, while `??` replaces only a null or undefined repayment. The cells must stay in the order
 * of `COLUMNS`.
 */
function SeriesRow({ entry, onChangeUnits }: Omit<Props, 'entries'> & { entry: IpoSeries }) {
  const { ISIN, productName = MISSING, unit = 0 } = entry;
  const color = unit > 0 ? legacyColors.secondary : GlobalColors['slate-gray'][400];

  return (
    <TableRow
      columns={COLUMNS}
      color={color}
      cells={[
        productName,
        formatRate(entry.xirr),
        entry.maxTenure || MISSING,
        entry.principalRepayment ?? MISSING,
        <SeriesStepper
          key="units"
          name={productName}
          units={unit}
          color={color}
          onChange={(update) => onChangeUnits(ISIN, update)}
        />,
        <BidAmount key="amount" amount={amountOf(entry)} color={color} />,
      ]}
    />
  );
}

/**
 * `COLUMNS` uses this component further up, which works because a function declaration is hoisted.
 * It reads `styles` only when it renders, after the module has loaded.
 */
function TenureHeader() {
  return (
    <Text defaultStyle={HEADER_TEXT} style={styles.header}>
      {'Tenure\n'}
      <Text color="mid" style={styles.unit}>
        (months)
      </Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  header: { textAlign: 'center' },
  unit: { fontSize: fitEnlarged(8) },
});
