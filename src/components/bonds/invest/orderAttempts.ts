import { createJournal } from '@/services/journal';

/** Orders that have been sent to the host, which hasn't responded yet. */
export const orderAttempts = createJournal<{ product: string }>('bondOrder');

export const findOrderAttempt = (product: string) =>
  orderAttempts.list().find((attempt) => attempt.product === product);
