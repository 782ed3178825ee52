import { copyText } from '@/platform/clipboard';
import { showToast } from '@/platform/toast';

/** Calls `onCopied` only once the id is on the clipboard. */
export function copyOrderId(orderId: string, onCopied: () => void): void {
  copyText(orderId).then(onCopied, () => showToast('error', 'Something went wrong'));
}
