import type { UserStateName } from '@/constants/userStates';

export const needsKyc = (state: UserStateName | '') => state === 'NEW' || state === 'DOC_ERROR';

/** Where a press on the state strip leads. The strip of a KYC under review can't be pressed. */
export function stripTarget(state: UserStateName | '') {
  if (needsKyc(state)) return 'kyc';
  if (['USER_ONBOARDED', 'ORDER_ATTEMPT', 'ORDER_REJECTED'].includes(state)) return 'invest';
  return ['ORDER_PENDING', 'ORDER_APPROVED'].includes(state) ? 'transactions' : undefined;
}

/** Whether to keep room for what is loading. Room for what may not come would only close again. */
export const isHoldingExpected = (state: UserStateName | '') => state === 'ORDER_APPROVED';
export const areOrdersExpected = (state: UserStateName | '') => state.startsWith('ORDER_');
