/*
 * Works out what the demat step requires of the user and which messages its fields show. getRules
 * builds a DematRules from the step, the KYC state and the stored number; the other functions
 * combine it with the typed values and keep no state. While the user types, an empty string means
 * no error, and at submit validateForm returns the errors by field.
 */
import { StepStatus } from '@/constants/kyc';
import type { KYCSliceState } from '@/store/userKYC/kycState';
import type { StepProps } from '../step';
import { DEMAT_LENGTH, validateDematNumber } from './dematNumber';

export interface DematForm {
  demat: string;
  confirm: string;
  hasConsent: boolean;
}

/** What the step asks of this user. */
export interface DematRules {
  storedNumber: string;
  /**
   * 'cmlOnly' means that the number itself wasn't rejected.
   */
  rejected?: 'number' | 'cmlOnly';
  /**
   * When set, dematError refuses the stored number.
   */
  needsNewNumber: boolean;
  isEditing: boolean;
}

const NEW_NUMBER_REQUIRED = 'Please enter a new demat number to verify.';

function whatWasRejected({ status, remarks = [] }: StepProps): DematRules['rejected'] {
  // Remarks count only while the step is rejected.
  if (status !== StepStatus.REJECTED) return undefined;
  const types = remarks.map(({ type }) => type);
  // Checked first, so a rejection of both number and CML counts as 'number'.
  if (types.includes('demat')) return 'number';
  return types.includes('cml') ? 'cmlOnly' : undefined;
}

export function getRules(
  step: StepProps,
  { kycStatus, kycMode }: Pick<KYCSliceState, 'kycStatus' | 'kycMode'>,
  storedNumber: string,
): DematRules {
  const rejected = whatWasRejected(step);
  return {
    storedNumber,
    rejected,
    needsNewNumber: rejected === 'number' || kycStatus === 'COMPLETED',
    isEditing: kycMode === 'EDIT',
  };
}

/**
 * The stored number fills both fields and so counts as confirmed, unless it was rejected.
 */
export const getInitialState = ({ storedNumber, rejected }: DematRules): DematForm => ({
  demat: storedNumber,
  confirm: rejected === 'number' ? '' : storedNumber,
  hasConsent: true,
});

/** The message under a number that the user hasn't edited yet. */
export const initialError = ({ rejected }: DematRules): string =>
  rejected === 'number' ? NEW_NUMBER_REQUIRED : '';

export function dematError(demat: string, { storedNumber, needsNewNumber }: DematRules): string {
  if (demat === '') return 'Demat number is required';
  // Length comes before format, so 'in3' is reported as too short and not as invalid.
  if (demat.length < DEMAT_LENGTH) return 'Demat number should be 16 characters';
  if (!validateDematNumber(demat)) return 'Invalid Demat number format';
  return needsNewNumber && demat === storedNumber ? NEW_NUMBER_REQUIRED : '';
}

export function confirmError(confirm: string, demat: string): string {
  if (confirm === '') return 'Confirm Demat number is required';
  return confirm === demat ? '' : 'Demat numbers do not match';
}

/** Any acceptable number can be confirmed, whatever the KYC's status: it can't be saved otherwise. */
export function isConfirmEnabled(demat: string, isEdited: boolean, rules: DematRules): boolean {
  // An unedited number can be confirmed if there is one, except when only the CML has to be
  // replaced.
  if (!isEdited) return rules.storedNumber !== '' && rules.rejected !== 'cmlOnly';
  // After a rejection the format is enough: the rejected number typed again opens the
  // confirmation, while dematError still blocks Verify.
  return rules.rejected ? validateDematNumber(demat) : dematError(demat, rules) === '';
}

/**
 * With only the CML rejected the numbers aren't compared here, so validateForm has to catch a
 * changed number without a confirmation.
 */
export const isNumberReady = ({ demat, confirm }: DematForm, { rejected }: DematRules): boolean =>
  rejected === 'cmlOnly' || (validateDematNumber(demat) && confirm === demat);

export function validateForm({ demat, confirm }: DematForm, rules: DematRules) {
  // In edit mode the stored number may stay.
  const needsNewNumber = rules.needsNewNumber && !rules.isEditing;
  // Lets an unchanged number through in edit mode, where submitting it simply leaves the step.
  const error = dematError(demat, { ...rules, needsNewNumber });
  if (error) return { demat: error };
  // Matching numbers give an empty message, which means no error.
  return { confirm: confirm === '' ? 'Confirm your demat number' : confirmError(confirm, demat) };
}
