import { useTimeout } from '@/hooks/useTimeout';
import { showToast } from '@/platform/toast';
import { copyToClipboard } from '@/services/copyToClipboard';

const TOAST_DELAY_MS = 300;

/** Copies one of the technical details that the menu shows to staff. */
export function useCopyDetail({ showsToast = true } = {}): (text: string) => void {
  const schedule = useTimeout();
  const confirm = () => showsToast && showToast('success', 'copied to clipboard');
  return (text) => {
    if (text !== '') copyToClipboard(text, () => schedule(confirm, TOAST_DELAY_MS));
  };
}
