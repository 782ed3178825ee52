import type { TabName } from '@/constants/tabNames';
import { loadOwnDeposits } from '@/services/portfolioLoads';
import { selectFdHoldings, selectFdTransactions } from '@/store/fd';
import { useAppSelector } from '@/store/store';
import { FDPortfolioHoldingCard as FDHoldings } from '../holdings/FDPortfolioHoldingCard';
import {
  depositListAvailability,
  depositsAvailability,
  depositsInvested,
  PRODUCT_NAMES,
} from '../ownProducts';
import { DepositInvitation } from '../parts/DepositInvitation';
import { Loaded } from '../parts/Loaded';
import { Summary } from '../parts/Summary';
import { FDPortfolioHoldingCard as FDTransactions } from '../transactions/FDPortfolioHoldingCard';

export function Deposits({ setActiveTab }: { setActiveTab(segment: TabName): void }) {
  const availability = useAppSelector(depositsAvailability);
  const holdingsAvailability = useAppSelector(depositListAvailability('fdHoldings'));
  const bookingsAvailability = useAppSelector(depositListAvailability('fdTransactions'));
  const fdHoldings = useAppSelector(selectFdHoldings);
  const transactions = useAppSelector(selectFdTransactions);
  const isHeld = useAppSelector((state) => depositsInvested(state) !== 0);

  const isActive = transactions.length > 0 || isHeld;

  return (
    <>
      <Loaded
        availability={availability}
        name={isActive ? 'totals' : PRODUCT_NAMES.deposits}
        reload={loadOwnDeposits}
      >
        <Summary portfolioType="fd" />
        {!isActive && <DepositInvitation setActiveTab={setActiveTab} />}
      </Loaded>
      {isActive && (
        <>
          <Loaded availability={holdingsAvailability} name="deposits" reload={loadOwnDeposits}>
            <FDHoldings fdHoldings={fdHoldings} />
          </Loaded>
          <Loaded availability={bookingsAvailability} name="bookings" reload={loadOwnDeposits}>
            <FDTransactions transactions={transactions} />
          </Loaded>
        </>
      )}
    </>
  );
}
