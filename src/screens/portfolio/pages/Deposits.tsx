import { loadOwnDeposits } from '@/services/portfolioLoads';
import {
  selectFdHoldings,
  selectFdPortfolio,
  selectFdTransactions,
  selectFdTransactionsAvailability,
  selectOwnDepositsAvailability,
} from '@/store/fd';
import { useAppSelector } from '@/store/store';
import { FDPortfolioHoldingCard as FDHoldings } from '../holdings/FDPortfolioHoldingCard';
import { PRODUCT_NAMES } from '../ownProducts';
import { DepositInvitation } from '../parts/DepositInvitation';
import { Loaded } from '../parts/Loaded';
import { Summary } from '../parts/Summary';
import { FDPortfolioHoldingCard as FDTransactions } from '../transactions/FDPortfolioHoldingCard';

export function Deposits({ setActiveTab }: { setActiveTab(segment: string): void }) {
  const availability = useAppSelector(selectOwnDepositsAvailability);
  const bookingsAvailability = useAppSelector(selectFdTransactionsAvailability);
  const fdHoldings = useAppSelector(selectFdHoldings);
  const transactions = useAppSelector(selectFdTransactions);
  const hasInvested = useAppSelector((state) =>
    Boolean(selectFdPortfolio(state).totalInvestedAmount?.amount),
  );

  return (
    <Loaded availability={availability} name={PRODUCT_NAMES.deposits} reload={loadOwnDeposits}>
      <Summary portfolioType="fd" />
      {transactions.length > 0 || hasInvested ? (
        <>
          <FDHoldings fdHoldings={fdHoldings} />
          <Loaded availability={bookingsAvailability} name="bookings" reload={loadOwnDeposits}>
            <FDTransactions transactions={transactions} />
          </Loaded>
        </>
      ) : (
        <DepositInvitation setActiveTab={setActiveTab} />
      )}
    </Loaded>
  );
}
