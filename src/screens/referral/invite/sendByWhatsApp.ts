/*
 * Opens WhatsApp with an invitation followed by the link, and reports a missing app or a failed
 * call as a toast instead of rejecting.
 */
import { canOpenUrl, openUrl } from '@/platform/links';
import { showToast } from '@/platform/toast';

const INVITATION = 'Hey! Check out Parvel Money. Use my referral link to sign up:';

export async function sendByWhatsApp(link: string, invitation?: string): Promise<void> {
  try {
    const message = `${invitation || INVITATION} ${link}`;
    // Encoding keeps a `&` or `#` in the message from cutting the `text` parameter short.
    const url = `whatsapp://send?text=${encodeURIComponent(message)}`;
    if (await canOpenUrl(url)) await openUrl(url);
    else showToast('error', 'WhatsApp is not installed on your device');
  } catch {
    showToast('error', 'Could not open WhatsApp');
  }
}
