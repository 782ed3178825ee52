import type { ThirdPartyData, UserDocument } from '@/api/userRecords';
import { filesUnderReview } from '@/store/userKYC/completeness';
import { MISSING } from '@/utils/figures';

export interface SummaryRow {
  label: string;
  value: string;
}

export const row = (label: string, value: string | undefined): SummaryRow => ({
  label,
  value: value || MISSING,
});

/** Sorts the uploaded documents into the sections that list them. */
export function groupDocuments(tpdData: ThirdPartyData, userDocs: readonly UserDocument[]) {
  const ofType = (...types: string[]) => userDocs.filter(({ type }) => types.includes(type));
  return {
    address: ofType('address', 'address_1', 'aadhar', 'aadhaar', 'poi', 'pan'),
    bank: ofType('bank'),
    demat: filesUnderReview('cml', tpdData, userDocs),
  };
}
