import { openUrl } from '@/platform/links';
import { isWebUrl } from '@/platform/views/webUrl';

/** Opens a document outside the app. Other schemes would let server data start another app. */
export function openDocument(url: string): void {
  if (isWebUrl(url)) openUrl(url).catch(() => {});
}
