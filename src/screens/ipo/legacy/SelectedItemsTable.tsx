import { Table, TableRow } from '@/components/common/lists/Table';
import { cellText, type SeriesColumn, type SeriesRow } from './seriesRows';
import { TableScroll } from './TableScroll';

interface Props {
  selectedItems: readonly SeriesRow[];
  columns: readonly SeriesColumn[];
  /** One for each item. */
  unitData: readonly number[];
}

export function SelectedItemsTable({ selectedItems, columns, unitData }: Props) {
  return (
    <TableScroll minWidth={264} maxHeight={300}>
      <Table columns={columns}>
        {selectedItems.map((item, index) => (
          <TableRow
            key={item.ISIN}
            columns={columns}
            cells={columns.map(({ field }) =>
              field === 'checkbox'
                ? null
                : cellText(field === 'unit' ? unitData[index] : item[field]),
            )}
          />
        ))}
      </Table>
    </TableScroll>
  );
}
