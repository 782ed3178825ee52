import type { UserStateName } from '@/constants/userStates';
import { noteUnknownWord } from '@/platform/unknownWord';

/** What a host says of the payment for an order. "rejected" orders are paid, and refunded. */
export type PaymentOutcome = 'paid' | 'rejected' | 'failed';

/**
 * "awaited" is said before the payment, "held" while it is being checked: money may have moved. Neither says how it ends.
 */
type Meaning = PaymentOutcome | 'awaited' | 'held';

/** Hosts and the gateway word the same differently. */
const MEANINGS = new Map<string, Meaning>([
  ['success', 'paid'],
  ['captured', 'paid'],
  ['paid', 'paid'],
  ['payment received', 'paid'],
  ['payment captured', 'paid'],
  ['order processed', 'paid'],
  ['order settled', 'paid'],

  ['order rejected', 'rejected'],
  ['refund processed', 'rejected'],
  ['refunded', 'rejected'],

  ['failed', 'failed'],
  ['cancelled', 'failed'],
  ['declined', 'failed'],
  ['expired', 'failed'],
  ['payment failed', 'failed'],
  ['order failed', 'failed'],
  ['order cancelled', 'failed'],
  ['user_dropped', 'failed'],
  ['not_attempted', 'failed'],
  ['void', 'failed'],

  ['', 'awaited'],
  ['created', 'awaited'],
  ['order created', 'awaited'],
  ['order initiated', 'awaited'],
  ['pending', 'awaited'],
  ['payment pending', 'awaited'],

  ['flagged', 'held'],
  ['incomplete', 'held'],
  ['processing', 'held'],
]);

function meaningOf(status = ''): Meaning | undefined {
  const word = status.trim().toLowerCase();
  const meaning = MEANINGS.get(word);
  if (!meaning) noteUnknownWord('Payment', word);
  return meaning;
}

/** Undefined while nobody knows, and for a word that we don't know: that is no refusal. */
export function outcomeOf(status?: string): PaymentOutcome | undefined {
  const meaning = meaningOf(status);
  return meaning === 'awaited' || meaning === 'held' ? undefined : meaning;
}

/** Whether a host says that the payment is awaited. */
export const isAwaited = (status?: string): boolean => meaningOf(status) === 'awaited';

/** How the state card calls an order that has been paid. */
export function placedState({ status = '' }: { status?: string } = {}): UserStateName | undefined {
  if (outcomeOf(status) !== 'paid') return undefined;
  return /processed|settled/i.test(status) ? 'ORDER_APPROVED' : 'ORDER_PENDING';
}

/** Whether a host calls an asset so whose newest order it has no money for. */
export const isUnpaidState = (state: UserStateName | ''): boolean =>
  state === '' || state === 'USER_ONBOARDED' || state === 'ORDER_ATTEMPT';
