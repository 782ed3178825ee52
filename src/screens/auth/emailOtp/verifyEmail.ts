import type { AuthResponse } from '@/api/authRequests';
import { isRefusal } from '@/http/HttpError';
import { requireSuccess } from '@/http/requireSuccess';
import { LoginService } from '@/services/session/LoginService';
import { store } from '@/store/store';
import { findOwnerSoon } from '../contactDetails/findOwner';

export const UNABLE_TO_VERIFY = 'Unable to verify email';

/** Succeeds too if the address was verified by an earlier request, whose response was lost. */
export async function verifyEmail(body: {
  otp: string;
  name: string;
  email: string;
}): Promise<AuthResponse> {
  try {
    const request = LoginService.verifyUpdateEmailOtp(body);
    return await requireSuccess(request, { fallback: UNABLE_TO_VERIFY });
  } catch (error) {
    const user = isRefusal(error) ? await findOwnerSoon(body.email) : undefined;
    if (!user?.verified) throw error;
    return { ...user, token: store.getState().session.session?.token };
  }
}
