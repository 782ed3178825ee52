import { platformName } from '@/platform/platformName';
import { upswingSdk } from '@/platform/upswingSdk';
import { UPSWING } from '@/settings/vendors';

/** Opens the fixed-deposit partner's app at a page of its own, which is handed on as it is. */
export function openFdPartner(target: string): Promise<void> {
  return upswingSdk.open(
    platformName === 'android'
      ? `${UPSWING.web}/PRVL?action=webview&redirect=${target}`
      : `${UPSWING.scheme}://?route=${target}`,
  );
}
