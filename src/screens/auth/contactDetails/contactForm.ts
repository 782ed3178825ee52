import { digitsOf } from '@/components/auth/mobileText';
import { EMAIL_REGEX, MOBILE_REGEX } from '@/constants/patterns';
import type { RouteParams } from '@/services/routeParams';

type Action = RouteParams['UpdateContactDetailsScreen']['action'];

interface Contact {
  name: string;
  email: string;
  /** As its field shows it. */
  mobile: string;
}

const SHORTEST_NAME = 2;

/** The server takes plain letters, digits, dots and spaces. */
export const nameText = (typed: string): string => typed.replace(/[^a-z\d. ]/gi, '');

/** Whoever has no name that can be sent is asked for one. */
export const lacksName = (name: string): boolean => name.trim().length < SHORTEST_NAME;

export function isComplete(action: Action, { name, email, mobile }: Contact): boolean {
  if (name.length < SHORTEST_NAME) return false;
  if (action === 'VERIFY_PHONE') return MOBILE_REGEX.test(digitsOf(mobile));
  return action === 'VERIFY_EMAIL' && EMAIL_REGEX.test(email);
}
