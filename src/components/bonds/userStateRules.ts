import { isUnapproved, type UserStateName } from '@/constants/userStates';

export const needsKyc = (state: UserStateName | '') => state === 'NEW' || state === 'DOC_ERROR';

/** Where a press on the state strip leads. The strip of a KYC under review can't be pressed. */
export function stripTarget(state: UserStateName | '') {
  if (needsKyc(state)) return 'kyc';
  if (['USER_ONBOARDED', 'ORDER_ATTEMPT', 'ORDER_REJECTED'].includes(state)) return 'invest';
  return ['ORDER_PENDING', 'ORDER_APPROVED'].includes(state) ? 'transactions' : undefined;
}

interface Loads {
  portfolioLoading: boolean;
  isUserLoading: boolean;
  currentUserState: UserStateName | '';
}

/** Users who can't hold anything yet get no spinner: the page would jump when it goes. */
export const isHoldingAwaited = ({ portfolioLoading, isUserLoading, currentUserState }: Loads) =>
  portfolioLoading && !isUserLoading && !isUnapproved(currentUserState);
