import type { BullionPortfolio } from '@/api/bullionRecords';
import type { FdNetWorth } from '@/api/FdService';
import type { UnlistedPortfolio } from '@/api/unlistedRecords';
import { formatNumber } from '@/utils/figures';

/** The totals of each product, as its own host reports them. */
export interface Totals {
  fdPortfolio: FdNetWorth;
  equityPortfolio: UnlistedPortfolio;
  bullionPortfolio: BullionPortfolio;
}

/** In rupees. */
interface Figures {
  invested: number;
  current: number;
  returns: number;
}

export interface ReturnFigures extends Figures {
  returnPercent: number;
}

/** Rounded as it is shown, so that the floating-point noise of a sum doesn't pass for a gain. */
const rounded = (value = 0) => Number(formatNumber(value, { style: 'fixed' }));

export const depositFigures = (total: FdNetWorth): Figures => ({
  invested: rounded(total.totalInvestedAmount?.amount),
  current: rounded(total.currentAmount?.amount),
  returns: rounded(total.totalInterestEarned?.amount),
});

export const shareFigures = ({ cumulative: total }: UnlistedPortfolio): ReturnFigures => ({
  invested: rounded(total?.amountInvested),
  current: rounded(total?.currentMTM),
  returns: rounded(total?.profitInAmount),
  returnPercent: rounded(total?.profitInPerc),
});

/** All products together. */
export function overallFigures(totals: Totals): ReturnFigures {
  const deposits = depositFigures(totals.fdPortfolio);
  const shares = shareFigures(totals.equityPortfolio);
  const metals = totals.bullionPortfolio.ALL;

  const invested = rounded(deposits.invested + shares.invested + (metals?.invested_amount ?? 0));
  const current = rounded(deposits.current + shares.current + (metals?.current_amount ?? 0));
  return {
    invested,
    current,
    returns: rounded(deposits.returns + shares.returns + (metals?.returns ?? 0)),
    returnPercent: invested > 0 ? rounded(((current - invested) / invested) * 100) : 0,
  };
}

/** Whether there is anything to sum up. Metals count by weight, since a gift costs nothing. */
export const hasHoldings = ({ fdPortfolio, equityPortfolio, bullionPortfolio }: Totals): boolean =>
  Boolean(
    bullionPortfolio.ALL?.total_quantity ||
      equityPortfolio.cumulative?.amountInvested ||
      fdPortfolio.totalInvestedAmount?.amount,
  );
