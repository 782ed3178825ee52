import { LoginService } from '@/services/session/LoginService';
import { withReferral } from './withReferral';

const TRY_LATER = 'Something went wrong, please try later';
const TRY_AGAIN = 'Something went wrong. Please try again later';

/** Answers why the server refuses these details, or nothing when it has taken them. */
export async function saveContact(contact: {
  name: string;
  email: string;
}): Promise<string | undefined> {
  const { success, message } = await withReferral((referral) =>
    LoginService.updateUserEmail({ ...contact, ...referral }),
  );
  return success ? undefined : String(message || TRY_LATER);
}

/**
 * Has a code sent to the phone given here, else to the saved e-mail address. Answers why none is on
 * its way, or nothing when one is.
 */
export async function sendCode(phone?: {
  mobile: string;
  cCode: string;
}): Promise<string | undefined> {
  try {
    const { data: answer } = phone
      ? await LoginService.getUpdatePhoneOtp(phone)
      : await LoginService.getUpdateEmailOtp();
    if (answer.success) return undefined;
    return (phone && answer.data) || answer.msg || TRY_AGAIN;
  } catch {
    return TRY_AGAIN;
  }
}
