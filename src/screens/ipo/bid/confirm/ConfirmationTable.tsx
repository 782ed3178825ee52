/*
 * Renders the chosen series of a bid as a table to read through, with the total amount below it.
 * The rows and the total come from the same list, so they can't drift apart. Figures are formatted
 * by the helpers shared with the other series code.
 */
import { StyleSheet } from 'react-native';
import type { IpoSeries } from '@/api/bondRecords';
import { CELL_TEXT, type Column, Table, TableRow } from '@/components/common/lists/Table';
import { fitEnlarged } from '@/constants/metrics';
import { legacyColors } from '@/theme/palette';
import { Text } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { amountOf, formatRate, formatTenure, totalOf } from '../../series';
import { BidAmount, TotalBidAmount } from '../BidAmount';

/**
 * The cells of a row are listed in this same order, so a new column needs its cell at the same
 * place.
 */
const COLUMNS: readonly Column[] = [
  { header: 'Tenure', width: 1.05 },
  { header: 'Yield', width: 0.98 },
  { header: 'Interest\nPayout', width: 1.3 },
  { header: 'Principal\nRepayment', width: 1.6 },
  { header: 'Units', width: 0.9 },
  { header: 'Bid\nAmount', width: 1.45 },
];

/** The series of a bid, and their total. */
export function ConfirmationTable({ selectedSeries }: { selectedSeries: readonly IpoSeries[] }) {
  // The ISIN is the key of a row, so a series may occur once in the list. Units fall back with ||
  // where the texts use ??, so a count of 0 shows as MISSING too, not just an absent one.
  return (
    <>
      <Table columns={COLUMNS}>
        {selectedSeries.map((entry) => (
          <TableRow
            key={entry.ISIN}
            columns={COLUMNS}
            color={legacyColors.secondary}
            cells={[
              <Tenure key="tenure" entry={entry} />,
              formatRate(entry.xirr),
              entry.couponType ?? MISSING,
              entry.principalRepayment ?? MISSING,
              entry.unit || MISSING,
              <BidAmount key="amount" amount={amountOf(entry)} color={legacyColors.secondary} />,
            ]}
          />
        ))}
      </Table>
      <TotalBidAmount amount={totalOf(selectedSeries)} />
    </>
  );
}

/**
 * The name is nested in the text of the tenure, so both wrap and align as one block. For series
 * "IV" the second line reads "(Series IV)".
 */
function Tenure({ entry: { maxTenure, productName = MISSING } }: { entry: IpoSeries }) {
  return (
    <Text defaultStyle={CELL_TEXT} style={styles.tenure}>
      {formatTenure(maxTenure)}
      <Text style={[styles.tenure, styles.name]}>{`\n(Series ${productName})`}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  tenure: { color: legacyColors.secondary, textAlign: 'center' },
  name: { fontSize: fitEnlarged(8) },
});
