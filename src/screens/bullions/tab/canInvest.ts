import { HttpError } from '@/http/HttpError';
import { getBullionKycStatus } from '@/store/bullions/catalogue';
import { store } from '@/store/store';

const isActive = () => store.getState().bullions.kycStatus.is_active === true;

const CHECK_FAILED = 'We could not check your account. Please try again.';

/**
 * Whether the partner lets the user trade. A stored refusal may be outdated, so it is checked. Rejects
 * if that fails.
 */
export async function canInvest(): Promise<boolean> {
  if (isActive()) return true;
  if (await store.dispatch(getBullionKycStatus())) return isActive();
  throw new HttpError('notSent', undefined, CHECK_FAILED);
}
