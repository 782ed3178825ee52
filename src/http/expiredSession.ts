import { showAlert } from '@/platform/alert';
import { openUrl } from '@/platform/links';
import { checkStoreVersion, closeApp } from '@/platform/storeVersion';
import { showToast } from '@/platform/toast';
import type { HttpError } from './HttpError';

/**
 * Set by the first 401, so that concurrent 401s don't sign out again. Cleared by any other kind of
 * error, a new sign-in and "Update Now".
 */
let handled = false;

export function resetExpiryGuard(): void {
  handled = false;
}

let signOut: () => Promise<void> = async () => {};

/** This layer can't import the store or the screens, so the sign-out is injected at startup. */
export function onSessionExpired(endSession: () => Promise<void>): void {
  signOut = endSession;
}

export async function sessionExpired({ response }: HttpError): Promise<void> {
  if (handled) return;
  handled = true;
  await signOut().catch((error: Error) => {
    if (error.message) showToast('error', error.message);
  });
  const { message } = (response?.data ?? {}) as { message?: unknown };
  if (typeof message !== 'string' || !message) return;
  const update = [{ text: 'Update Now', onPress: goToStore }];
  showAlert('', message, message.includes('version') ? update : undefined);
}

async function goToStore(): Promise<void> {
  resetExpiryGuard();
  const { storeUrl } = await checkStoreVersion().catch(() => ({ storeUrl: '' }));
  if (!storeUrl) return;
  closeApp();
  await openUrl(storeUrl).catch(() => {});
}
