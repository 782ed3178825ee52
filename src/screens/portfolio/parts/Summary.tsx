import { useNavigation } from '@react-navigation/native';
import { useTimeout } from '@/hooks/useTimeout';
import { openOwnDeposits } from '@/services/portfolioLoads';
import { selectFdPortfolio } from '@/store/fd';
import { useAppSelector } from '@/store/store';
import { selectUnlistedPortfolio } from '@/store/unlistedEquities';
import { hasHoldings, type Totals } from '../overview/overviewFigures';
import { PortfolioOverview } from '../overview/PortfolioOverview';
import { PRODUCT_NAMES, type ProductKey } from '../ownProducts';
import type { PortfolioType } from '../portfolioType';
import { Offers } from './Offers';

const DASHBOARD_DELAY_MS = 1000;

interface Props {
  portfolioType: PortfolioType;
  /** Products that the sums lack. */
  missing?: readonly ProductKey[];
}

/** What the user's investments are worth, for a user who has any. */
export function Summary({ portfolioType, missing = [] }: Props) {
  const navigation = useNavigation();
  const schedule = useTimeout();
  const openDashboard = () => {
    if (navigation.isFocused()) void openOwnDeposits();
  };
  const deposits = useAppSelector(selectFdPortfolio);
  const shares = useAppSelector(selectUnlistedPortfolio);
  const metals = useAppSelector(({ bullions }) => bullions.portfolio);
  // What is stored of a missing product may be incomplete or outdated.
  const totals: Totals = {
    fdPortfolio: missing.includes('deposits') ? {} : deposits,
    equityPortfolio: missing.includes('shares') ? {} : shares,
    bullionPortfolio: missing.includes('metals') ? {} : metals,
  };
  if (!hasHoldings(totals)) return null;

  return (
    <>
      <PortfolioOverview
        {...totals}
        portfolioType={portfolioType}
        missing={missing.map((product) => PRODUCT_NAMES[product])}
        invokeUpswingInvestment={() => schedule(openDashboard, DASHBOARD_DELAY_MS)}
      />
      {portfolioType !== 'fd' && <Offers />}
    </>
  );
}
