import type { KYCDocument } from '@/store/userKYC/kycState';

type Documents = readonly KYCDocument[];

const bankProofIn = (documents: Documents) => documents.find(({ type }) => type === 'bank');

/** The upload of a user who had no documents at all is not a change. */
export function hasBankProofChanged(atOpening: Documents, documents: Documents): boolean {
  const before = bankProofIn(atOpening);
  const now = bankProofIn(documents);
  if (atOpening.length === 0 || !now) return false;
  return !before || before.data !== now.data || before.status !== now.status;
}
