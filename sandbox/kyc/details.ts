import type { ThirdPartyData } from '@/api/userRecords';
import type { Person } from '../people';
import type { Sandbox } from '../state';
import { isLinkedToOther, PAN_ALREADY_LINKED } from './pan';
import { kycOf } from './record';

/** A user's KYC details as the API returns them. */
export const detailsOf = (person: Person): ThirdPartyData => ({
  ...kycOf(person).details,
  email: person.email,
  phone: person.phone,
});

/** Fields that the app may write, with label and format. All others are set by the server. */
const FIELDS: Record<string, [string, RegExp]> = {
  pan: ['PAN', /^[A-Z]{5}\d{4}[A-Z]$/],
  name: ['name', /\S/],
  dob: ['date of birth', /^(\d\d-\d\d-\d{4}|\d{4}-\d\d-\d\d)$/],
  gender: ['gender', /^[FMO]$/],
  income: ['income', /^[1-5]$/],
  residentialStatus: ['residential status', /^(non_)?resident_individual$/],
  addressDocType: ['proof of address', /^\w+$/],
  address: ['proof of address', /^XXXX$/],
  address_1: ['proof of address', /^XXXX$/],
  nameInBank: ['name of the account holder', /\S/],
  accountNumber: ['account number', /^\d{9,18}$/],
  ifscCode: ['IFSC code', /^[A-Z]{4}0[A-Z0-9]{6}$/],
  accountType: ['account type', /\S/],
  bankName: ['bank', /^/],
  branchName: ['branch', /^/],
  demat: ['demat number', /^([A-Z]{2}|\d\d)\d{14}$/],
  dpName: ['depository participant', /^/],
};

/** Applies a partial update, or returns the refusal message. */
export function saveDetails(
  sandbox: Sandbox,
  person: Person,
  update: ThirdPartyData,
): string | undefined {
  const fields = Object.keys(FIELDS).filter((field) => update[field] !== undefined);
  for (const field of fields) {
    const [label, pattern] = FIELDS[field] ?? [];
    if (!pattern?.test(String(update[field]))) return `Please enter a valid ${label}.`;
  }
  const { addressDetails, pan } = update;
  if (addressDetails && !/^\d{6}$/.test(addressDetails.pincode ?? '')) {
    return 'Please enter a valid pin code.';
  }
  if (pan && isLinkedToOther(sandbox, person, pan)) return PAN_ALREADY_LINKED;

  const record = kycOf(person);
  const { details } = record;
  const { accountNumber, ifscCode, demat } = details;
  for (const field of fields) details[field] = update[field];
  if (addressDetails) details.addressDetails = addressDetails;
  // The app may ask for a review of an account, but not say that it is verified.
  const isChanged = details.accountNumber !== accountNumber || details.ifscCode !== ifscCode;
  if (isChanged || update.bankVerified?.status === 'verification under process') {
    details.bankVerified = { status: 'verification under process' };
  }
  if (details.demat !== demat) {
    record.rejectRemarks = record.rejectRemarks.filter(({ type }) => type !== 'demat');
  }
  return undefined;
}
