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

/** Opens a page of the fixed deposit partner's app. `target` is passed on without encoding. */
export const openFdPartner = (target: string): Promise<void> =>
  upswingSdk.open(partnerUrlFor(target));
