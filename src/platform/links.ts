import { logError } from '@/utils/logError';
import { canOpenUrl, openUrl } from './openUrl';
import { platformName } from './platformName';
import { showToast } from './toast';

export { canOpenUrl, getInitialUrl, openSystemSettings, openUrl } from './openUrl';

/** Shows a toast if the link can't be opened. */
export async function openLink(url: string): Promise<void> {
  try {
    if (await canOpenUrl(url)) await openUrl(url);
    else showToast('error', 'Unable to open the link!');
  } catch (error) {
    logError('An error occurred', error);
    showToast('error', 'Failed to open the link. Please try again.');
  }
}

/** Resolves to false if WhatsApp isn't installed. */
export async function sendByWhatsApp(text: string): Promise<boolean> {
  const url = `whatsapp://send?text=${encodeURIComponent(text)}`;
  if (!(await canOpenUrl(url))) return false;
  await openUrl(url);
  return true;
}

export async function openEmail(address: string): Promise<void> {
  const url = `mailto:${address}`;
  try {
    if (await canOpenUrl(url)) await openUrl(url);
    else showToast('error', 'Unable to launch the email app!');
  } catch (error) {
    if (platformName === 'ios') await openMailApp();
    else logError('An error occurred', error);
  }
}

const openMailApp = () =>
  openUrl('message:0').catch((error) => logError('An error occurred', error));
