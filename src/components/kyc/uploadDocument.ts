import { UserService } from '@/api/UserService';
import type { ThirdPartyData } from '@/api/userRecords';
import { failureText, isCancelled } from '@/http/HttpError';
import type { PickedFile } from '@/platform/fileTransfer';
import { store } from '@/store/store';
import { noteChange } from '@/store/userKYC/changes';
import { markChanged } from '@/store/userKYC/userKYC';
import { failedUploads, listFiles } from './failedUploads';

interface Upload {
  /** The document type, such as "pan" or "bank". */
  type: string;
  /** What the user calls it. */
  name: string;
  file: PickedFile;
  owner: ThirdPartyData | null | undefined;
  /** The message for a failure without one. */
  fallback: string;
}

/** Returns the message to show if the upload failed. Rejects as cancelled after a sign-out. */
export async function uploadDocument({ type, name, file, owner, fallback }: Upload) {
  const { pan = '', email = '' } = owner ?? {};
  const earlier = listFiles(type);
  try {
    const { success, error } = await noteChange(
      UserService.uploadUserDoc({ docType: type, docFile: file, params: { type, pan, email } }),
    );
    if (success) {
      failedUploads.remove(type);
      store.dispatch(markChanged());
      return undefined;
    }
    failedUploads.add(type, { name, earlier });
    return error || fallback;
  } catch (error) {
    if (isCancelled(error)) throw error;
    failedUploads.add(type, { name, earlier });
    return failureText(error, fallback);
  }
}
