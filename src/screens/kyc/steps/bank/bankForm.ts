/*
 * Holds the rules of the bank form without any UI: building it from a stored record, cleaning and
 * validating its values, and turning it back into the account that is sent and compared.
 * Validators return a message, or `false` or an empty string when there is nothing to report.
 */
import type { ThirdPartyData } from '@/api/userRecords';
import type { Choice } from '@/utils/choice';
import { findOption } from '../../options';

export interface BankForm {
  fullName: string;
  accountType: Choice<string> | undefined;
  accountNumber: string;
  confirmAccountNumber: string;
  ifscCode: string;
}

export const accountTypeOptions: readonly Choice<string>[] = [
  { label: 'Savings', value: 'Savings Account' },
  { label: 'Current', value: 'Current Account' },
  { label: 'NRO', value: 'NRO Account' },
];

export const IFSC_LENGTH = 11;

/** Looser than `IFSC_CODE_REGEX`: the lookup decides about the fifth digit. */
export const isIfscCode = (code: string): boolean => /^[A-Z]{4}\d[A-Z0-9]{6}$/.test(code);

/**
 * The confirmation is filled with the saved number too, so an untouched saved account passes the
 * mismatch check.
 */
export const getInitialState = (saved: ThirdPartyData | null): BankForm => ({
  fullName: saved?.nameInBank ?? '',
  accountType: findOption(accountTypeOptions, saved?.accountType),
  accountNumber: saved?.accountNumber ?? '',
  confirmAccountNumber: saved?.accountNumber ?? '',
  ifscCode: saved?.ifscCode ?? '',
});

/**
 * The order matters: removing characters can bring spaces together, and the second replacement
 * merges them. Ends are not trimmed, so a space can be typed between two words.
 */
export const cleanName = (text: string): string =>
  text.replace(/[^a-z\s]/gi, '').replace(/\s{2,}/g, ' ');

export const mismatchError = (accountNumber: string, confirmation: string) =>
  confirmation !== accountNumber && 'Account numbers do not match';

/** The message while the code is being typed; empty once it is well-formed. */
export function ifscTypingError(code: string): string {
  if (code === '') return 'Please enter an IFSC code';
  if (!/^[A-Z]{4}/.test(code)) return 'First 4 characters must be letters';
  // Matches at exactly five characters. "SAHBX0" therefore gets the length message, and
  // "SAHBX000123" the general one at the end.
  if (/^.{4}\D$/.test(code)) return '5th character must be a digit';
  if (code.length < IFSC_LENGTH) return 'IFSC code must be of 11 characters';
  return isIfscCode(code) ? '' : 'Invalid IFSC format';
}

export const validateBankForm = (form: BankForm) => ({
  fullName: form.fullName.trim()
    ? /[^a-z\s]/i.test(form.fullName) && 'Name should contain only letters and spaces'
    : 'Please enter your name',
  accountType: !form.accountType && 'Please select an account type',
  accountNumber: !form.accountNumber.trim() && 'Account number is required',
  confirmAccountNumber: mismatchError(form.accountNumber, form.confirmAccountNumber),
  ifscCode: form.ifscCode.trim()
    ? !isIfscCode(form.ifscCode) && 'Invalid IFSC code format'
    : 'IFSC code is required',
});

export const toBankAccount = ({ fullName, accountNumber, ifscCode, accountType }: BankForm) => ({
  nameInBank: fullName,
  accountNumber,
  ifscCode,
  accountType: accountType?.value ?? '',
});

export type BankAccount = ReturnType<typeof toBankAccount>;

const BANK_FIELDS = ['nameInBank', 'accountType', 'accountNumber', 'ifscCode'] as const;

/**
 * Strict comparison, so a `null` record counts as changed, and so does an empty account type
 * against a missing one.
 */
export const hasBankDetailsChanged = (
  account: Partial<BankAccount>,
  saved: ThirdPartyData | null,
): boolean => BANK_FIELDS.some((field) => account[field] !== saved?.[field]);
