import type { InvestmentAmountRecord, PriceRecord } from '@/api/bondRecords';
import type { HostOrder } from '../orders/bondOrder';

/** What the page showed when the invest button was pressed. A reload may change the page's. */
export interface Draft {
  units: number;
  /** Absent if the price of these units hadn't arrived yet. */
  price?: PriceRecord;
}

export type InvestStep =
  | { name: 'ready' }
  | { name: 'consent'; draft: Draft }
  /** A request between two sheets is under way; the page says so and ignores touches. */
  | { name: 'processing' }
  /** That request is taking long. The page can be used, and another purchase started. */
  | { name: 'slow' }
  | { name: 'overview'; draft: Draft; amount: InvestmentAmountRecord }
  | { name: 'signing'; url: string }
  /** The page is covered until the payment can be chosen. */
  | { name: 'checkingSignature' }
  /** A delay of the flow is running. The page can be used, but no second purchase started. */
  | { name: 'waiting' }
  | { name: 'paymentMode'; order?: HostOrder }
  | { name: 'neft'; order?: HostOrder }
  /** From the choice of a mode until its result is known, or the bank details open. */
  | { name: 'paying' }
  /** The checkout has been open for long. It covers the page, unless it has closed without telling us. */
  | { name: 'longCheckout' };

const isOneOf =
  (...names: InvestStep['name'][]) =>
  ({ name }: InvestStep) =>
    names.includes(name);

export const canStart = isOneOf('ready', 'slow', 'longCheckout');

/** What the page could say of the order would be outdated in a moment. */
export const isPaying = isOneOf('paying', 'longCheckout');

/** The page says that it is processing a request. */
export const isProcessing = isOneOf('processing', 'slow', 'paying', 'longCheckout');
