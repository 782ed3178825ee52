import type { PickedFile } from '@/platform/fileTransfer';
import { readFile } from '@/platform/localFile';

export const MAX_FILE_SIZE = 10 * 1024 * 1024;

export const ALLOWED_FILE_TYPES: Partial<Record<string, string>> = {
  'image/png': 'png',
  'image/jpeg': 'jpeg',
  'application/pdf': 'pdf',
};

export const DocumentErrors = {
  FILE_SIZE_EXCEEDED: 'File size exceeds 10 MB limit!',
  INVALID_FILE_TYPE: 'Please upload a PDF, PNG, JPG, or JPEG file.',
  HEIC_PHOTO: 'This photo is in HEIC format. Please upload a screenshot of it instead.',
  PASSWORD_PROTECTED_PDF: 'Password-protected PDF files are not allowed.',
  UPLOAD_FAILED: 'Something went wrong, unable to upload the document!',
  DOWNLOAD_FAILED: 'Failed to download the document',
  PDF_READ_ERROR: 'Unable to read the PDF file. It may be corrupted or inaccessible.',
} as const;
export type DocumentError = keyof typeof DocumentErrors;

const hasAt = (bytes: Uint8Array, text: string, start: number) =>
  [...text].every((character, index) => bytes[start + index] === character.charCodeAt(0));

/** Searches the bytes themselves: decoding 10 MB into a string would freeze a phone. */
function contains(bytes: Uint8Array, text: string): boolean {
  const [first, second] = [text.charCodeAt(0), text.charCodeAt(1)];
  for (let at = bytes.indexOf(first); at !== -1; at = bytes.indexOf(first, at + 1)) {
    if (bytes[at + 1] === second && hasAt(bytes, text, at)) return true;
  }
  return false;
}

/** Readers accept the header anywhere in the first kilobyte. */
const isPdf = (bytes: Uint8Array) => contains(bytes.subarray(0, 1024), '%PDF-');

const isPdfPasswordProtected = (bytes: Uint8Array) => contains(bytes, '/Encrypt');

/** Either will do under either name: renamed pictures are common, and display well. */
const isPngOrJpeg = (bytes: Uint8Array) =>
  hasAt(bytes, '\x89PNG', 0) || hasAt(bytes, '\xff\xd8\xff', 0);

/** Returns why a file can't be uploaded, if it can't. */
export async function checkFile(file: PickedFile): Promise<DocumentError | undefined> {
  if ((file.size ?? 0) > MAX_FILE_SIZE) return 'FILE_SIZE_EXCEEDED';
  // The camera's own format on many phones: few users know how to convert it.
  if (/^image\/hei[cf]$/.test(file.type ?? '')) return 'HEIC_PHOTO';
  const extension = ALLOWED_FILE_TYPES[file.type ?? ''];
  if (!extension) return 'INVALID_FILE_TYPE';

  // The reported type comes from the file's name alone, and the size may be missing.
  const bytes = await readFile(file).catch(() => undefined);
  if (!bytes) return extension === 'pdf' ? 'PDF_READ_ERROR' : 'UPLOAD_FAILED';
  if (bytes.length > MAX_FILE_SIZE) return 'FILE_SIZE_EXCEEDED';
  if (extension !== 'pdf') return isPngOrJpeg(bytes) ? undefined : 'INVALID_FILE_TYPE';
  if (isPdfPasswordProtected(bytes)) return 'PASSWORD_PROTECTED_PDF';
  return isPdf(bytes) ? undefined : 'PDF_READ_ERROR';
}
