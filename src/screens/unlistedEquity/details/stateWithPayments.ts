import type { UnlistedTransaction } from '@/api/unlistedRecords';
import { isTransferAwaited } from '@/components/unlistedEquity/transactions/transactionRules';
import type { UserStateName } from '@/constants/userStates';

/** What the host calls a share whose last order it has no money for. */
const WITHOUT_PAYMENT: readonly (UserStateName | '')[] = ['', 'USER_ONBOARDED', 'ORDER_ATTEMPT'];

/**
 * The state to show for a share. Until the money arrives, the host's own would say that the order is
 * not placed, and invite the user to place another.
 */
export function stateWithPayments(
  state: UserStateName | '',
  orders: readonly UnlistedTransaction[],
  payment: { receipt?: object } | undefined,
): UserStateName | '' {
  if (!WITHOUT_PAYMENT.includes(state)) return state;
  if (payment?.receipt || orders.some(isTransferAwaited)) return 'ORDER_PENDING';
  return payment ? '' : state;
}
