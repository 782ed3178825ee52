import { BondsService } from '@/api/BondsService';
import type { UserFacts } from '@/api/identifyCurrentUserState';
import { orRefused } from '@/api/orNone';
import { UserService } from '@/api/UserService';
import { findIdentity } from '@/api/userKycDetails';
import { USER_STATES } from '@/constants/checkpoints';
import type { RequestState } from '@/hooks/useRequest';
import { logFailure } from '@/http/logFailure';
import { productHeader } from '@/http/productHost';
import { store } from '@/store/store';

/** Who orders, as the order and the checkout name them. */
export type Buyer = Record<'pan' | 'email' | 'name' | 'phone' | 'demat' | 'custId', string>;

export function buyerOf({ userProfile = {}, userKycData = {} }: UserFacts = {}): Buyer {
  return {
    pan: userProfile.pan || userKycData.pan || '',
    email: userProfile.email || userKycData.email || '',
    name: userProfile.name || userKycData.name || '',
    phone: userProfile.phone || userKycData.phone || '',
    demat: userKycData.demat ?? '',
    custId: userProfile.custId ?? '',
  };
}

async function fetchIdentity(product?: string): Promise<UserFacts> {
  const [{ data: pans }, { data: kyc }] = await Promise.all([
    orRefused(BondsService.getPans({ product })),
    orRefused(UserService.getThirdPartyData()),
  ]);
  const profiles = pans.data ?? [];
  // Before an order the server has to check the PAN; nothing here depends on the result.
  if (product && kyc.success && kyc.data?.pan)
    UserService.isValidKYCCheck(kyc.data.pan).catch(() => {});
  return {
    ...(pans.data &&
      pans.success !== false && {
        userProfile: profiles[0],
        adminRejectRemarks: profiles.flatMap(({ rejectRemarks = [] }) => rejectRemarks),
      }),
    ...(kyc.success && { userKycData: kyc.data }),
  };
}

async function fetchCheckpoints(product: string | undefined, facts: UserFacts): Promise<UserFacts> {
  const identity = findIdentity(facts.userProfile, facts.userKycData);
  if (!identity.pan) return {};
  const [{ data: onboarding }, { data: transaction }] = await Promise.all([
    orRefused(
      UserService.getUserStates({
        data: { ...identity, product: 'zefbonds', ...USER_STATES.ALL_DOCS_UPLOADED },
      }),
    ),
    orRefused(
      UserService.getUserStates({
        headers: productHeader(product),
        data: { ...identity, ...USER_STATES.OB_USER_APPROVED },
      }),
    ),
  ]);
  return {
    ...(onboarding.results && { onboardingState: onboarding.results }),
    ...(transaction.results && { transactionState: transaction.results }),
  };
}

export interface Investor extends UserFacts {
  /** The checkpoints are then those of an earlier load, or absent. */
  haveCheckpointsFailed: boolean;
}

/** False before the first load and after a failed one: the details may then be outdated. */
export const isInvestorKnown = ({ data, error }: RequestState<Investor>): boolean =>
  !error && data?.haveCheckpointsFailed === false;

/**
 * Returns a page's loader of the user's details and checkpoints, for one asset or in general. What
 * a reload can't get keeps its last value. It rejects only if the details can't be had.
 */
export function createInvestorLoader() {
  let known: UserFacts = {};
  return async function getUserState(product?: string): Promise<Investor> {
    const identity = await fetchIdentity(product);
    const checkpoints = await fetchCheckpoints(product, { ...known, ...identity }).catch((error) =>
      logFailure('GET User State (Error): ', error),
    );
    known = { ...known, ...identity, ...checkpoints };
    // A refusal takes no approval away.
    const isApproved = checkpoints && store.getState().userKYC.kycStatus === 'SUCCESSFUL';
    return {
      ...(isApproved && { transactionState: { obUserApproved: true } }),
      ...known,
      haveCheckpointsFailed: !checkpoints,
    };
  };
}
