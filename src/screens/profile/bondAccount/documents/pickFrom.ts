import type { PickedFile } from '@/platform/fileTransfer';
import { type FileSource, pickFile } from '@/platform/pickFile';

/** Has each field under its older name too. */
export interface SelectedFile extends PickedFile {
  fileUri: string;
  fileType: string;
  /** Not set for photos. */
  fileName?: string;
  fileSize?: number | '';
}

/** Opens a picker. There is no file if the user cancels. */
export async function pickFrom(source: FileSource): Promise<SelectedFile | undefined> {
  const file = await pickFile(source);
  if (!file) return undefined;
  const { uri, type = '', name = '', size = '' } = file;
  const selected = { ...file, fileUri: uri, fileType: type };
  return source === 'files' ? { ...selected, fileName: name, fileSize: size } : selected;
}
