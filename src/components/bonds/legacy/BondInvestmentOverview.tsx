import { formatNumber } from '@/utils/figures';
import { HoldingCell, HoldingGrid } from '../holding/HoldingGrid';

interface Props {
  /** In rupees. `mtm` is the current value, `coupons` the payouts received. */
  portfolio?: { mtm?: number; coupons?: number; userInvestedAmnt?: number };
}

const rupees = (amount: number | undefined) => `₹ ${formatNumber(amount)}`;

export function BondInvestmentOverview({ portfolio = {} }: Props) {
  const { mtm, coupons = 0, userInvestedAmnt } = portfolio;
  return (
    <HoldingGrid>
      <HoldingCell isFilled label="Current Value" value={rupees(mtm)} />
      {coupons !== 0 && <HoldingCell label="Payouts" value={rupees(coupons)} />}
      <HoldingCell label="Amount Invested" value={rupees(userInvestedAmnt)} />
    </HoldingGrid>
  );
}
