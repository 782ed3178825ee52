/*
 * Works out the state of a document card from the stored details, the reject remarks and the
 * user's approval. Approval decides first, then whether the details are present, and only then the
 * remarks. The status and the remark text use the same filter, so they agree on which remarks
 * concern a card.
 */
import type { RejectRemark, ThirdPartyData } from '@/api/userRecords';
import { ADDRESS_DOC_TYPES, type KycDoc } from '@/constants/kycOptions';

export type DocType = KycDoc['type'];

const VERIFIED_OR_IN_REVIEW = ['verified', 'verification under process'];

export function isDocPresent(type: DocType, details: ThirdPartyData): boolean {
  const { pan, dob, income, gender, demat, addressDocType, addressDetails, bankVerified } = details;
  switch (type) {
    case 'pan':
      return Boolean(pan && dob && income && gender);
    case 'demat':
      return Boolean(demat);
    case 'address':
      return Boolean(addressDocType && addressDetails);
    case 'bank':
      // A missing status becomes an empty string, which isn't in the list, so the bank counts as
      // absent.
      return VERIFIED_OR_IN_REVIEW.includes(bankVerified?.status ?? '');
  }
}

/** Remarks of type "pan" are about the uploaded PAN card, which belongs to the proofs of the KYC. */
function remarksOn(type: DocType, remarks: readonly RejectRemark[]): readonly RejectRemark[] {
  if (type === 'pan') return [];
  const types = type === 'address' ? ADDRESS_DOC_TYPES : [type];
  return remarks.filter((remark) => types.includes(remark.type));
}

export function getDocumentStatus(
  type: DocType,
  details: ThirdPartyData,
  remarks: readonly RejectRemark[],
  isApproved: boolean,
): 'success' | 'pending' | 'fail' | 'empty' {
  if (isApproved) return 'success';
  // Comes before the remarks: a rejected document whose details are incomplete is "empty", not
  // "fail".
  if (!isDocPresent(type, details)) return 'empty';
  return remarksOn(type, remarks).length > 0 ? 'fail' : 'pending';
}

/**
 * Remarks without a text are dropped, so a card can be "fail" and still get an empty string here.
 */
export const getRejectRemarks = (type: DocType, remarks: readonly RejectRemark[]): string =>
  remarksOn(type, remarks)
    .flatMap((remark) => remark.remarks ?? [])
    .join(', ');
