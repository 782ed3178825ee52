import type { AssetRecord, IpoSeries } from '@/api/bondRecords';
import { SectionCard } from '@/components/bonds/SectionCard';
import { type Column, Table, TableRow } from '@/components/common/lists/Table';
import { formatPercent, MISSING } from '@/utils/figures';
import { TableScroll } from './TableScroll';

interface Props {
  assetDetails: AssetRecord;
}

const MIN_CELL_WIDTH = 48;

const LINES: Record<string, (series: IpoSeries) => string | undefined> = {
  'Total Tenure': ({ maxTenure }) => (maxTenure === undefined ? undefined : `${maxTenure}m`),
  'Principal Repayment': ({ principalRepayment }) => principalRepayment,
  'Interest Payment Frequency': ({ couponType }) => couponType,
  Coupon: ({ couponRate }) => formatPercent(couponRate),
  XIRR: ({ xirr }) => formatPercent(xirr),
};

function byUpperCaseName(first: IpoSeries, second: IpoSeries): number {
  const a = first.productName?.toUpperCase() ?? '';
  const b = second.productName?.toUpperCase() ?? '';
  return Number(a > b) - Number(a < b);
}

/** The former table of an issue's terms: one column for each series, active or not. */
export function IssueStructure({ assetDetails }: Props) {
  const series = [...(assetDetails.series ?? [])].sort(byUpperCaseName);
  const columns: Column[] = [
    { header: 'Series', width: 2 },
    ...series.map(({ productName }) => ({ header: productName ?? MISSING })),
  ];

  return (
    <SectionCard title="Issue Structure">
      {series.length === 0 ? (
        <Table columns={[]} />
      ) : (
        <TableScroll minWidth={(series.length + 2) * MIN_CELL_WIDTH}>
          <Table columns={columns} hasFilledHeader>
            {Object.entries(LINES).map(([label, read]) => (
              <TableRow
                key={label}
                columns={columns}
                cells={[label, ...series.map((entry) => read(entry) ?? MISSING)]}
              />
            ))}
          </Table>
        </TableScroll>
      )}
    </SectionCard>
  );
}
