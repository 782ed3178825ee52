import type { PickedFile } from '@/platform/fileTransfer';
import { pickImageOrPdf, pickPhoto } from '@/platform/pickFile';
import { showToast } from '@/platform/toast';
import { logError } from '@/utils/logError';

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

/** Opens a picker. There is no file if the user cancels, or if it fails, which shows a toast. */
export async function pickFrom(source: FileSource): Promise<SelectedFile | undefined> {
  try {
    return await (source === 'files' ? pickFile() : pickFromGallery());
  } catch (error) {
    logError('Pick document (Error):', error);
    showToast('error', 'Unable to pick the document');
  }
}
