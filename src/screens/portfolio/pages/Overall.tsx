import type { BullionAccount } from '@/components/bullions/useBullionAccount';
import { Card } from '@/components/common/Card';
import { FailedView } from '@/components/common/StateViews';
import type { TabName } from '@/constants/tabNames';
import { loadOwnDeposits, loadOwnShares } from '@/services/portfolioLoads';
import { selectFdHoldings, selectFdPortfolio } from '@/store/fd';
import { useAppSelector } from '@/store/store';
import { selectUnlistedHoldings, selectUnlistedPortfolio } from '@/store/unlistedEquities';
import { selectNextStep } from '@/store/userKYC/userKYC';
import { EquityPortfolioHolding } from '../holdings/EquityPortfolioHolding';
import { OverallFDPortfolioCard } from '../holdings/OverallFDPortfolioCard';
import { getStateCard } from '../invitations/getStateCard';
import {
  depositListAvailability,
  type OwnProducts,
  PRODUCT_NAMES,
  productsWith,
  shareOrdersAvailability,
  useOwnProducts,
  useShareOrders,
} from '../ownProducts';
import { DepositInvitation } from '../parts/DepositInvitation';
import { Loaded } from '../parts/Loaded';
import { NextStep } from '../parts/NextStep';
import { Placeholder } from '../parts/Placeholder';
import { Section } from '../parts/Section';
import { Summary, SumsPlaceholder } from '../parts/Summary';
import type { SetPortfolioType } from '../portfolioType';
import { EquityTimeLinecard } from '../transactions/EquityTimeLinecard';
import { EquityTxnProcessCard } from '../transactions/EquityTxnProcessCard';
import { isProcessing, type ShareOrder } from '../transactions/shareOrders';
import { BullionInvestments } from './BullionInvestments';
import { overallView } from './overallView';

interface PageProps {
  setPortfolioType: SetPortfolioType;
  setActiveTab(segment: TabName): void;
}

interface OverallProps extends PageProps {
  account: BullionAccount;
  /** The total no longer waits for a product that is still loading. */
  isSlow: boolean;
}

/** All products together. One that can't be loaded leaves the others standing. */
export function Overall({ account, isSlow, ...page }: OverallProps) {
  const products = useOwnProducts(account);
  const { metals, shares, deposits } = products;
  const loading = productsWith(products, 'loading');
  const orders = useShareOrders();
  const view = overallView(products, orders, isSlow);

  switch (view) {
    case 'loading':
      return (
        <>
          <SumsPlaceholder />
          <Placeholder />
          <Placeholder />
        </>
      );
    case 'failed':
      return <FailedView onRetry={() => reloadAll(account)} />;
    case 'empty':
      return (
        <>
          <Summary portfolioType="overall" />
          <NextStep setActiveTab={page.setActiveTab} />
        </>
      );
    case 'products':
      return (
        <>
          <Summary
            portfolioType="overall"
            isLoading={!isSlow && loading.length > 0}
            missing={[...loading, ...productsWith(products, 'failed')]}
          />
          <Loaded
            availability={metals.availability}
            name={PRODUCT_NAMES.metals}
            reason={account.reason}
            reload={account.reload}
          >
            <BullionInvestments isHeld={metals.isHeld} setPortfolioType={page.setPortfolioType} />
          </Loaded>
          <Loaded
            availability={shares.availability}
            name={PRODUCT_NAMES.shares}
            reload={loadOwnShares}
          >
            <Shares {...page} orders={orders} isHeld={shares.isHeld} />
          </Loaded>
          <Loaded
            availability={deposits.availability}
            name={PRODUCT_NAMES.deposits}
            reload={loadOwnDeposits}
          >
            <Deposits {...page} products={products} />
          </Loaded>
        </>
      );
  }
}

function reloadAll(account: BullionAccount): void {
  account.reload();
  loadOwnShares();
  loadOwnDeposits();
}

const SHARES_TITLE = 'Unlisted Shares';

interface SharesProps extends PageProps {
  orders: ShareOrder[];
  isHeld: boolean;
}

function Shares({ orders, isHeld, setPortfolioType, setActiveTab }: SharesProps) {
  const ordersAvailability = useAppSelector(shareOrdersAvailability);
  const userState = useAppSelector(selectNextStep);
  const unlistedEquityHoldings = useAppSelector(selectUnlistedHoldings);
  const unlistedEquityPortfolio = useAppSelector(selectUnlistedPortfolio);
  if (!isHeld && orders.length === 0) {
    return <Card>{getStateCard(userState, setActiveTab)}</Card>;
  }
  // The other two cards would be empty.
  if (unlistedEquityHoldings.length === 0 && !orders.some(isProcessing)) {
    return <EquityTimeLinecard title={SHARES_TITLE} transactions={orders} />;
  }
  return (
    <Section title={SHARES_TITLE}>
      <Loaded
        availability={ordersAvailability}
        name="share orders"
        height={54}
        reload={loadOwnShares}
      >
        <EquityTxnProcessCard enhancedTransactions={orders} />
      </Loaded>
      <EquityPortfolioHolding
        {...{ unlistedEquityHoldings, unlistedEquityPortfolio, setPortfolioType }}
      />
    </Section>
  );
}

function Deposits({
  products,
  setPortfolioType,
  setActiveTab,
}: PageProps & { products: OwnProducts }) {
  const fdHoldings = useAppSelector(selectFdHoldings);
  const holdingsAvailability = useAppSelector(depositListAvailability('fdHoldings'));
  const fdPortfolio = useAppSelector(selectFdPortfolio);
  const holdsAll = Object.values(products).every(({ isHeld }) => isHeld);
  return (
    <Section title={holdsAll ? 'Fixed deposits' : 'Fixed Deposits'}>
      {!products.deposits.isHeld ? (
        <Card>
          <DepositInvitation setActiveTab={setActiveTab} />
        </Card>
      ) : (
        <Loaded availability={holdingsAvailability} name="deposits" reload={loadOwnDeposits}>
          <OverallFDPortfolioCard {...{ fdHoldings, fdPortfolio, setPortfolioType }} />
        </Loaded>
      )}
    </Section>
  );
}
