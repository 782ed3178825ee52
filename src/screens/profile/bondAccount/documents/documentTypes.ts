import type { UserDocument } from '@/api/userRecords';

export const DOCUMENT_TITLES = {
  pan: 'PAN',
  address: 'Address Front',
  address_1: 'Address Back',
  bank: 'Bank Proof',
} as const;

export type DocumentType = keyof typeof DOCUMENT_TITLES;

/** The name under which the server stores a document; nothing if there is none. */
export const storedFileName = (
  documents: readonly UserDocument[],
  type: DocumentType,
): string | undefined => documents.find((document) => document.type === type)?.data;

export const uploadVerb = (documents: readonly UserDocument[], type: DocumentType) =>
  storedFileName(documents, type) ? 'Reupload' : 'Upload';
