import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { FAQService } from '@/api/FAQService';
import { ReferralService } from '@/api/ReferralService';
import { createInvestorLoader, type Investor, isInvestorKnown } from '@/components/bonds/investor';
import { useRequest } from '@/hooks/useRequest';
import { logAndRethrow } from '@/http/logFailure';
import { useAppSelector } from '@/store/store';
import { GENERAL_PROGRAMME } from '../programme/programmes';
import { useReferrals } from '../programme/useReferrals';

const fetchRewards = async () =>
  (await ReferralService.getRewards().catch(logAndRethrow('GET Rewards (Error):'))).data.data ?? [];

const fetchFaqs = async () =>
  (
    await FAQService.getFAQs('referral', 'unlistedEquities').catch(
      logAndRethrow('Error fetching referral FAQs:'),
    )
  ).data.data?.questions;

function createUserLoader(): () => Promise<Investor> {
  const getUserState = createInvestorLoader();
  return () => getUserState().catch(logAndRethrow('GET User State (Error): '));
}

/** What the page loads. A completed KYC loads it again, since it may allow the user to refer. */
export function useReferralData() {
  const [fetchUser] = useState(createUserLoader);
  const user = useRequest(fetchUser);
  const referrals = useReferrals(GENERAL_PROGRAMME);
  const rewards = useRequest(fetchRewards);
  const faqs = useRequest(fetchFaqs);

  const isApproved = user.data?.transactionState?.obUserApproved === true;
  // Without the checkpoints, an approved user would be told to complete the KYC.
  const isKnown = isApproved || isInvestorKnown(user);
  const kycStatus = useAppSelector(({ userKYC }) => userKYC.kycStatus);
  const reloadReferrals = () => {
    referrals.reload();
    void rewards.reload();
  };
  const onKycCompleted = useEffectEvent(() => {
    // At a cold start the status is first loaded while the page is open.
    if (user.isLoading || isApproved) return;
    void user.reload();
    reloadReferrals();
  });
  const lastStatus = useRef(kycStatus);
  useEffect(() => {
    // The first load has seen the status that was there from the start.
    if (kycStatus === lastStatus.current) return;
    lastStatus.current = kycStatus;
    if (kycStatus === 'SUCCESSFUL' || kycStatus === 'COMPLETED') onKycCompleted();
  }, [kycStatus]);

  return {
    name: user.data?.userKycData?.name,
    isApproved,
    isLoading: user.isLoading && !isKnown,
    hasUserFailed: !user.isLoading && !isKnown,
    reloadUser: user.reload,
    referrals: { ...referrals, reload: reloadReferrals },
    rewards,
    faqs: faqs.data,
  };
}
