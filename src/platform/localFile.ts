import { Directory, File, Paths } from 'expo-file-system';
import { logError } from '@/utils/logError';
import type { PickedFile } from './fileTransfer';

export const readFile = async ({ uri }: PickedFile): Promise<Uint8Array> => new File(uri).bytes();

/**
 * Copies a document that Android only lets the app read, for as long as the app stays open. Its
 * provider may have to download it first. Other files are returned as they are.
 */
export async function copyToCache(file: PickedFile): Promise<PickedFile> {
  if (!file.uri.startsWith('content:')) return file;
  const folder = new Directory(Paths.cache, 'DocumentPicker'); // `deleteLeftovers` clears it
  folder.create({ intermediates: true, idempotent: true });
  const copy = new File(folder, String(Date.now()));
  try {
    const document = new File(file.uri);
    await document.copy(copy);
    // Of a provider that streams its files, `copy` gets nothing, and doesn't fail. Reading works, but
    // holds up other native calls.
    if (!copy.size) copy.write(await document.bytes());
    return { ...file, uri: copy.uri, size: copy.size };
  } catch (error) {
    releaseFile(copy);
    throw error;
  }
}

/** Deletes the app's copy of a file, so that personal documents don't stay on the phone. */
export function releaseFile({ uri }: PickedFile): void {
  try {
    const copy = new File(uri);
    if (copy.exists) copy.delete();
  } catch (error) {
    logError('Delete file (Error):', error);
  }
}
