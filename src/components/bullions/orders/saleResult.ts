import type { BullionPayoutAccount, BullionPayoutAccounts } from '@/api/bullionRecords';
import type { Result } from './tellResult';

export interface PayoutAccount extends BullionPayoutAccount {
  /** The group that the account came in, such as "upi_ids". */
  paymentMode: string;
}

export const listAccounts = (accounts: BullionPayoutAccounts): PayoutAccount[] =>
  Object.entries(accounts).flatMap(([paymentMode, group = []]) =>
    group.map((account) => ({ ...account, paymentMode })),
  );

export type SaleEnd =
  | 'sold'
  /** Sold, but the partner has refused to pay out. */
  | 'unpaid'
  /** Sold, and perhaps paid out. */
  | 'payoutUnknown'
  | 'failed'
  /** Perhaps sold. */
  | 'unknown';

interface SoldOrder {
  productName: string;
  account: PayoutAccount;
}

const FAILED = { status: 'failed', title: 'Something went wrong...', cta: 'Got it' };

export function saleResult(end: SaleEnd, { productName, account }: SoldOrder): Result {
  const metal = productName.toLowerCase();
  const payoutId = account.paymentMode === 'upi_ids' ? 'upi id' : 'payment id';
  switch (end) {
    case 'sold':
      return {
        status: 'success',
        title: 'All done!',
        description: `Your ${metal} has been sold successfully and the money will be credited to your ${payoutId} ${account.upi_id} within 24 hours.`,
        cta: 'Got it',
      };
    case 'unpaid':
      return {
        ...FAILED,
        description: `Your ${metal} has been sold, but not paid out to ${account.upi_id}. Please contact us if the money does not arrive.`,
      };
    case 'payoutUnknown':
      return {
        status: 'pending',
        title: `Your ${metal} has been sold`,
        description: `Your ${metal} has been sold, but we could not confirm the payout to ${account.upi_id}. Please contact us if the money does not arrive within 24 hours.`,
        cta: 'Got it',
      };
    case 'failed':
      return { ...FAILED, description: 'Your sell was unsuccessful.' };
    case 'unknown':
      return {
        status: 'pending',
        title: 'Your sale is not confirmed yet',
        description: `We could not confirm your sale yet, but your ${metal} may have been sold. Please do not sell it again: we keep checking, and will tell you.`,
        cta: 'Got it',
      };
  }
}
