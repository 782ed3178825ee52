import type { IpoSeries } from '@/api/bondRecords';
import type { Column } from '@/components/common/lists/Table';
import { formatNumber, formatPercent, MISSING } from '@/utils/figures';

export interface SeriesRow {
  ISIN: string;
  /** The shortest tenure, which names the series here. */
  series?: number;
  yield: string;
  tenure?: number;
  principleRepayment?: string;
  unit: number;
  bidAmount: number;
  faceValue: number;
}

export interface SeriesColumn extends Column {
  field: 'checkbox' | Exclude<keyof SeriesRow, 'ISIN' | 'faceValue'>;
}

export const COLUMNS: readonly SeriesColumn[] = [
  { field: 'checkbox', header: '', width: 40 },
  { field: 'series', header: 'Series', width: 100 },
  { field: 'yield', header: 'Yield', width: 100 },
  { field: 'tenure', header: 'Tenure', width: 130 },
  { field: 'principleRepayment', header: 'Principle\nRepayment', width: 160 },
  { field: 'unit', header: 'Unit', width: 90 },
  { field: 'bidAmount', header: 'Bid\nAmount', width: 140 },
];

export const toRow = (series: IpoSeries): SeriesRow => ({
  ISIN: series.ISIN,
  series: series.minTenure,
  yield: formatPercent(series.xirr),
  tenure: series.maxTenure,
  principleRepayment: series.principalRepayment,
  unit: 0,
  bidAmount: 0,
  faceValue: series.faceValue ?? 0,
});

export function withUnit(row: SeriesRow, wanted: number): SeriesRow {
  const unit = Math.max(0, wanted);
  return { ...row, unit, bidAmount: unit * row.faceValue };
}

export const cellText = (value: string | number | undefined) =>
  typeof value === 'number' ? formatNumber(value, { style: 'plain' }) : (value ?? MISSING);
