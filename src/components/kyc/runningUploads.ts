import { useSyncExternalStore } from 'react';
import { oneAtATime } from '@/http/oneAtATime';
import { trackSave } from '@/store/userKYC/runningSaves';
import { createEmitter } from '@/utils/createEmitter';

const uploads = oneAtATime<unknown>();
const changes = createEmitter<void>();

/**
 * Wrap an upload in it. It goes on when its screen is left, and another file for the same document
 * might be overwritten by it. A submission waits for it, and then looks at `failedUploads`.
 */
export async function trackUpload<Result>(type: string, upload: Promise<Result>): Promise<Result> {
  const end = uploads.run(type, () => trackSave(Promise.allSettled([upload]), () => true));
  changes.emit();
  await end.finally(() => changes.emit());
  return upload;
}

/** The running upload of such a document, if there is one. It resolves whatever becomes of that. */
export const findUpload = (type: string): Promise<unknown> | undefined =>
  uploads.isRunning(type) ? uploads.run(type, async () => {}) : undefined; // joins the running one

/** Whether any of these documents is being uploaded, from whatever screen. */
export const useIsUploading = (...types: string[]): boolean =>
  useSyncExternalStore(changes.subscribe, () => types.some(uploads.isRunning));
