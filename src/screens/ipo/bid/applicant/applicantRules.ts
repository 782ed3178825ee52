import type { ThirdPartyData } from '@/api/userRecords';
import { PAN_REGEX } from '@/constants/patterns';

export const PAN_LENGTH = 10;
export const DEMAT_LENGTH = 16;

export const INVALID_PAN = 'Invalid PAN';
export const DEMAT_MISMATCH = 'Demat Number does not match.';

const UPI_LOCAL_PART = /^[a-zA-Z0-9.-]{2,256}$/;

export interface Applicant {
  pan: string;
  name: string;
  demat: string;
  /** The demat number, typed again. */
  demat1: string;
  /** The UPI id before its "@". */
  upiLocalPart: string;
}

/** What the user has typed or chosen. It outlasts the form while the page is open. */
export type TypedDetails = Partial<Applicant> & { upiHandle?: string };

export interface FormContext {
  userDetails?: ThirdPartyData;
  userApproved: boolean;
  isOnlineMode: boolean;
}

/** Stored details fill the fields that have not been edited. */
export function fieldValues(edits: Partial<Applicant>, { userDetails, userApproved }: FormContext) {
  const { pan = '', name = '', demat = '' } = userDetails ?? {};
  const stored = { pan: pan.toUpperCase(), name, demat, demat1: demat };
  // Nothing is saved for an approved user, so the bid is placed with the stored details.
  return { ...stored, upiLocalPart: '', ...edits, ...(userApproved && stored) };
}

function dematError({ demat, demat1 }: Applicant, { userDetails, userApproved }: FormContext) {
  // An approved user's fields are locked, so asking for a number would not help.
  if (userApproved && !userDetails) {
    return 'Your saved details have not loaded. Please try again, or reopen this page.';
  }
  if (userApproved && demat.length < DEMAT_LENGTH) {
    return 'Your account has no valid Demat number. Please contact support to add one.';
  }
  if (demat.length !== DEMAT_LENGTH) return 'Please enter a valid Demat number';
  if (demat !== demat1) return DEMAT_MISMATCH;
  return demat.trim() === '' ? 'Please enter and verify a valid Demat number' : '';
}

/** What can be checked without the server. A valid field has an empty message. */
export function validateApplicant(values: Applicant, context: FormContext) {
  const { userApproved, isOnlineMode } = context;
  const isUpiValid = !isOnlineMode || UPI_LOCAL_PART.test(values.upiLocalPart);
  return {
    pan: userApproved || PAN_REGEX.test(values.pan) ? '' : INVALID_PAN,
    name: values.name.trim() === '' ? 'Name is required' : '',
    demat: dematError(values, context),
    upiId: isUpiValid ? '' : 'Please enter a valid UPI Id',
  };
}

export type ApplicantErrors = ReturnType<typeof validateApplicant>;

export const isSameName = (a: string, b: string) =>
  a.trim().toLowerCase() === b.trim().toLowerCase();
