import { EMAIL_REGEX, MOBILE_REGEX } from '@/constants/patterns';
import type { RouteParams } from '@/services/routeParams';
import { digitsOnly } from '@/utils/masks';

type Action = RouteParams['UpdateContactDetailsScreen']['action'];

export interface Contact {
  name: string;
  email: string;
  /** Formatted, as displayed in the field. */
  mobile: string;
}

const MIN_NAME_LENGTH = 2;

/** The server accepts only ASCII letters, digits, dots and spaces. */
export const sanitizeName = (typed: string): string => typed.replace(/[^a-z\d. ]/gi, '');

export const lacksName = (name: string): boolean => name.trim().length < MIN_NAME_LENGTH;

export function isComplete(action: Action, { name, email, mobile }: Contact): boolean {
  if (name.length < MIN_NAME_LENGTH) return false;
  if (action === 'VERIFY_PHONE') return MOBILE_REGEX.test(digitsOnly(mobile));
  return action === 'VERIFY_EMAIL' && EMAIL_REGEX.test(email);
}
