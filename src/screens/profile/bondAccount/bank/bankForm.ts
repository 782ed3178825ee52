/*
 * Defines the values of the bank form and the rules on them. Stored details come in through
 * `readBankForm`, and `toAccount` reduces a filled form to the account that is verified and saved.
 */
import type { ThirdPartyData } from '@/api/userRecords';
import { BANK_ACCOUNT_TYPES } from '@/constants/bankAccountTypes';
import { IFSC_CODE_REGEX } from '@/constants/patterns';

export const IFSC_LENGTH = 11;

export interface Account {
  name: string;
  accountNumber: string;
  ifsc: string;
  /** The code of a `BANK_ACCOUNT_TYPES` entry. */
  accountType: string;
}

export interface BankForm extends Account {
  confirmation: string;
}

export const EMPTY_FORM: BankForm = {
  name: '',
  accountNumber: '',
  confirmation: '',
  ifsc: '',
  accountType: '',
};

/**
 * The stored number fills both number fields, so an unchanged account needn't be confirmed again.
 * The type is stored by name but held here by its code; an unknown name gives an empty type, which
 * `isFormValid` rejects.
 */
export const readBankForm = (details: ThirdPartyData = {}): BankForm => ({
  name: details.nameInBank ?? '',
  accountNumber: details.accountNumber ?? '',
  confirmation: details.accountNumber ?? '',
  ifsc: details.ifscCode ?? '',
  accountType: BANK_ACCOUNT_TYPES.find(({ name }) => name === details.accountType)?.value ?? '',
});

/**
 * Drops the confirmation and fixes the order of the fields. `linkAccount` recognises a repeated
 * account by its JSON text, which depends on that order.
 */
export const toAccount = ({ name, accountNumber, ifsc, accountType }: BankForm): Account => ({
  name,
  accountNumber,
  ifsc,
  accountType,
});

export const isFormValid = (form: BankForm): boolean =>
  Object.values(form).every(Boolean) &&
  IFSC_CODE_REGEX.test(form.ifsc) &&
  form.accountNumber === form.confirmation;

/** Shown once the confirmation is as long as the number. */
export const hasMismatch = ({ accountNumber, confirmation }: BankForm): boolean =>
  accountNumber.length === confirmation.length && accountNumber !== confirmation;
