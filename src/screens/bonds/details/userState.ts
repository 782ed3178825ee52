import { identifyCurrentUserState, type UserFacts } from '@/api/identifyCurrentUserState';
import type { UserStateName } from '@/constants/userStates';

/** Unlike on a share's page, an approved user counts as onboarded even after other investments. */
export function getCurrentUserState(facts: UserFacts): UserStateName | '' {
  const state = identifyCurrentUserState(facts);
  return state === '' && facts.transactionState?.obUserApproved ? 'USER_ONBOARDED' : state;
}
