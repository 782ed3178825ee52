import { useNavigation } from '@react-navigation/native';
import type { BullionPortfolio } from '@/api/bullionRecords';
import { useTimeout } from '@/hooks/useTimeout';
import { openOwnDeposits } from '@/services/portfolioLoads';
import { investedProducts, lacksOrder } from '@/store/bullions/orderedWeight';
import { selectFdPortfolio } from '@/store/fd';
import { useAppSelector } from '@/store/store';
import { selectUnlistedPortfolio } from '@/store/unlistedEquities';
import { hasHoldings, type Totals } from '../overview/overviewFigures';
import { PortfolioOverview } from '../overview/PortfolioOverview';
import { PRODUCT_NAMES, type ProductKey } from '../ownProducts';
import type { PortfolioType } from '../portfolioType';
import { Offers } from './Offers';
import { Placeholder } from './Placeholder';

const DASHBOARD_DELAY_MS = 1000;
const NOTHING: BullionPortfolio = {};

interface Props {
  portfolioType: PortfolioType;
  /** The sums are on their way. */
  isLoading?: boolean;
  /** Products that the sums lack. */
  missing?: readonly ProductKey[];
}

/** As high as the sums, so that what is below stays in its place. */
export const SumsPlaceholder = () => <Placeholder height={161} />;

/** What the user's investments are worth, for a user who has any. */
export function Summary({ portfolioType, isLoading = false, missing = [] }: Props) {
  const navigation = useNavigation();
  const schedule = useTimeout();
  const openDashboard = () => {
    if (navigation.isFocused()) void openOwnDeposits();
  };
  const deposits = useAppSelector(selectFdPortfolio);
  const shares = useAppSelector(selectUnlistedPortfolio);
  // The partner may list what has just been sold for some minutes.
  const metals = useAppSelector(({ bullions }) =>
    lacksOrder(bullions) && investedProducts(bullions).length === 0 ? NOTHING : bullions.portfolio,
  );
  // What is stored of a missing product may be incomplete or outdated.
  const totals: Totals = {
    fdPortfolio: missing.includes('deposits') ? {} : deposits,
    equityPortfolio: missing.includes('shares') ? {} : shares,
    bullionPortfolio: missing.includes('metals') ? {} : metals,
  };
  const hasSums = !isLoading && hasHoldings(totals);
  if (!hasSums && !isLoading && missing.length === 0) return null;

  return (
    <>
      {isLoading && <SumsPlaceholder />}
      {hasSums && (
        <PortfolioOverview
          {...totals}
          portfolioType={portfolioType}
          missing={missing.map((product) => PRODUCT_NAMES[product])}
          invokeUpswingInvestment={() => schedule(openDashboard, DASHBOARD_DELAY_MS)}
        />
      )}
      {portfolioType !== 'fd' && <Offers />}
    </>
  );
}
