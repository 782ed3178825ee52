import { useNavigation } from '@react-navigation/native';
import { useTimeout } from '@/hooks/useTimeout';
import { openOwnDeposits } from '@/services/portfolioLoads';
import { selectFdPortfolio } from '@/store/fd';
import { useAppSelector } from '@/store/store';
import { selectUnlistedPortfolio } from '@/store/unlistedEquities';
import { PortfolioOverview } from '../overview/PortfolioOverview';
import { holdsAnything, PRODUCT_NAMES, type ProductKey } from '../ownProducts';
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
  const fdPortfolio = useAppSelector(selectFdPortfolio);
  const equityPortfolio = useAppSelector(selectUnlistedPortfolio);
  const bullionPortfolio = useAppSelector(({ bullions }) => bullions.portfolio);
  if (!useAppSelector(holdsAnything)) return null;
  return (
    <>
      <PortfolioOverview
        portfolioType={portfolioType}
        // Of a missing product, a part may be known, or its state before an order.
        fdPortfolio={missing.includes('deposits') ? {} : fdPortfolio}
        equityPortfolio={missing.includes('shares') ? {} : equityPortfolio}
        bullionPortfolio={missing.includes('metals') ? {} : bullionPortfolio}
        missing={missing.map((product) => PRODUCT_NAMES[product])}
        invokeUpswingInvestment={() => schedule(openDashboard, DASHBOARD_DELAY_MS)}
      />
      {portfolioType !== 'fd' && <Offers />}
    </>
  );
}
