import type { UserDocument } from '@/api/userRecords';
import type { DocumentSlot } from './slots';

export type DocumentKind = 'pdf' | 'image';

export const ACCEPTED_TYPES = 'Accepted file types: JPEG or PDF up to 10 MB';

const BASE_NAMES = new Map([
  ['address', 'Address-Front'],
  ['aadhaar', 'Address-Front'],
  ['aadhar', 'Address-Front'],
  ['pan', 'PAN-Card'],
  ['poi', 'PAN-Card'],
  ['address_1', 'Address-Back'],
  ['bank', 'Bank-Proof'],
  ['cml', 'CML-Copy'],
]);

function baseName(type: string, pan: string | undefined): string {
  if (!pan || !type) return 'Document';
  return BASE_NAMES.get(type.toLowerCase()) ?? type.charAt(0).toUpperCase() + type.slice(1);
}

/** In lower case, and only if it is one that can be uploaded. */
const extensionOf = (fileName = '') => /\.(pdf|jpe?g|png)$/.exec(fileName.toLowerCase())?.[1];

/** The name's extension decides; without a known one, the content does. */
export function kindOf(fileName: string | undefined, dataUri = ''): DocumentKind {
  const extension = extensionOf(fileName);
  if (extension) return extension === 'pdf' ? 'pdf' : 'image';
  return /^data:[^,]*pdf/i.test(dataUri) ? 'pdf' : 'image';
}

/** The name in an upload slot. `kind` is a `DocumentKind`, or the type of the downloaded file. */
export function slotName({ type, fileName }: DocumentSlot, pan?: string, kind?: string): string {
  if (!fileName) return 'Document';
  const fallback = kind === 'image' ? 'jpeg' : 'pdf';
  return `${baseName(type, pan)}.${kind === 'pdf' ? 'pdf' : (extensionOf(fileName) ?? fallback)}`;
}

/** The name in a read-only row. */
export function rowName({ type, data, pan }: UserDocument): string {
  if (!data) return 'Document';
  return `${baseName(type, pan)}.${extensionOf(data)?.replace('jpg', 'jpeg') ?? 'pdf'}`;
}

export function uploadLabel(type: string): string {
  if (type === 'pan' || type === 'poi') return 'PAN';
  if (type === 'bank') return 'Bank proof';
  return type === 'cml' ? 'CML copy' : 'Address proof';
}

export function formatFileSize(bytes = 0): string {
  const kilobytes = bytes / 1024;
  return kilobytes < 1024 ? `${Math.round(kilobytes)} KB` : `${(kilobytes / 1024).toFixed(1)} MB`;
}

/** The bytes in a Base64 data URI. */
export const estimateSize = (dataUri = ''): number =>
  Math.ceil((dataUri.length - dataUri.indexOf(',') - 1) * 0.75);

/** The size of an uploaded document, or a stand-in if it couldn't be downloaded. */
export function sizeText({ size, fileName }: DocumentSlot, dataUri?: string): string {
  const bytes = estimateSize(dataUri) || size;
  if (bytes) return formatFileSize(bytes);
  if (!fileName) return ACCEPTED_TYPES;
  const megabytes = /\((\d+(?:\.\d+)?)\s*MB\)/.exec(fileName)?.[1];
  return megabytes ? `${megabytes} MB` : 'Document uploaded';
}
