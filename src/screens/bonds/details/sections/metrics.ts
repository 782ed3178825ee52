import type { AssetRecord } from '@/api/bondRecords';
import { formatMoney } from '@/components/bonds/formatMoney';
import type { Metric } from '@/components/bonds/sections/MetricsGrid';
import { formatDate } from '@/utils/dates';
import { MISSING } from '@/utils/figures';

export function bondMetrics(bond: Partial<AssetRecord> = {}): Metric[] {
  const { listing, principalRepayment, rating, maturityDate, securityCover, minAmt } = bond;
  return [
    { label: 'Coupon Payout', value: listing ?? MISSING },
    { label: 'Principal Repayment', value: principalRepayment ?? MISSING },
    { label: 'Credit Rating', value: rating ?? MISSING },
    { label: 'Maturity Date', value: formatDate(maturityDate, 'MM/DD/YYYY', 'Do MMM YYYY') },
    {
      label: 'Security Cover',
      value: securityCover || 'NA',
      info: `The Bond is secured by way of a first ranking, exclusive and continuing charge on identified loan receivables for ${securityCover ?? MISSING} the outstanding amount of the Bond.`,
    },
    { label: 'Minimum Investment Amount', value: minAmt ? formatMoney(minAmt) : MISSING },
  ];
}

/** An empty or zero figure doesn't apply to the issuer, and is left out. */
export function issuerMetrics(bond: Partial<AssetRecord> = {}): Metric[] {
  return [
    { label: 'AUM', value: bond.aum ?? MISSING },
    { label: 'Net Worth', value: bond.netWorth ?? MISSING },
    { label: 'Market Cap', value: bond.marketCap ?? MISSING },
    { label: 'Profit After Tax', value: bond.profitAfterTax ?? MISSING },
    { label: 'GNPA', value: bond.gnpa ?? MISSING },
  ].filter(({ value }) => value !== '' && value !== '0');
}
