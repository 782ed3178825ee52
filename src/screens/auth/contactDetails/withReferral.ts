import type { AuthResponse } from '@/api/authRequests';
import { storage } from '@/platform/storage';

const REFERRAL_KEY = 'ref_code';

/** Adds the stored referral code to a request, and clears it once a request succeeds. */
export async function withReferral(
  send: (referral: { refCode?: string }) => Promise<{ data: AuthResponse }>,
): Promise<AuthResponse> {
  const refCode = await storage.getItem(REFERRAL_KEY);
  const { data } = await send(refCode ? { refCode } : {});
  if (refCode && data.success) await storage.removeItem(REFERRAL_KEY);
  return data;
}
