import type { ThirdPartyData, UserDocument } from '@/api/userRecords';
import { DigioKycStatus, ResidentStatus, StepStatus } from '@/constants/kyc';
import type { KYCStepEntry } from './kycState';

type Documents = readonly Pick<UserDocument, 'type'>[];

export const hasDocument = (documents: Documents, ...types: string[]): boolean =>
  documents.some(({ type }) => types.includes(type));

export const areAllSet = (...fields: unknown[]): boolean => fields.every(Boolean);

export const isNonResident = (tpdData: ThirdPartyData | null): boolean =>
  tpdData?.residentialStatus === ResidentStatus.NON_RESIDENT_INDIAN;

/** DigiLocker has verified the user's identity, so the address pages are skipped. */
export function isDigioComplete(tpdData: ThirdPartyData | null): boolean {
  const { status, aadhar } = tpdData?.digioKyc ?? {};
  return status === DigioKycStatus.COMPLETED && areAllSet(aadhar?.id_number);
}

/** DigiLocker's documents arrive shortly after its confirmation. */
export const areDigioDocumentsPresent = (documents: Documents): boolean =>
  hasDocument(documents, 'pan') &&
  hasDocument(documents, 'address', 'address_1', 'aadhar', 'aadhaar');

export function isAddressDetailsComplete({ addressDetails }: ThirdPartyData): boolean {
  const { address, districtOrCity, state, pincode, country } = addressDetails ?? {};
  return areAllSet(address, districtOrCity, state, pincode, country);
}

export const isAddressDocumentsComplete = (documents: Documents): boolean =>
  hasDocument(documents, 'pan') && hasDocument(documents, 'address', 'aadhar', 'aadhaar', 'poi');

export const isBankRefused = (tpdData: ThirdPartyData | null): boolean =>
  tpdData?.bankVerified?.status === 'verification failed';

/** Tells a file from the one that it replaces, whose name the server may keep. */
export const fileKey = ({ data, timestamp }: UserDocument): string => `${data} ${timestamp}`;

/** Different types for the same document. */
const SYNONYMS = [
  ['pan', 'poi'],
  ['address', 'aadhar', 'aadhaar'],
];

/**
 * The listed files with which a document of this type will be reviewed. A bank proof belongs to one
 * account: the upload puts that under review, and every other account begins as verified or refused.
 */
export function filesUnderReview<File extends Pick<UserDocument, 'type'>>(
  type: string,
  tpdData: ThirdPartyData | null,
  documents: readonly File[],
): File[] {
  if (type === 'bank' && tpdData?.bankVerified?.status !== 'verification under process') return [];
  // A resident may still have one from an earlier status as an NRI.
  if (type === 'cml' && !isNonResident(tpdData)) return [];
  const types = SYNONYMS.find((names) => names.includes(type)) ?? [type];
  return documents.filter((document) => types.includes(document.type));
}

export const isBankVerificationComplete = (
  tpdData: ThirdPartyData,
  documents: Documents,
): boolean =>
  tpdData.bankVerified?.status === 'verified' ||
  filesUnderReview('bank', tpdData, documents).length > 0;

export function isDematVerificationComplete(
  { demat, dpName }: ThirdPartyData,
  documents: Documents,
  residentialStatus: ThirdPartyData['residentialStatus'],
): boolean {
  if (!areAllSet(demat, dpName)) return false;
  if (residentialStatus === ResidentStatus.RESIDENT_INDIAN) return true;
  return residentialStatus === ResidentStatus.NON_RESIDENT_INDIAN && hasDocument(documents, 'cml');
}

/** Whether only the submission remains. */
export function areAllStepsCompleted(
  steps: readonly KYCStepEntry[],
  tpdData: ThirdPartyData | null,
): boolean {
  const excluded = ['SUBMIT_KYC'];
  if (isDigioComplete(tpdData)) excluded.push('ADDRESS_DETAILS', 'ADDRESS_DOCUMENTS');
  const needed = steps.filter(({ step }) => !excluded.includes(step));
  return needed.length > 0 && needed.every(({ status }) => status === StepStatus.COMPLETED);
}
