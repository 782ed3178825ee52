import { showResultToast } from '@/platform/toast';
import type { BullionPaymentStatus } from '@/store/bullions/state';

/** How an order has ended, as the popup shows it. */
export type Result = Omit<BullionPaymentStatus, 'showPopup'>;

/** For a user who is no longer on the page of the order. Resolves once it is shown. */
export const tellResult = ({ status, title, description }: Result): Promise<void> =>
  showResultToast(status === 'success' ? 'success' : 'error', description || title);
