/*
 * Turns an offer's tenures and rates into texts for display; an offer without a list gives no
 * rows.
 */
import type { FdProduct } from '@/api/FdService';
import { formatPercent, MISSING } from '@/utils/figures';

export interface TenureRow {
  tenure: string;
  /** Yearly rates. */
  regular: string;
  senior: string;
}

const rate = (percent: number) => formatPercent(percent, { style: 'fixed' });

/**
 * The bonus is added to the regular rate: 7.5 and 0.5 read 7.50% and 8.00%. Without a bonus both
 * columns are equal.
 */
export const tenureRows = ({ returnsAndTenure = [] }: Partial<FdProduct>): TenureRow[] =>
  returnsAndTenure.map(({ tenure, returns, seniorCitizenBenefits = 0 }) => ({
    tenure: tenure ? `${tenure} Months` : MISSING,
    regular: returns ? rate(returns) : MISSING,
    senior: returns ? rate(returns + seniorCitizenBenefits) : MISSING,
  }));
