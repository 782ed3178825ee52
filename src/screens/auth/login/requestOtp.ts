import { errorMessage, failureText } from '@/http/HttpError';
import { showAlert } from '@/platform/alert';
import { showToast } from '@/platform/toast';
import { BranchService } from '@/services/BranchService';
import { LoginService } from '@/services/session/LoginService';
import { type Attribution, withoutReservedFields } from './attribution';
import { readLogin, readSignUp, TRY_LATER } from './otpResponses';
import { requestWithTimeout, TIMED_OUT } from './requestWithTimeout';

export type Action = 'REGISTER' | 'LOGIN';

export const COUNTRY_CODE = '91';

const REQUESTS = {
  REGISTER: {
    send: LoginService.register,
    fields: { generateOtp: true, source: 'mobileSignup' },
    read: readSignUp,
  },
  LOGIN: {
    send: LoginService.login,
    fields: { source: 'mobileLogin' },
    read: readLogin,
  },
} as const;

interface OtpRequest {
  action: Action;
  captchaToken: string;
  mobile: string;
  attribution: Attribution;
}

/** Has an OTP sent to the number. If that fails, the user is shown why. */
export async function requestOtp({
  action,
  captchaToken,
  mobile,
  attribution,
}: OtpRequest): Promise<'sent' | 'registered' | 'failed'> {
  const { send, fields, read } = REQUESTS[action];
  const body = { ...fields, cCode: COUNTRY_CODE, captchaToken, mobile };
  try {
    const response = await requestWithTimeout((options) =>
      send({ ...body, ...withoutReservedFields(attribution) }, options),
    );
    const outcome = response ? read(response) : { refusal: TIMED_OUT };
    if (outcome === 'sent' && action === 'REGISTER') {
      const { idfv, aaid } = attribution;
      void BranchService.saveAppInstallDetails({ mobile: COUNTRY_CODE + mobile, idfv, aaid });
    }
    if (typeof outcome === 'string') return outcome;
    showAlert('', outcome.refusal);
  } catch (error) {
    if (action === 'LOGIN') showAlert('', failureText(error, TRY_LATER));
    else showToast('error', errorMessage(error, TRY_LATER));
  }
  return 'failed';
}
