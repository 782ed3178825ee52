import type { UnlistedPriceQuote, UnlistedTransaction } from '@/api/unlistedRecords';

/** What the user chose when the invest button was pressed. */
export interface Draft {
  units: number;
  /** Absent if the quote of these units hadn't arrived yet. */
  quote?: UnlistedPriceQuote;
  /** Before benefits. Used if the quote had to be dropped and no new one can be had. */
  amount?: number;
}

/** `id` is that of the order's record. */
export type Order = Draft & { id: string };

export type PurchaseStep =
  | { name: 'ready' }
  /** Between two sheets. */
  | { name: 'pause' }
  /** A request without a sheet is under way. */
  | { name: 'requesting' }
  | {
      name: 'pendingList';
      draft: Draft;
      orders: UnlistedTransaction[];
      /** The first transaction, and its benefit, are over. */
      ownsShares: boolean;
      isCancelling: boolean;
    }
  | { name: 'cancellationDone'; draft: Draft }
  | { name: 'riskConsent'; draft: Draft }
  /** The draft has an `id` if an earlier try may have created its order. */
  | { name: 'signPrompt'; draft: Draft & { id?: string } }
  /** The prompt is open, and its order is being created. */
  | { name: 'creating' }
  | { name: 'signing'; order: Order; url: string }
  /** The page is blocked: leaving it now would strand a signed order. */
  | { name: 'checkingSignature' }
  /** Signed while another screen covered the page. It is paid when the user comes back. */
  | { name: 'signed'; order: Order }
  /** The payment screens cover the page. */
  | { name: 'payment'; id: string }
  | { name: 'postPayment'; revenue?: number }
  | { name: 'intent'; message: string };
