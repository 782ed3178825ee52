import { getDocumentAsync } from 'expo-document-picker';
import {
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import type { PickedFile } from './fileTransfer';
import { copyToCache } from './localFile';

/** Phones reject a second picker while one is open. */
const isAlreadyOpen = (error: unknown) =>
  error instanceof Error && 'code' in error && error.code === 'ERR_PICKING_IN_PROGRESS';

/** Lets the user choose an image or a PDF. */
async function pickImageOrPdf(): Promise<PickedFile | undefined> {
  try {
    const { assets } = await getDocumentAsync({
      type: ['image/*', 'application/pdf'],
      // On iOS the picker's result is already a copy, and a second one would leave that behind. Android
      // would freeze the app until a cloud has sent the file.
      copyToCacheDirectory: false,
      base64: false,
    });
    const asset = assets?.[0];
    if (!asset) return undefined;
    const { uri, name, mimeType, size, file } = asset;
    // Android sends null for what it doesn't know.
    return { uri, name, type: mimeType ?? undefined, size: size ?? undefined, file };
  } catch (error) {
    if (isAlreadyOpen(error)) return undefined;
    throw error;
  }
}

/**
 * Lets the user choose a picture from the photo library. One that the phone has to download first comes
 * long after the library has closed.
 */
export async function pickPhoto(): Promise<PickedFile | undefined> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: 'images',
    // As JPEG: iPhones store photos in a format that the server refuses.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    // At full quality, a JPEG of a newer phone's photo may exceed the upload limit, and Android
    // doesn't convert photos at all.
    quality: 0.7,
  });
  const asset = assets?.[0];
  if (!asset) return undefined;
  const { uri, fileName, mimeType, fileSize, file } = asset;
  return {
    uri,
    name: fileName?.replace(/\.hei[cf]$/i, '.jpeg'),
    // Android reports the type that the photo had before.
    type: uri.endsWith('.jpeg') ? 'image/jpeg' : (mimeType ?? undefined),
    size: fileSize ?? undefined,
    file,
  };
}

export type FileSource = 'files' | 'gallery';

/**
 * Lets the user choose a file. Resolves with nothing if they cancel. Pass the result to `copyToCache`
 * before anything else: on Android a document is still where the user keeps it.
 */
export const chooseFile = (source: FileSource): Promise<PickedFile | undefined> =>
  source === 'files' ? pickImageOrPdf() : pickPhoto();

/**
 * As `chooseFile`, but the file is on the phone when it resolves, which may be long after the picker has
 * closed. On phones it is a temporary copy: pass it to `releaseFile` when it is no longer needed.
 */
export async function pickFile(source: FileSource): Promise<PickedFile | undefined> {
  const file = await chooseFile(source);
  return file && copyToCache(file);
}
