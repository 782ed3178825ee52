import { isBlank, type UserFacts } from '@/api/identifyCurrentUserState';
import type { UserStateName } from '@/constants/userStates';

/** Unlike on a bond's page, a known user without checkpoints counts as under review. */
export function getCurrentUserState({
  userProfile,
  userKycData,
  onboardingState,
  transactionState: passed,
  adminRejectRemarks = [],
}: UserFacts): UserStateName {
  const pan = userProfile?.pan || userKycData?.pan;
  const email = userProfile?.email || userKycData?.email;
  if (isBlank(pan) || isBlank(email)) return 'NEW';
  if (onboardingState && !onboardingState.allDocUploadedForThirdParty) return 'NEW';
  if (!passed?.obUserApproved) return adminRejectRemarks.length > 0 ? 'DOC_ERROR' : 'PENDING';
  if (!passed.obPaymentDone) return passed.obOrderAttempted ? 'ORDER_ATTEMPT' : 'USER_ONBOARDED';
  if (passed.obOrderRejected) return 'ORDER_REJECTED';
  return passed.obOrderApproved ? 'ORDER_APPROVED' : 'ORDER_PENDING';
}
