import type { AuthResponse } from '@/api/authRequests';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { failureText } from '@/http/HttpError';
import type { Session } from '@/http/session';
import { AnalyticsService } from '@/services/AnalyticsService';
import type { RouteParams } from '@/services/routeParams';
import { LoginService } from '@/services/session/LoginService';
import { mergeSession, sessionFromResponse } from '@/services/session/saveSession';
import { findOwnerSoon } from '../contactDetails/findOwner';
import { refusalOf } from '../login/otpResponses';

type Params = RouteParams['VerifyOtpScreen'];

export type Outcome =
  | { type: 'signedIn'; session: Session }
  /** A signed-in user verified a phone number or e-mail address. */
  | { type: 'verified'; session?: Session }
  | { type: 'sent' }
  /** `text` comes from the server and may be empty. */
  | { type: 'wrongCode'; text: string }
  | { type: 'failed'; text: string };

const UNABLE_TO_VERIFY = 'Something went wrong, unable to verify the OTP';
const UNABLE_TO_SEND = 'Something went wrong, unable to send the OTP';

const failed = (...texts: unknown[]): Outcome => ({
  type: 'failed',
  text: String(texts.find(Boolean)),
});

function recipientOf({
  action,
  mobile = '',
  cCode = '',
  email = '',
}: Params): Record<string, string> {
  return action.includes('EMAIL') ? { email } : { cCode, mobile };
}

const sourceOf = ({ action }: Params) => {
  if (action.includes('EMAIL')) return 'emailOtpLogin';
  return action === 'PHONE_LOGIN_WITH_OTP' ? 'mobileLogin' : 'mobileSignup';
};

export function readLogin(response: AuthResponse | undefined, isVerifying: boolean): Outcome {
  if (!response) return failed('Something went wrong, please try later');
  const { success, otp, message, data } = response;
  if (['3', '10'].includes(String(message))) return { type: 'wrongCode', text: data ?? '' };
  if (!success) return failed(refusalOf(response), 'Authentication failed');
  if (otp) return { type: 'sent' };
  if (isVerifying) return { type: 'signedIn', session: sessionFromResponse(response) };
  if (message !== 9) return failed(UNABLE_TO_SEND);
  return failed(data, 'Something went wrong. Plase try again after 10 minutes');
}

/** One endpoint does both: without `otp` it sends a code, with `otp` it verifies it. */
async function logIn(params: Params, captchaToken: string, otp?: string): Promise<Outcome> {
  const source = sourceOf(params);
  try {
    const { data } = await LoginService.login({
      captchaToken,
      otp,
      source,
      ...recipientOf(params),
    });
    return readLogin(data, otp !== undefined);
  } catch (error) {
    return failed((error as Error).message, 'Something went wrong, please try later');
  }
}

async function signUp(params: Params, captchaToken: string, otp: string): Promise<Outcome> {
  try {
    const { data } = await LoginService.verifyRegisterOtp({
      otp,
      captchaToken,
      source: sourceOf(params),
      ...recipientOf(params),
    });
    if (!data.success) return { type: 'wrongCode', text: refusalOf(data) ?? '' };
    return { type: 'signedIn', session: { ...sessionFromResponse(data), isNewUser: true } };
  } catch (error) {
    return failed(failureText(error, UNABLE_TO_VERIFY));
  }
}

const CONTACTS = {
  VERIFY_PHONE: {
    send: LoginService.verifyUpdatePhoneOtp,
    refusal: 'Unable to verify mobile number',
  },
  VERIFY_EMAIL: {
    send: (otp: string) => LoginService.verifyUpdateEmailOtp({ otp }),
    refusal: 'Unable to verify email',
  },
};

async function verifyContact(
  action: keyof typeof CONTACTS,
  otp: string,
  { cCode, mobile }: Params,
): Promise<Outcome> {
  const { send, refusal } = CONTACTS[action];
  try {
    const { data } = await send(otp);
    AnalyticsService.logEvent({ eventName: ANALYTICS_EVENTS.email_mobile_verified.eventName });
    const isEmail = action === 'VERIFY_EMAIL';
    if (!data.success) {
      const user = isEmail ? undefined : await findOwnerSoon(`${cCode}${mobile}`);
      if (user?.phoneVerified) return { type: 'verified' };
      return failed(refusalOf(data), refusal);
    }
    const hasSession = isEmail && data.token;
    return { type: 'verified', session: hasSession ? await mergeSession(data) : undefined };
  } catch (error) {
    return failed((error as Error).message, refusal);
  }
}

export function verifyOtp(params: Params, captchaToken: string, otp: string): Promise<Outcome> {
  switch (params.action) {
    case 'PHONE_SIGNUP_WITH_OTP':
    case 'EMAIL_SIGNUP_WITH_OTP':
      return signUp(params, captchaToken, otp);
    case 'PHONE_LOGIN_WITH_OTP':
    case 'EMAIL_LOGIN_WITH_OTP':
      return logIn(params, captchaToken, otp);
    default:
      return verifyContact(params.action, otp, params);
  }
}

export async function resendOtp(params: Params, captchaToken: string): Promise<Outcome> {
  const { action } = params;
  if (action.includes('LOGIN')) return logIn(params, captchaToken);

  const isKnownUser = action === 'VERIFY_PHONE';
  const medium = action.includes('PHONE') ? 'sms' : undefined;
  const body = { captchaToken, ...recipientOf(params) };
  try {
    const { data: response } = isKnownUser
      ? await LoginService.getUpdatePhoneOtp(body)
      : await LoginService.resendRegisterOtp({ medium, ...body });
    const { success, message, data } = response;
    if (success) return { type: 'sent' };
    if (!isKnownUser && message === 3) return { type: 'wrongCode', text: data ?? '' };
    return failed(refusalOf(response), UNABLE_TO_SEND);
  } catch (error) {
    return failed(failureText(error, UNABLE_TO_SEND));
  }
}
