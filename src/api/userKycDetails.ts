import { USER_STATES } from '@/constants/checkpoints';
import type { UserStateName } from '@/constants/userStates';
import { forProduct } from '@/http/productHost';
import { identifyCurrentUserState, isBlank, type UserFacts } from './identifyCurrentUserState';
import { userRequests } from './userRequests';

export interface UserKycDetails extends UserFacts {
  /** With which the checkpoints were asked for; both are empty when one of them is missing. */
  pan: string;
  email: string;
  success: boolean;
  /** Why it failed. */
  error?: unknown;
  currentUserState: UserStateName | '';
}

interface Asset {
  assetCode?: string;
  assetType?: string;
}

const UNKNOWN = { pan: '', email: '' };

/** Of the first record that has both: taken from two, they might belong to two people. */
function identityIn(...records: ({ pan?: string; email?: string } | undefined)[]) {
  for (const { pan = '', email = '' } of records.map((record) => record ?? {})) {
    if (!isBlank(pan) && !isBlank(email)) return { pan, email };
  }
  return UNKNOWN;
}

/**
 * Gathers where a user stands for one asset. When a request fails, it rejects with what is known by
 * then, in a record of the same shape.
 */
export async function getUserKycDetails({
  assetCode = '',
  assetType = '',
}: Asset): Promise<UserKycDetails> {
  let who = UNKNOWN;
  let facts: UserFacts = {};
  const details = () => ({ ...who, ...facts, currentUserState: identifyCurrentUserState(facts) });
  try {
    const [pans, kyc] = await Promise.all([
      userRequests.getPans(),
      userRequests.getThirdPartyData(),
    ]);
    const userProfile = pans.data.data?.[0];
    const userKycData = kyc.data.data;
    facts = { userProfile, userKycData, adminRejectRemarks: userProfile?.rejectRemarks ?? [] };

    who = identityIn(userProfile, userKycData);
    if (who === UNKNOWN) return { ...details(), success: true };

    const [onboarding, transactions] = await Promise.all([
      userRequests.getUserStates({
        data: {
          ...who,
          product: 'zefbonds',
          productType: assetType,
          ...USER_STATES.ALL_DOCS_UPLOADED,
        },
      }),
      userRequests.getUserStates({
        headers: forProduct(assetCode || 'default'),
        data: { ...who, productType: assetType, ...USER_STATES.OB_USER_APPROVED },
      }),
    ]);
    facts.onboardingState = onboarding.data.results;
    facts.transactionState = transactions.data.results;
    return { ...details(), success: true };
  } catch (error) {
    throw { ...details(), success: false, error };
  }
}
