import { failureText } from '@/http/HttpError';
import { LoginService } from '@/services/session/LoginService';
import { refusalOf } from '../login/otpResponses';
import { withReferral } from './withReferral';

const TRY_LATER = 'Something went wrong, please try later';
const TRY_AGAIN = 'Something went wrong. Please try again later';

/** Resolves to the refusal message, or undefined on success. */
export async function saveContact(contact: {
  name: string;
  email: string;
}): Promise<string | undefined> {
  const response = await withReferral((referral) =>
    LoginService.updateUserEmail({ ...contact, ...referral }),
  );
  return response.success ? undefined : (refusalOf(response) ?? TRY_LATER);
}

/**
 * Requests an OTP for `phone`, or for the saved e-mail address if omitted. Resolves to an error
 * message, or undefined on success.
 */
export async function sendCode(phone?: {
  mobile: string;
  cCode: string;
}): Promise<string | undefined> {
  try {
    const { data: response } = phone
      ? await LoginService.getUpdatePhoneOtp(phone)
      : await LoginService.getUpdateEmailOtp();
    if (response.success) return undefined;
    return refusalOf(response) ?? TRY_AGAIN;
  } catch (error) {
    return failureText(error, TRY_AGAIN);
  }
}
