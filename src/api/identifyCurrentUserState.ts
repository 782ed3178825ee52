import type { UserStateName } from '@/constants/userStates';
import type { CheckpointResults, RejectRemark, ThirdPartyData, UserProfile } from './userRecords';

/** The user's KYC data and checkpoints for one asset. */
export interface UserFacts {
  userKycData?: ThirdPartyData;
  userProfile?: UserProfile;
  onboardingState?: CheckpointResults;
  transactionState?: CheckpointResults;
  adminRejectRemarks?: RejectRemark[];
}

export const isBlank = (text: string | undefined): boolean => !text?.trim();

const hasResults = (results: CheckpointResults | undefined): results is CheckpointResults =>
  Object.keys(results ?? {}).length > 0;

/** The user's onboarding or order state for one asset; empty if no state applies. */
export function identifyCurrentUserState({
  userKycData,
  userProfile,
  onboardingState,
  transactionState,
  adminRejectRemarks = [],
}: UserFacts): UserStateName | '' {
  const pan = userProfile?.pan || userKycData?.pan;
  const email = userProfile?.email || userKycData?.email;
  if (isBlank(pan) || isBlank(email)) return 'NEW';
  if (hasResults(onboardingState) && !onboardingState.allDocUploadedForThirdParty) return 'NEW';
  if (!hasResults(transactionState)) return '';

  const passed = transactionState;
  if (!passed.obUserApproved) return adminRejectRemarks.length > 0 ? 'DOC_ERROR' : 'PENDING';
  if (passed.obPaymentDone) {
    if (passed.obOrderRejected) return 'ORDER_REJECTED';
    return passed.obOrderApproved ? 'ORDER_APPROVED' : 'ORDER_PENDING';
  }
  if (passed.obOrderAttempted) return 'ORDER_ATTEMPT';
  return passed.obUserNotInvested ? 'USER_ONBOARDED' : '';
}
