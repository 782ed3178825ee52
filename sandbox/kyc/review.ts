import type { KycRecord } from './types';

/** Days in production. */
const REVIEW_MS = 30_000;

const has = ({ documents }: KycRecord, ...types: string[]) =>
  documents.some(({ type }) => types.includes(type));

function hasBankAccount(record: KycRecord): boolean {
  const { accountNumber, bankVerified } = record.details;
  if (!accountNumber || bankVerified?.status === 'verification failed') return false;
  return bankVerified?.status === 'verified' || has(record, 'bank');
}

/** What a complete KYC needs, with the label used in the error message. */
const REQUIREMENTS: [string, (record: KycRecord) => unknown][] = [
  ['PAN details', ({ details: { pan, name, dob } }) => pan && name && dob],
  [
    'personal details',
    ({ details }) => details.gender && details.income && details.residentialStatus,
  ],
  ['address', ({ details }) => details.addressDetails?.address],
  ['PAN card copy', (record) => has(record, 'pan', 'poi')],
  ['proof of address', (record) => has(record, 'address', 'aadhar', 'aadhaar')],
  ['bank account', hasBankAccount],
  ['demat account', ({ details }) => details.demat],
  [
    'client master list',
    (record) =>
      record.details.residentialStatus !== 'non_resident_individual' || has(record, 'cml'),
  ],
];

/** The label of the first requirement that isn't met. */
export const firstMissing = (record: KycRecord): string | undefined =>
  REQUIREMENTS.find(([, isMet]) => !isMet(record))?.[0];

/** Submits a KYC for review, or returns the refusal message. */
export function submitForReview(record: KycRecord, now = Date.now()): string | undefined {
  if (record.rejectRemarks.some(({ type }) => type === 'demat')) {
    return 'Please enter another demat number before you submit your KYC.';
  }
  if (record.rejectRemarks.some(({ type }) => type !== 'signature')) {
    return 'Please upload the rejected documents again before you submit your KYC.';
  }
  const missing = firstMissing(record);
  if (missing) return `Please add your ${missing} before you submit your KYC.`;
  record.rejectRemarks = [];
  record.submittedAt ??= now;
  return undefined;
}

/**
 * A reviewer rejects files with "blurred" in their name, and a demat number that ends in 0404. Those with
 * "unsigned" in their name are reason for a remark about no document in particular.
 */
function findFaults({ details, documents }: KycRecord): KycRecord['rejectRemarks'] {
  const remarks = 'The document is blurred. Please upload a copy that can be read.';
  const faults = documents
    .filter(({ data = '' }) => /blurred/i.test(data))
    .map(({ type }) => ({ type, remarks }));
  if (documents.some(({ data = '' }) => /unsigned/i.test(data))) {
    faults.push({ type: 'signature', remarks: 'Your signature differs between your documents.' });
  }
  if (details.demat?.endsWith('0404')) {
    faults.push({ type: 'demat', remarks: 'This demat account is not in your name.' });
  }
  return faults;
}

/** Completes a review that is due, with a rejection or the approval. */
export function completeReviewIfDue(record: KycRecord, now = Date.now()): void {
  const { details, submittedAt, isApproved } = record;
  if (isApproved || submittedAt === undefined || now - submittedAt < REVIEW_MS) return;

  record.rejectRemarks = findFaults(record);
  if (record.rejectRemarks.length > 0) {
    record.submittedAt = undefined;
    return;
  }
  record.isApproved = true;
  details.bankVerified = { status: 'verified' };
  details.ucc = { bse: { uccCreated: true } };
}
