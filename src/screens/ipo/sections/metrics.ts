/*
 * Turns the fields of an asset record into labelled texts for a grid, in display order, with a
 * placeholder for what is missing.
 */
import type { AssetRecord } from '@/api/bondRecords';
import type { Metric } from '@/components/bonds/sections/MetricsGrid';
import { formatDate } from '@/utils/dates';
import { MISSING } from '@/utils/figures';
import { formatRupees } from '@/utils/money';
import { formatRate } from '../series';

/**
 * An amount of 0 counts as missing, as does a rate of 0 in `formatRate`, so neither is shown as a
 * real figure.
 */
export function issueMetrics(asset: AssetRecord): Metric[] {
  const { openDate, closeDate, xirr, minAmt, principalRepayment, couponType } = asset;
  return [
    { label: 'Open Date', value: formatDate(openDate, 'ISO', 'Do MMM YYYY') },
    { label: 'Closing Date', value: formatDate(closeDate, 'ISO', 'Do MMM YYYY') },
    { label: 'YTM', value: formatRate(xirr) },
    { label: 'Minimum Investment Amount', value: minAmt ? formatRupees(minAmt) : MISSING },
    { label: 'Principal Payout', value: principalRepayment ?? MISSING },
    { label: 'Interest Payout', value: couponType || MISSING },
  ];
}

/**
 * These figures are passed on unformatted; `||` replaces empty strings too.
 */
export const issuerMetrics = ({ aum, netWorth, profitAfterTax, gnpa }: AssetRecord): Metric[] => [
  { label: 'AUM', value: aum || MISSING },
  { label: 'Net Worth', value: netWorth || MISSING },
  { label: 'Profit After Tax', value: profitAfterTax || MISSING },
  { label: 'GNPA/ NNPA', value: gnpa || MISSING },
];
