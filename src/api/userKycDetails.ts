import { USER_STATES } from '@/constants/checkpoints';
import type { UserStateName } from '@/constants/userStates';
import { productHeader } from '@/http/productHost';
import { identifyCurrentUserState, isBlank, type UserFacts } from './identifyCurrentUserState';
import { userRequests } from './userRequests';

export interface UserKycDetails extends UserFacts {
  /** The PAN and email sent with the checkpoint requests; both are empty if either is missing. */
  pan: string;
  email: string;
  success: boolean;
  error?: unknown;
  currentUserState: UserStateName | '';
}

interface Asset {
  assetCode?: string;
  assetType?: string;
}

const NO_IDENTITY = { pan: '', email: '' };

/** Takes PAN and email from the first record that has both: mixing records could mix two users. */
export function findIdentity(...records: ({ pan?: string; email?: string } | undefined)[]) {
  for (const { pan = '', email = '' } of records.map((record) => record ?? {})) {
    if (!isBlank(pan) && !isBlank(email)) return { pan, email };
  }
  return NO_IDENTITY;
}

/**
 * Fetches the user's KYC and order state for one asset. If a request fails, rejects with the
 * partial details in the same shape.
 */
export async function getUserKycDetails({
  assetCode = '',
  assetType = '',
}: Asset): Promise<UserKycDetails> {
  let identity = NO_IDENTITY;
  let facts: UserFacts = {};
  const details = () => ({
    ...identity,
    ...facts,
    currentUserState: identifyCurrentUserState(facts),
  });
  try {
    const [pans, kyc] = await Promise.all([
      userRequests.getPans(),
      userRequests.getThirdPartyData(),
    ]);
    const userProfile = pans.data.data?.[0];
    const userKycData = kyc.data.data;
    facts = { userProfile, userKycData, adminRejectRemarks: userProfile?.rejectRemarks ?? [] };

    identity = findIdentity(userProfile, userKycData);
    if (identity === NO_IDENTITY) return { ...details(), success: true };

    const [onboarding, transactions] = await Promise.all([
      userRequests.getUserStates({
        data: {
          ...identity,
          product: 'zefbonds',
          productType: assetType,
          ...USER_STATES.ALL_DOCS_UPLOADED,
        },
      }),
      userRequests.getUserStates({
        headers: productHeader(assetCode || 'default'),
        data: { ...identity, productType: assetType, ...USER_STATES.OB_USER_APPROVED },
      }),
    ]);
    facts.onboardingState = onboarding.data.results;
    facts.transactionState = transactions.data.results;
    return { ...details(), success: true };
  } catch (error) {
    throw { ...details(), success: false, error };
  }
}
