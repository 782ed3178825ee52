import { File } from 'expo-file-system';
import { logError } from '@/utils/logError';
import type { PickedFile } from './fileTransfer';

export const readFile = async ({ uri }: PickedFile): Promise<Uint8Array> => new File(uri).bytes();

/** Deletes the app's copy of a file, so that personal documents don't stay on the phone. */
export function releaseFile({ uri }: PickedFile): void {
  try {
    const copy = new File(uri);
    if (copy.exists) copy.delete();
  } catch (error) {
    logError('Delete file (Error):', error);
  }
}
