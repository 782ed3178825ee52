import { useSyncExternalStore } from 'react';
import { oneAtATime } from '@/http/oneAtATime';
import { onSignOut, watchSignOut } from '@/http/signOutWatch';
import { trackSave } from '@/store/userKYC/runningSaves';
import { createEmitter } from '@/utils/createEmitter';

const uploads = oneAtATime<unknown>();
const changes = createEmitter<void>();

/** By type, the names of the documents whose last upload has failed. */
const failed = new Map<string, string>();
onSignOut(() => failed.clear());

export const failedUploads = {
  has: (type: string) => failed.has(type),
  names: () => [...failed.values()],
  /** For a user who goes on without them. */
  forget: () => failed.clear(),
};

/**
 * Wrap an upload in it, which resolves with whether it worked. It goes on when its screen is left, and
 * another file for the same document might be overwritten by it.
 */
export async function trackUpload(
  { type, name }: { type: string; name: string },
  upload: Promise<boolean>,
): Promise<boolean> {
  const hasSignedOut = watchSignOut();
  async function finish(): Promise<void> {
    const isUploaded = await upload.catch(() => false);
    if (isUploaded) failed.delete(type);
    else if (!hasSignedOut()) failed.set(type, name);
  }
  const end = uploads.run(type, () => trackSave(finish(), () => true));
  changes.emit();
  await end.finally(() => changes.emit());
  return upload;
}

/** Whether any of these documents is being uploaded, from whatever screen. */
export const useIsUploading = (...types: string[]): boolean =>
  useSyncExternalStore(changes.subscribe, () => types.some(uploads.isRunning));
