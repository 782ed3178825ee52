import type { Reward } from '@/api/ReferralService';
import { HowItWorks } from './HowItWorks';
import { PopularProducts } from './PopularProducts';
import { Rewards } from './Rewards';
import { TitledText } from './TitledText';

interface Props {
  isApproved: boolean;
  rewards: readonly Reward[];
}

/** The Rewards tab. */
export function RewardsSection({ isApproved, rewards }: Props) {
  return (
    <>
      {isApproved && rewards.length > 0 && <Rewards rewards={rewards} />}
      {isApproved && rewards.length === 0 && <RewardNoKyc />}
      {!isApproved && <NoKycUser />}
      <PopularProducts />
      <HowItWorks />
    </>
  );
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
