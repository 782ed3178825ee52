import type { RejectRemark } from '@/api/userRecords';
import type { DocStatus } from '@/constants/kyc';
import type { KYCDocument } from '@/store/userKYC/kycState';

/** A place for one document: a step defines it, and `fillSlot` adds what the user has uploaded. */
export interface DocumentSlot {
  id: number;
  /** The document type that is sent with the upload, such as "pan" or "bank". */
  type: string;
  title?: string;
  name?: string;
  isMandatory?: boolean;
  isHyperLink?: boolean;
  hyperLink?: string;
  hyperLinkText?: string;
  /** Absent means not uploaded. */
  status?: DocStatus;
  rejectionDetails?: RejectRemark[];
  /** The stored file's name. */
  fileName?: string;
  /** In bytes. */
  size?: number;
}

export function fillSlot(slot: DocumentSlot, userDocs: readonly KYCDocument[]): DocumentSlot {
  const document = userDocs.find(({ type }) => type === slot.type);
  return document ? { ...slot, ...document, fileName: document.data } : slot;
}

export const isStored = ({ status }: DocumentSlot): boolean =>
  status === 'UPLOADED' || status === 'REJECTED';
