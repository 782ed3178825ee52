import type { AuthResponse } from '@/api/authRequests';
import { HttpError } from '@/http/HttpError';
import { LoginService } from '@/services/session/LoginService';
import { store } from '@/store/store';
import { findOwnerSoon } from '../contactDetails/findOwner';
import { refusalOf } from '../login/otpResponses';

export const UNABLE_TO_VERIFY = 'Unable to verify email';

/** Succeeds too if the address was verified by an earlier request, whose response was lost. */
export async function verifyEmail(body: {
  otp: string;
  name: string;
  email: string;
}): Promise<AuthResponse> {
  const { data } = await LoginService.verifyUpdateEmailOtp(body);
  if (data.success) return data;
  const user = await findOwnerSoon(body.email);
  if (user?.verified) return { ...user, token: store.getState().session.session?.token };
  throw new HttpError('refused', undefined, refusalOf(data) ?? UNABLE_TO_VERIFY);
}
