import { platformName } from '@/platform/platformName';
import { upswingSdk } from '@/platform/sdk/upswingSdk';
import { UPSWING } from '@/settings/vendors';

/** Builds the partner's URL for this platform. An empty string opens its home page. */
function partnerUrlFor(target: string): string {
  if (target === '') return '';
  return platformName === 'android'
    ? `${UPSWING.web}/PRVL?action=webview&redirect=${target}`
    : `${UPSWING.scheme}://?route=${target}`;
}

/** How long the partner's app may take to cover ours. */
const OPENING_MS = 5000;

let openedAt = Number.NEGATIVE_INFINITY;

/**
 * Opens a page of the fixed deposit partner's app, and resolves to true when the user is back.
 * `target` is passed on without encoding. Resolves to false for a second press while the partner's
 * app is still opening.
 */
export async function openFdPartner(target: string): Promise<boolean> {
  if (Date.now() - openedAt < OPENING_MS) return false;
  openedAt = Date.now();
  try {
    await upswingSdk.open(partnerUrlFor(target));
    return true;
  } finally {
    openedAt = Number.NEGATIVE_INFINITY;
  }
}
