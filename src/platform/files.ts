import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { logError } from '@/utils/logError';

export interface TextFile {
  /** Including the extension. */
  name: string;
  text: string;
  mimeType: string;
  /** The title of the Android share dialog. */
  title?: string;
}

/** Writes the file and opens the share sheet without waiting for it. Returns the file's URI. */
export async function exportTextFile({ name, text, mimeType, title }: TextFile): Promise<string> {
  const folder = new Directory(Paths.document, 'Parvel Money');
  folder.create({ intermediates: true, idempotent: true });
  const file = new File(folder, name);
  file.create({ overwrite: true });
  file.write(text);
  shareAsync(file.uri, { mimeType, dialogTitle: title }).catch((error) =>
    logError('Share file (Error):', error),
  );
  return file.uri;
}
