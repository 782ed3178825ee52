/*
 * Turns the active series of an issue into a table with one row each. Headers and cells are
 * matched by position.
 */
import type { IpoSeries } from '@/api/bondRecords';
import { type Column, Table, TableRow } from '@/components/common/lists/Table';
import { activeSeries, formatRate, formatTenure } from './series';

/**
 * A column added here needs its cell at the same index in `cells` below.
 */
const COLUMNS: readonly Column[] = [
  { header: 'Series', width: 0.8 },
  { header: 'Total\nTenure' },
  { header: 'Principal\nRepayment', width: 1.4 },
  { header: 'Interest\nPayment Frequency', width: 1.3 },
  { header: 'Coupon' },
  { header: 'Yield', width: 0.9 },
];

interface Props {
  /**
   * May include inactive series, which are filtered out. The rows are keyed by ISIN, so it must be
   * unique.
   */
  series: readonly IpoSeries[];
  /** Shown in place of a missing text. */
  placeholder?: string;
}

/** The terms of an issue's active series. */
export function StructureTable({ series, placeholder }: Props) {
  // `??` replaces only null and undefined, so an empty text stays empty.
  return (
    <Table columns={COLUMNS} hasFilledHeader>
      {activeSeries(series).map((entry) => (
        <TableRow
          key={entry.ISIN}
          columns={COLUMNS}
          cells={[
            entry.productName ?? placeholder,
            formatTenure(entry.maxTenure),
            entry.principalRepayment ?? placeholder,
            entry.couponType ?? placeholder,
            formatRate(entry.couponRate),
            formatRate(entry.xirr),
          ]}
        />
      ))}
    </Table>
  );
}
