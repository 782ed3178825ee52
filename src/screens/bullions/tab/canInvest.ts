import { getBullionKycStatus } from '@/store/bullions/catalogue';
import { store } from '@/store/store';

const isActive = () => store.getState().bullions.kycStatus.is_active === true;

/** Whether the partner lets the user trade. A stored refusal may be outdated, so it is checked. */
export async function canInvest(): Promise<boolean> {
  if (!isActive()) await store.dispatch(getBullionKycStatus());
  return isActive();
}
