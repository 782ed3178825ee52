import { HttpError } from '@/http/HttpError';
import { accountError, loadAccount } from '@/store/bullions/account';
import { getBullionKycStatus } from '@/store/bullions/catalogue';
import { store } from '@/store/store';

const status = () => store.getState().bullions.kycStatus;

const CHECK_FAILED = 'We could not check your account. Please try again.';

async function openAccount(): Promise<boolean> {
  await store.dispatch(loadAccount({ signsUp: true }));
  return status().is_registered === true;
}

/**
 * Whether the partner lets the user trade. A stored refusal may be outdated, so it is checked, and a
 * missing account is opened first. Rejects with the reason if that fails.
 */
export async function prepareAccount(): Promise<boolean> {
  const { is_registered: isRegistered, is_active: isActive } = status();
  if (isRegistered && isActive) return true;
  const isRead = await (isRegistered ? store.dispatch(getBullionKycStatus()) : openAccount());
  if (!isRead) {
    const reason = accountError(store.getState().bullions) ?? CHECK_FAILED;
    throw new HttpError('refused', undefined, reason);
  }
  return status().is_active === true;
}
