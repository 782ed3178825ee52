import { WAITING_LINK_KEY } from '@/constants/deepLinkedKeys';
import { canOpenUrl } from '@/platform/links';
import { branch } from '@/platform/sdk/branch';
import { storage } from '@/platform/storage';

/**
 * Follows the link with which the user came before signing in. Settles once that is known; the link
 * itself opens when the phone has looked at it, unless the user has gone by then.
 */
export async function openWaitingLink(hasLeft: () => boolean): Promise<void> {
  const link = await storage.getItem(WAITING_LINK_KEY);
  if (!link || link === 'null') return;

  const follow = async () => {
    await canOpenUrl(link);
    if (hasLeft()) return;
    await storage.removeItem(WAITING_LINK_KEY);
    await branch.openUrl(link);
  };
  follow().catch(() => {}); // it stays for the next start
}
