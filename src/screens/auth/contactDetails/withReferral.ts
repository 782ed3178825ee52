import { storage } from '@/platform/storage';
import type { AuthResponse } from '@/services/session/LoginService';

const REFERRAL_KEY = 'ref_code';

/** Sends along who has invited the user, until the server has taken it once. */
export async function withReferral(
  send: (referral: { refCode?: string }) => Promise<{ data: AuthResponse }>,
): Promise<AuthResponse> {
  const refCode = await storage.getItem(REFERRAL_KEY);
  const { data } = await send(refCode ? { refCode } : {});
  if (refCode && data.success) await storage.removeItem(REFERRAL_KEY);
  return data;
}
