import { failedUploads, listFiles } from '@/components/kyc/failedUploads';
import { trackUpload, useIsUploading } from '@/components/kyc/runningUploads';
import { uploadDocument } from '@/components/kyc/uploadDocument';
import { useAction } from '@/hooks/useAction';
import { useIsMounted } from '@/hooks/useIsMounted';
import { waitSignedIn, watchSignOut } from '@/http/signOutWatch';
import type { PickedFile } from '@/platform/fileTransfer';
import { copyToCache, releaseFile } from '@/platform/localFile';
import { chooseFile, type FileSource } from '@/platform/pickFile';
import { showToast } from '@/platform/toast';
import { reloadAfterKycChange } from '@/services/reloadKycState';
import { store } from '@/store/store';
import { hasDocument } from '@/store/userKYC/completeness';
import { updateUserDocument } from '@/store/userKYC/refresh';
import { checkFile, DocumentErrors, MAX_FILE_SIZE } from './fileRules';
import { uploadLabel } from './labels';
import type { DocumentSlot } from './slots';

const LISTING_INTERVAL_MS = 2000;
const MAX_LISTING_MS = 10_000;

/** Refetches the documents until there is one of this type: the server may list it some seconds late. */
async function loadUploaded(type: string): Promise<void> {
  const isMissing = () => !hasDocument(store.getState().userKYC.userDocs, type);
  const deadline = Date.now() + MAX_LISTING_MS;
  do await store.dispatch(updateUserDocument());
  while (isMissing() && Date.now() < deadline && (await waitSignedIn(LISTING_INTERVAL_MS)));
}

/**
 * Resolves when the file is on the phone: a cloud may have to send it first. Its user may have gone on
 * to the submission meanwhile, which has to know if it never comes.
 */
async function receiveFile(
  { type, name = uploadLabel(type) }: DocumentSlot,
  chosen: Promise<PickedFile | undefined>,
  hasSignedOut: () => boolean,
) {
  try {
    const file = await chosen;
    return file && (await copyToCache(file));
  } catch (error) {
    // A sign-out deletes all copies, also one that has just begun.
    if (hasSignedOut()) return undefined;
    failedUploads.add(type, { name, earlier: listFiles(type) });
    throw error;
  }
}

/** Checks and uploads a file, refreshes the documents, and shows the result as a toast. */
async function submitFile(
  { type, name = uploadLabel(type) }: DocumentSlot,
  file: PickedFile,
  hasSignedOut: () => boolean,
) {
  const refusal = await checkFile(file);
  if (hasSignedOut()) return false;
  const owner = store.getState().userKYC.tpdData;
  const failure = refusal
    ? DocumentErrors[refusal]
    : await uploadDocument({ type, name, file, owner, fallback: DocumentErrors.UPLOAD_FAILED });
  if (!failure && !hasSignedOut()) await loadUploaded(type);
  if (hasSignedOut()) return false;
  if (failure) showToast('error', failure);
  else showToast('success', `${uploadLabel(type)} uploaded successfully!`);
  return !failure;
}

/** Picks a file for a slot and uploads it. `isUploading` is false while the picker is open. */
export function useUpload(
  document: DocumentSlot,
  onUploaded?: (document: DocumentSlot) => unknown,
) {
  const isUploading = useIsUploading(document.type);
  const isMounted = useIsMounted();
  const [pickDocument] = useAction(
    async (source: FileSource) => {
      const hasSignedOut = watchSignOut();
      const chosen = chooseFile(source);
      // A photo counts as uploading from the start: it may come from iCloud long after the picker.
      if (source === 'files') {
        const picked = await chosen;
        if (!picked) return;
        // Not yet a copy: a cloud would first have to send all of it.
        if (picked.uri.startsWith('content:') && (picked.size ?? 0) > MAX_FILE_SIZE) {
          return showToast('error', DocumentErrors.FILE_SIZE_EXCEEDED);
        }
      }
      const upload = receiveFile(document, chosen, hasSignedOut).then(async (file) => {
        if (!file) return false;
        const isUploaded = await submitFile(document, file, hasSignedOut).finally(() =>
          releaseFile(file),
        );
        if (isUploaded) await onUploaded?.({ ...document, size: file.size ?? document.size });
        return isUploaded;
      });
      if ((await trackUpload(document.type, upload)) && !isMounted.current) reloadAfterKycChange();
    },
    { onError: () => showToast('error', DocumentErrors.UPLOAD_FAILED) },
  );
  return { pickDocument, isUploading };
}
