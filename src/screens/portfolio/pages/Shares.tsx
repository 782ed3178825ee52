import type { TabName } from '@/constants/tabNames';
import { loadOwnShares } from '@/services/portfolioLoads';
import { useAppSelector } from '@/store/store';
import {
  selectUnlistedEquities,
  selectUnlistedHoldings,
  selectUnlistedTransactions,
} from '@/store/unlistedEquities';
import { SharesTabPortfolioHolding } from '../holdings/SharesTabPortfolioHolding';
import {
  PRODUCT_NAMES,
  shareOrdersAvailability,
  sharesAvailability,
  sharesInvested,
  useShareOrders,
} from '../ownProducts';
import { Loaded } from '../parts/Loaded';
import { NextStep } from '../parts/NextStep';
import { Summary } from '../parts/Summary';
import { EquityTimeLinecard } from '../transactions/EquityTimeLinecard';
import { EquityTxnProcessCard } from '../transactions/EquityTxnProcessCard';

export function Shares({ setActiveTab }: { setActiveTab(segment: TabName): void }) {
  const orders = useShareOrders();
  const hasOrders = useAppSelector((state) => selectUnlistedTransactions(state).length > 0);
  const isHeld = useAppSelector((state) => sharesInvested(state) !== 0);
  const availability = useAppSelector(sharesAvailability);
  const ordersAvailability = useAppSelector(shareOrdersAvailability);
  const unlistedEquityList = useAppSelector(selectUnlistedEquities);
  const unlistedEquityHoldings = useAppSelector(selectUnlistedHoldings);

  const isActive = hasOrders || isHeld;

  return (
    <>
      <Loaded
        availability={availability}
        name={isActive ? 'totals' : PRODUCT_NAMES.shares}
        reload={loadOwnShares}
      >
        <Summary portfolioType="unlistedEquities" />
        {!isActive && <NextStep setActiveTab={setActiveTab} />}
      </Loaded>
      {isActive && (
        <>
          <EquityTxnProcessCard enhancedTransactions={orders} />
          <SharesTabPortfolioHolding {...{ unlistedEquityList, unlistedEquityHoldings }} />
          <Loaded availability={ordersAvailability} name="share orders" reload={loadOwnShares}>
            <EquityTimeLinecard transactions={orders} />
          </Loaded>
        </>
      )}
    </>
  );
}
