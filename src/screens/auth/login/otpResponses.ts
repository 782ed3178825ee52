import type { AuthResponse } from '@/api/authRequests';
import { SUPPORT_EMAIL, SUPPORT_PHONES } from '@/settings/company';

/** OTP sent, number already registered (log in instead), or refused with a message. */
export type OtpOutcome = 'sent' | 'registered' | { refusal: string };

export const TRY_LATER = 'Something went wrong, please try later';

/** Short enough for a toast. */
const LIMIT = 'We are sorry you have exceeded our OTP limit, please try again in 30 minutes.';
const LIMIT_REACHED = `${LIMIT} If you are still facing any issues please reach out to ${SUPPORT_EMAIL}`;

const REFUSED = `Something went wrong. Please re-check the entered email id. If issue still persists, please reach out to us at ${SUPPORT_PHONES.slice(0, 2).join('/')} for further assistance.`;

/** The result code as a string, since some servers send it as one. */
const codeOf = ({ message }: AuthResponse) => String(message);

const isText = (value?: string | number): value is string => /\D/.test(String(value ?? ''));

/** Why the host refuses. Its `message` may be a mere code, with the text in another field. */
export function refusalOf(response: AuthResponse): string | undefined {
  const { data, msg, message, error } = response;
  const reason = [data, msg, message, error].find(isText);
  return reason ?? (codeOf(response) === '8' ? LIMIT : undefined);
}

export function readSignUp(response: AuthResponse): OtpOutcome {
  if (response.otp || response.sendOtp) return 'sent';
  const code = codeOf(response);
  if (code === '2') return 'registered';
  if (code === '5') return { refusal: REFUSED };
  if (code === '8') return { refusal: LIMIT_REACHED };
  return { refusal: (response.message === 9 && response.data) || TRY_LATER };
}

export function readLogin(response: AuthResponse): OtpOutcome {
  if (response.otp) return 'sent';
  const code = codeOf(response);
  if (code === '8') return { refusal: LIMIT_REACHED };
  if (code === '9') return { refusal: response.data || 'Something went wrong' };
  return { refusal: TRY_LATER };
}
