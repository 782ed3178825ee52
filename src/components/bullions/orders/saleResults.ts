import type { BullionPayoutAccount } from '@/api/bullionRecords';
import { createResult, FAILED, nameOf, type Result, type Traded } from './result';

export interface PayoutAccount extends BullionPayoutAccount {
  /** The group that the account came in, such as "upi_ids". */
  paymentMode: string;
}

/** The part of a sale that its user is told about. */
export interface Sold extends Traded {
  account: PayoutAccount;
}

export function soldResult({ productName, account }: Sold): Result {
  const payoutId = account.paymentMode === 'upi_ids' ? 'upi id' : 'payment id';
  const description = `Your ${productName.toLowerCase()} has been sold successfully and the money will be credited to your ${payoutId} ${account.upi_id} within 24 hours.`;
  return createResult(description, { status: 'success', title: 'All done!', description });
}

export const notSoldResult = (sale: Sold): Result =>
  createResult(`Your sale of ${nameOf(sale)} was unsuccessful.`, {
    ...FAILED,
    description: 'Your sell was unsuccessful.',
  });

/** For a sale that may have been carried out. */
export function unconfirmedSaleResult(sale: Sold): Result {
  const description = `We could not confirm your sale of ${nameOf(sale)} yet, but it may have been made. We keep checking, and will tell you.`;
  return createResult(description, {
    status: 'pending',
    title: 'Your sale is not confirmed yet',
    description,
  });
}

/** The partner has refused the payout. */
export function unpaidResult({ productName, account }: Sold): Result {
  const description = `Your ${productName.toLowerCase()} has been sold, but not paid out to ${account.upi_id}. Please contact us if the money does not arrive.`;
  return createResult(description, { ...FAILED, description });
}

/** For a payout that may have been made. */
export function unconfirmedPayoutResult({ productName, account }: Sold): Result {
  const title = `Your ${productName.toLowerCase()} has been sold`;
  const description = `${title}, but we could not confirm the payout to ${account.upi_id}. Please contact us if the money does not arrive within 24 hours.`;
  return createResult(description, { status: 'pending', title, description });
}
