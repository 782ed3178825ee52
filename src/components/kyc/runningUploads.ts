import { useSyncExternalStore } from 'react';
import { oneAtATime } from '@/http/oneAtATime';
import { trackSave } from '@/store/userKYC/runningSaves';
import { createEmitter } from '@/utils/createEmitter';

const uploads = oneAtATime<unknown>();
const changes = createEmitter<void>();

/**
 * Wrap an upload in it, which resolves with whether it worked. It goes on when its screen is left, and
 * another file for the same document might be overwritten by it.
 */
export async function trackUpload(
  { type, name }: { type: string; name: string },
  upload: Promise<boolean>,
): Promise<boolean> {
  const end = uploads.run(type, () => trackSave(upload, Boolean, name));
  changes.emit();
  await end.finally(() => changes.emit());
  return upload;
}

/** Whether any of these documents is being uploaded, from whatever screen. */
export const useIsUploading = (...types: string[]): boolean =>
  useSyncExternalStore(changes.subscribe, () => types.some(uploads.isRunning));
