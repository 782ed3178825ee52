import { PENDING_LINK_KEY } from '@/constants/deepLinkedKeys';
import { canOpenUrl } from '@/platform/links';
import { branch } from '@/platform/sdk/branch';
import { storage } from '@/platform/storage';

/**
 * Opens the deep link saved before sign-in. Resolves once storage has been read; the link opens
 * later, after the `canOpenUrl` check, unless the user has signed out by then.
 */
export async function openPendingLink(isSignedOut: () => boolean): Promise<void> {
  const link = await storage.getItem(PENDING_LINK_KEY);
  if (!link || link === 'null') return;

  const follow = async () => {
    await canOpenUrl(link);
    if (isSignedOut()) return;
    await storage.removeItem(PENDING_LINK_KEY);
    await branch.openUrl(link);
  };
  follow().catch(() => {}); // a link that fails the check stays stored for the next launch
}
