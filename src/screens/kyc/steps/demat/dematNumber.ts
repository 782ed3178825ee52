import { digitsOnly, upperAlphanumeric } from '@/utils/masks';

export const DEMAT_LENGTH = 16;

/** 16 digits, or two letters and 14 digits, depending on the depository. */
export const validateDematNumber = (value: string): boolean =>
  /^(\d{2}|[A-Z]{2})\d{14}$/.test(value);

/** The input mask: only the first two characters can be letters. */
export function validateDematInput(text: string): string {
  const value = upperAlphanumeric(text);
  const prefix = /^[A-Z]/.test(value) ? value.slice(0, 2) : '';
  return prefix + digitsOnly(value.slice(prefix.length));
}

/** Identifies the depository participant: the broker or bank that holds the account. */
export const dpIdOf = (demat: string): string => demat.slice(0, 8);
