import type { AuthResponse } from '@/services/session/LoginService';
import { SUPPORT_EMAIL, SUPPORT_PHONES } from '@/settings/company';

/** A code is on its way, or the number has an account and logs in instead, or a text says why not. */
export type OtpOutcome = 'sent' | 'registered' | { refusal: string };

export const TRY_LATER = 'Something went wrong, please try later';

const LIMIT_REACHED = `We are sorry you have exceeded our OTP limit, please try again in 30 minutes. If you are still facing any issues please reach out to ${SUPPORT_EMAIL}`;

const REFUSED = `Something went wrong. Please re-check the entered email id. If issue still persists, please reach out to us at ${SUPPORT_PHONES.slice(0, 2).join('/')} for further assistance.`;

/** The result code as a text: some servers send it as one. */
const codeOf = ({ message }: AuthResponse) => String(message);

export function readSignUp(answer: AuthResponse): OtpOutcome {
  if (answer.otp || answer.sendOtp) return 'sent';
  const code = codeOf(answer);
  if (code === '2') return 'registered';
  if (code === '5') return { refusal: REFUSED };
  if (code === '8') return { refusal: LIMIT_REACHED };
  return { refusal: (answer.message === 9 && answer.data) || TRY_LATER };
}

export function readLogin(answer: AuthResponse): OtpOutcome {
  if (answer.otp) return 'sent';
  const code = codeOf(answer);
  if (code === '8') return { refusal: LIMIT_REACHED };
  if (code === '9') return { refusal: answer.data || 'Something went wrong' };
  return { refusal: TRY_LATER };
}
