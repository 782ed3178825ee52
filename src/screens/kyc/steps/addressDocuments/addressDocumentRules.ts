import type { KYCDocument } from '@/store/userKYC/kycState';

type Documents = readonly KYCDocument[];

const REQUIRED_TYPES = ['pan', 'address'];
const BACK_TYPE = 'address_1';

export const hasRequiredDocuments = (documents: Documents): boolean =>
  REQUIRED_TYPES.every((required) =>
    documents.some(({ type, status }) => type === required && status !== 'REJECTED'),
  );

/** The back is optional, so its rejection counts only while it has a file. */
export const hasRejectedDocument = (documents: Documents): boolean =>
  documents.some(
    ({ type, status, data }) =>
      status === 'REJECTED' && (REQUIRED_TYPES.includes(type) || (type === BACK_TYPE && !!data)),
  );

/** Uploads of a user who had no documents at all are not changes. */
export const hasDocumentsChanged = (atOpening: Documents, documents: Documents): boolean =>
  atOpening.length > 0 &&
  documents
    .filter(({ type }) => type === BACK_TYPE || REQUIRED_TYPES.includes(type))
    .some(({ type, data, status }) => {
      const before = atOpening.find((document) => document.type === type);
      return !before || before.data !== data || before.status !== status;
    });
