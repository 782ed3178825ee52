import type { BullionPayoutAccount, BullionPayoutAccounts } from '@/api/bullionRecords';
import type { Result } from '@/components/bullions/useResult';
import { isTurnedDown } from '@/http/HttpError';
import { recordOf } from '@/utils/readers';

export interface PayoutAccount extends BullionPayoutAccount {
  /** The group that the account came in, such as "upi_ids". */
  paymentMode: string;
}

export const listAccounts = (accounts: BullionPayoutAccounts): PayoutAccount[] =>
  Object.entries(accounts).flatMap(([paymentMode, group = []]) =>
    group.map((account) => ({ ...account, paymentMode })),
  );

interface Sale {
  productName: string;
  account: PayoutAccount;
}

export function soldResult({ productName, account }: Sale): Result {
  const payoutId = account.paymentMode === 'upi_ids' ? 'upi id' : 'payment id';
  return {
    status: 'success',
    title: 'All done!',
    description: `Your ${productName.toLowerCase()} has been sold successfully and the money will be credited to your ${payoutId} ${account.upi_id} within 24 hours.`,
    cta: 'Got it',
  };
}

/** `reason` is the response or the error of the request that failed. */
export function failedResult(
  reason: unknown,
  isSold: boolean,
  { productName, account }: Sale,
): Result {
  const metal = productName.toLowerCase();
  const result = { title: 'Something went wrong...', cta: 'Got it' };
  if (isSold) {
    return {
      ...result,
      status: 'failed',
      description: `Your ${metal} has been sold, but not paid out to ${account.upi_id}. Please contact us if the money does not arrive.`,
    };
  }
  if (isTurnedDown(reason) || recordOf(reason).success === false) {
    return { ...result, status: 'failed', description: 'Your sell was unsuccessful.' };
  }
  return {
    ...result,
    status: 'pending',
    description: `We could not confirm your sale, but your ${metal} may have been sold. Please check your portfolio before selling again, and contact us if the money does not arrive.`,
  };
}
