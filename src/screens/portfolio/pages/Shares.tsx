import { loadOwnShares } from '@/services/portfolioLoads';
import { useAppSelector } from '@/store/store';
import {
  selectOwnSharesAvailability,
  selectUnlistedEquities,
  selectUnlistedHoldings,
  selectUnlistedPortfolio,
  selectUnlistedTransactions,
  selectUnlistedTransactionsAvailability,
} from '@/store/unlistedEquities';
import { SharesTabPortfolioHolding } from '../holdings/SharesTabPortfolioHolding';
import { PRODUCT_NAMES, useShareOrders } from '../ownProducts';
import { Loaded } from '../parts/Loaded';
import { NextStep } from '../parts/NextStep';
import { Summary } from '../parts/Summary';
import { EquityTimeLinecard } from '../transactions/EquityTimeLinecard';
import { EquityTxnProcessCard } from '../transactions/EquityTxnProcessCard';

export function Shares({ setActiveTab }: { setActiveTab(segment: string): void }) {
  const orders = useShareOrders();
  const hasOrders = useAppSelector((state) => selectUnlistedTransactions(state).length > 0);
  const hasInvested = useAppSelector((state) =>
    Boolean(selectUnlistedPortfolio(state).cumulative?.amountInvested),
  );
  const availability = useAppSelector(selectOwnSharesAvailability);
  const ordersAvailability = useAppSelector(selectUnlistedTransactionsAvailability);
  const unlistedEquityList = useAppSelector(selectUnlistedEquities);
  const unlistedEquityHoldings = useAppSelector(selectUnlistedHoldings);

  return (
    <Loaded availability={availability} name={PRODUCT_NAMES.shares} reload={loadOwnShares}>
      <Summary portfolioType="unlistedEquities" />
      {hasOrders || hasInvested ? (
        <>
          <EquityTxnProcessCard enhancedTransactions={orders} />
          <SharesTabPortfolioHolding {...{ unlistedEquityList, unlistedEquityHoldings }} />
          <Loaded availability={ordersAvailability} name="share orders" reload={loadOwnShares}>
            <EquityTimeLinecard transactions={orders} />
          </Loaded>
        </>
      ) : (
        <NextStep setActiveTab={setActiveTab} />
      )}
    </Loaded>
  );
}
