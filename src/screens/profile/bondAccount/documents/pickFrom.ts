import type { PickedFile } from '@/platform/fileTransfer';
import { pickImageOrPdf, pickPhoto } from '@/platform/pickFile';

export type FileSource = 'files' | 'gallery';

/** Has each field under its older name too. */
export interface SelectedFile extends PickedFile {
  fileUri: string;
  fileType: string;
  /** Not set for photos. */
  fileName?: string;
  fileSize?: number | '';
}

async function pickFile(): Promise<SelectedFile | undefined> {
  const file = await pickImageOrPdf();
  if (!file) return undefined;
  const { uri, type = '', name = '', size = '' } = file;
  return { ...file, fileUri: uri, fileType: type, fileName: name, fileSize: size };
}

async function pickFromGallery(): Promise<SelectedFile | undefined> {
  const photo = await pickPhoto();
  return photo && { ...photo, fileUri: photo.uri, fileType: photo.type ?? '' };
}

/** Opens a picker. There is no file if the user cancels. */
export const pickFrom = (source: FileSource): Promise<SelectedFile | undefined> =>
  source === 'files' ? pickFile() : pickFromGallery();
