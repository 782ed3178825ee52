/*
 * Starts several profile requests side by side but waits only for the stored details, so only
 * their failure rejects.
 */
import { BondsService } from '@/api/BondsService';
import type { ThirdPartyData } from '@/api/userRecords';
import { WaitlistService } from '@/api/WaitlistService';
import { logFailure } from '@/http/logFailure';
import { LoginService } from '@/services/session/LoginService';
import { fetchDetails } from './fetchDetails';
import { fetchIsApproved } from './fetchIsApproved';

/**
 * Logs a failure instead of passing it on, so the caller needn't handle the promise.
 */
const send = (request: Promise<unknown>, label: string) =>
  void request.catch((error) => logFailure(label, error));

/** Loads the details. The other responses are not used yet. */
export async function loadProfile(): Promise<ThirdPartyData> {
  send(LoginService.getUserEmail(), 'GET Login Profile (Error):');
  send(BondsService.getPans({ product: 'default' }), 'GET Bonds Profile (Error):');
  const loading = fetchDetails();
  send(WaitlistService.getReferralCode(), 'GET Referral Code (Error):');
  send(WaitlistService.getReferralList(), 'GET Referral List (Error):');

  // The approval request needs the PAN and email from the details, so it can't start earlier. Its
  // failure is ignored.
  const details = await loading;
  if (details.pan && details.email) fetchIsApproved(details.pan, details.email).catch(() => {});
  return details;
}
