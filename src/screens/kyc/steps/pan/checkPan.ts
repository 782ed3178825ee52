import { UserService } from '@/api/UserService';
import { failureText } from '@/http/HttpError';
import { watchSignOut } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import { logError } from '@/utils/logError';
import { PAN_FAILURE, type PanForm, toPanHolder } from './panForm';

/** Has the details compared with the PAN records. A failed request shows a toast and gives nothing. */
export async function checkPan(form: PanForm) {
  const hasSignedOut = watchSignOut();
  try {
    const holder = toPanHolder(form);
    return (await UserService.getUserNameFromPan({ ...holder, product: 'zefBonds' })).data;
  } catch (error) {
    if (hasSignedOut()) return;
    logError('PAN check (Error):', error);
    showToast('error', failureText(error, PAN_FAILURE));
  }
}
