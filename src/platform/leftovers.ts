import { Directory, Paths } from 'expo-file-system';
import { Platform } from 'react-native';
import { logError } from '@/utils/logError';

/**
 * What the pickers have copied, the documents of `PdfView`, and on iOS the photos and videos that
 * users took for a web page, or downloaded from one.
 */
const LEFTOVER = /^(DocumentPicker|ImagePicker|Downloads|preview-.*\.pdf|.*-Inbox|WK\w*Upload-.*)$/;

function attempt(work: () => void): void {
  try {
    work();
  } catch (error) {
    logError('Delete leftovers (Error):', error);
  }
}

function clear(folder: Directory): void {
  if (!folder.exists) return;
  for (const entry of folder.list()) {
    if (LEFTOVER.test(entry.name)) attempt(() => entry.delete());
  }
}

/**
 * Deletes the copies of personal documents that an earlier run couldn't release, because the phone
 * ended it. It is synchronous, so that nothing can pick or open a document meanwhile.
 */
export function deleteLeftovers(): void {
  attempt(() => clear(Paths.cache));
  // The document picker of iOS copies to its "Inbox" in there, and web views to folders of their own.
  if (Platform.OS === 'ios') attempt(() => clear(new Directory(Paths.cache, '../../tmp')));
}
