import { useState } from 'react';
import type { AssetRecord, PortfolioRecord, TransactionRecord } from '@/api/bondRecords';
import { CouponPayoutModal } from '@/components/bonds/holding/CouponPayoutModal';
import { InvestmentOverview } from '@/components/bonds/holding/InvestmentOverview';
import { BondInvestmentOverview } from '@/components/bonds/legacy/BondInvestmentOverview';
import { RecentTransactionsComponent } from '@/components/bonds/transactions/RecentTransactionsComponent';
import { UserStateCard } from '@/components/bonds/UserStateCard';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { GenericIpoModal } from '@/components/ipo/GenericIpoModal';
import { BOND_USER_STATE } from '@/constants/userStates';
import { showToast } from '@/platform/toast';
import { Case } from '../Case';

const payout = (date: string, principal: number, coupon: number) => ({
  'Payment Dates': date,
  CouponPerMonth: principal + coupon,
  principalPerMonth: principal,
  justCouponPerMonth: coupon,
  principalPayoutAmount: principal,
  justCoupon: coupon,
});

const pastCoupons = [payout('03/05/2026', 0, 26250.25), payout('06/05/2026', 0, 26250.25)];
const futureCoupons = [payout('09/05/2026', 0, 26250.25), payout('12/05/2026', 1000000, 26250.25)];

const HOLDING: PortfolioRecord = {
  pfStats: { mtm: 1018420.75, userInvestedAmnt: 1004312.5, units: 100, pastCoupons, futureCoupons },
  userXirr: 10.84,
  absoluteReturns: 6.632,
};

const ASSET: AssetRecord = {
  product: 'deccan2',
  displayName: 'Deccan Finance',
  maturityDate: '12/05/2026',
};

const STATUSES = ['Order initiated', 'Payment received', 'Order processed', 'Order rejected'];

const ORDERS: TransactionRecord[] = [
  ...STATUSES.map((status, index) => ({
    orderId: `order_Q7hT2mXc91LbV${index}`,
    product: ASSET.product,
    timeStamp: '2026-01-09T09:42:00Z',
    status,
    amountBreakup: { amount: 100431.25, units: 10 },
  })),
  {},
  { productType: 'ipo', status: 'Bid alloted', applicationNo: '71064418' },
];

export default function BondsHolding() {
  const [sheet, setSheet] = useState<'schedule' | 'cancel'>();
  const [showsAll, setShowsAll] = useState(false);
  const close = () => setSheet(undefined);
  const report = (state: string) => showToast('success', state);

  return (
    <>
      <Case name="CouponPayoutModal, GenericIpoModal" inRow>
        <RegularButton
          size="S"
          style="secondary"
          label="Schedule"
          onPress={() => setSheet('schedule')}
        />
        <RegularButton
          size="S"
          style="secondary"
          label="Cancel bids"
          onPress={() => setSheet('cancel')}
        />
        <CouponPayoutModal
          mode="coupon"
          units={100}
          futureCoupons={futureCoupons}
          showPayoutToolTipModal={sheet === 'schedule'}
          setShowPayoutToolTipModal={close}
        />
        <GenericIpoModal
          modalType="BID_CANCEL"
          showModal={sheet === 'cancel'}
          closeModal={close}
          action={close}
          loading={false}
        />
      </Case>
      <Case name="UserStateCard: loading, with an offer, every state">
        <UserStateCard loading currentUserState="" callback={report} />
        <UserStateCard
          loading={false}
          currentUserState="NEW"
          thirdPartyData={{ signedUpOn: new Date().toISOString() }}
          appConf={{ upToOfferBenefit: '0.5%' }}
          callback={report}
        />
        {Object.values(BOND_USER_STATE).map(({ state }) => (
          <UserStateCard key={state} loading={false} currentUserState={state} callback={report} />
        ))}
      </Case>
      <Case name="InvestmentOverview: a bond, a debenture">
        <InvestmentOverview portfolio={HOLDING} portfolioLoading={false} />
        <InvestmentOverview
          portfolio={HOLDING}
          portfolioLoading={false}
          assetType="mld"
          assetDetails={ASSET}
        />
      </Case>
      <Case name="BondInvestmentOverview: with payouts, without data">
        <BondInvestmentOverview
          portfolio={{ mtm: 101842.07, coupons: 5250, userInvestedAmnt: 100431.25 }}
        />
        <BondInvestmentOverview />
      </Case>
      <Case name="RecentTransactionsComponent">
        <RecentTransactionsComponent
          transactions={ORDERS}
          bonds={[ASSET]}
          showAllTransactions={showsAll}
          setShowAllTransactions={setShowsAll}
          bondTransactionsLoading={false}
        />
      </Case>
    </>
  );
}
