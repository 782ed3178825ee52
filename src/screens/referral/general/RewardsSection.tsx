/*
 * Fills the Rewards tab with the user's rewards or a prompt, followed by popular products and the
 * explanation. Without approval the state of the rewards request is ignored and the prompt asks
 * for the KYC.
 */
import type { Reward } from '@/api/ReferralService';
import { FailedView, LoadingView } from '@/components/common/StateViews';
import type { RequestState } from '@/hooks/useRequest';
import { HowItWorks } from './HowItWorks';
import { PopularProducts } from './PopularProducts';
import { Rewards } from './Rewards';
import { TitledText } from './TitledText';

interface Props {
  isApproved: boolean;
  rewards: RequestState<Reward[]>;
}

/** The Rewards tab. */
export function RewardsSection({ isApproved, rewards }: Props) {
  return (
    <>
      {isApproved ? <LoadedRewards {...rewards} /> : <NoKycUser />}
      <PopularProducts />
      <HowItWorks />
    </>
  );
}

function LoadedRewards({ data, isLoading, reload }: RequestState<Reward[]>) {
  // Data is checked first, so a list that is still held during a reload stays visible. An empty
  // list is a valid answer and leads to the prompt to invest.
  if (data) return data.length > 0 ? <Rewards rewards={data} /> : <RewardNoKyc />;
  if (isLoading) return <LoadingView />;
  // Reached with neither data nor a running request, which is treated as a failure.
  return <FailedView title="We could not load your rewards" onRetry={reload} />;
}

const RewardNoKyc = () => (
  <TitledText
    title="You are ready to invest"
    text={
      'Thank you for completing your KYC.\nBuy Unlisted Shares and earn ₹200 cashback\n+0.25% discount on 1st transaction'
    }
  />
);

const NoKycUser = () => (
  <TitledText
    title="Complete your KYC!"
    text={'Buy Unlisted shares and earn ₹200 cashback +\n0.25% discount on 1st transaction.'}
  />
);
