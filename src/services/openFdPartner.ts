import { platformName } from '@/platform/platformName';
import { upswingSdk } from '@/platform/sdk/upswingSdk';
import { UPSWING } from '@/settings/vendors';

/** The form that the partner's app takes on this platform. Its home has no address. */
function addressOf(target: string): string {
  if (target === '') return '';
  return platformName === 'android'
    ? `${UPSWING.web}/PRVL?action=webview&redirect=${target}`
    : `${UPSWING.scheme}://?route=${target}`;
}

/** Opens the fixed-deposit partner's app at a page of its own, which is handed on as it is. */
export const openFdPartner = (target: string): Promise<void> => upswingSdk.open(addressOf(target));
