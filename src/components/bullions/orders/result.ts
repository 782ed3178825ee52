import type { Message } from '@/services/journal/createTeller';
import type { BullionPaymentStatus } from '@/store/bullions/state';
import { formatRupees } from '@/utils/money';

type Popup = Omit<BullionPaymentStatus, 'showPopup'>;

/** How an order or a SIP has ended. Its own page shows that in a popup. */
export interface Result extends Message {
  popup: Popup;
}

/** `text` names the order or the SIP, for a user who is elsewhere by now. */
export const createResult = (text: string, popup: Omit<Popup, 'cta'> & Partial<Popup>): Result => ({
  type: popup.status === 'success' ? 'success' : 'error',
  text,
  popup: { cta: 'Got it', ...popup },
});

export const FAILED = { status: 'failed', title: 'Something went wrong...' };

/** What is bought or sold. */
export interface Traded {
  productName: string;
  /** In rupees. */
  amount?: number;
}

/** As its user knows it, such as "gold for ₹500". */
export function nameOf({ productName, amount }: Traded): string {
  const metal = productName.toLowerCase();
  return amount === undefined ? metal : `${metal} for ${formatRupees(amount)}`;
}
