import { copyText } from '@/platform/clipboard';
import { showToast } from '@/platform/toast';

/** Calls `onCopied` only once the text is on the clipboard. */
export function copyToClipboard(text: string, onCopied: () => void): void {
  copyText(text).then(onCopied, () => showToast('error', 'Something went wrong'));
}
