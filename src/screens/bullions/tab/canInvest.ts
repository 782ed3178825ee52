import { HttpError } from '@/http/HttpError';
import { getBullionKycStatus } from '@/store/bullions/catalogue';
import { store } from '@/store/store';

const status = () => store.getState().bullions.kycStatus;

const CHECK_FAILED = 'We could not check your account. Please try again.';

/**
 * Whether the partner lets the user trade. A stored refusal may be outdated, so it is checked. Rejects
 * if that fails.
 */
export async function canInvest(): Promise<boolean> {
  if (status().is_active) return true;
  if (!(await store.dispatch(getBullionKycStatus()))) {
    throw new HttpError('notSent', undefined, CHECK_FAILED);
  }
  // The next page opens a missing account.
  return status().is_active === true || !status().is_registered;
}
