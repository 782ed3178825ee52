import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { logError } from '@/utils/logError';

export interface TextFile {
  /** With its ending. */
  name: string;
  text: string;
  mimeType: string;
  /** Heads the sheet in which Android asks where to put it. */
  title?: string;
}

/** Writes the file and offers it to the user, whose choice nobody waits for. Tells where it lies. */
export async function offerTextFile({ name, text, mimeType, title }: TextFile): Promise<string> {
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
