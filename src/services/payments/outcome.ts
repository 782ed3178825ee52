import type { UserStateName } from '@/constants/userStates';

/** What a host says of the payment for an order. "rejected" orders are paid, and refunded. */
export type PaymentOutcome = 'paid' | 'rejected' | 'failed';

/** Hosts and the gateway word the same differently. */
const OUTCOMES: Readonly<Record<string, PaymentOutcome>> = {
  success: 'paid',
  captured: 'paid',
  paid: 'paid',
  'payment received': 'paid',
  'payment captured': 'paid',
  'order processed': 'paid',
  'order settled': 'paid',

  'order rejected': 'rejected',
  'refund processed': 'rejected',
  refunded: 'rejected',

  failed: 'failed',
  cancelled: 'failed',
  declined: 'failed',
  expired: 'failed',
  'payment failed': 'failed',
  'order failed': 'failed',
  'order cancelled': 'failed',
};

/** Undefined while the payment is awaited, and for a word that we don't know: that is no refusal. */
export const outcomeOf = (status = ''): PaymentOutcome | undefined =>
  OUTCOMES[status.trim().toLowerCase()];

const AWAITED = ['', 'created', 'order created', 'order initiated', 'pending', 'payment pending'];

/** Whether a host says that the payment is awaited. */
export const isAwaited = (status = ''): boolean => AWAITED.includes(status.trim().toLowerCase());

/** How the state card calls an order that has been paid. */
export function placedState({ status = '' }: { status?: string } = {}): UserStateName | undefined {
  if (outcomeOf(status) !== 'paid') return undefined;
  return /processed|settled/i.test(status) ? 'ORDER_APPROVED' : 'ORDER_PENDING';
}

/** Whether a host calls an asset so whose newest order it has no money for. */
export const isUnpaidState = (state: UserStateName | ''): boolean =>
  state === '' || state === 'USER_ONBOARDED' || state === 'ORDER_ATTEMPT';
