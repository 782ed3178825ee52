import { WAITING_LINK_KEY } from '@/constants/deepLinkedKeys';
import { branch } from '@/platform/branch';
import { canOpenUrl } from '@/platform/links';
import { storage } from '@/platform/storage';

/** Follows the link with which the user came before signing in. */
export async function openWaitingLink(): Promise<void> {
  const link = await storage.getItem(WAITING_LINK_KEY);
  if (!link || link === 'null') return;
  await canOpenUrl(link);
  await storage.removeItem(WAITING_LINK_KEY);
  await branch.openUrl(link);
}
