import { showResultToast } from '@/platform/toast';
import type { BullionPaymentStatus } from '@/store/bullions/state';

/** How an order has ended, as the popup shows it. */
export type Result = Omit<BullionPaymentStatus, 'showPopup'>;

/** Resolves once the user can see the result. */
export type Tell = (result: Result) => Promise<void>;

/** For a user who is no longer on the page of the order. */
export const tellResult: Tell = ({ status, title, description }) =>
  showResultToast(status === 'success' ? 'success' : 'error', description || title);
