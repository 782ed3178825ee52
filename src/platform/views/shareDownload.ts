import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { logError } from '@/utils/logError';
import { showProgressToast, showToast } from '../toast';

/**
 * Downloads a file from a web page, and lets the user save or send it. For iOS, whose web views can't
 * download. The request carries the page's cookies, which `sharedCookiesEnabled` copies.
 */
export async function shareDownload(url: string): Promise<void> {
  const hideProgress = showProgressToast('Downloading …');
  try {
    const folder = new Directory(Paths.cache, 'Downloads');
    folder.create({ intermediates: true, idempotent: true });
    const file = await File.downloadFileAsync(url, folder, { idempotent: true });
    hideProgress();
    await shareAsync(file.uri);
    file.delete();
  } catch (error) {
    hideProgress();
    logError('Download (Error):', error);
    showToast('error', 'Unable to download the file. Please try again.');
  }
}
