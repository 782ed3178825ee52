import { Platform } from 'react-native';
import { copyText } from '@/platform/clipboard';
import { showToast } from '@/platform/toast';

/** Android confirms a copy by itself. */
function confirmCopy(): void {
  if (Platform.OS !== 'android') showToast('success', 'copied to clipboard');
}

/** Calls `onCopied` only once the text is on the clipboard. */
export function copyToClipboard(text: string, onCopied = confirmCopy): void {
  copyText(text).then(onCopied, () => showToast('error', 'Something went wrong'));
}
