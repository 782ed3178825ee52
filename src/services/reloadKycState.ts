import { navigationRef } from '@/platform/navigation';
import { store } from '@/store/store';
import { fetchKYCState } from '@/store/userKYC/operations';

/** Not while the KYC wizard is open, even below another screen: a reload would restart its step. */
export function reloadKycState(): void {
  const isOpen =
    navigationRef.isReady() &&
    navigationRef.getRootState()?.routes.some(({ name }) => name === 'UserKyc');
  const isFillingIn = isOpen && !store.getState().userKYC.loading;
  if (!isFillingIn) void store.dispatch(fetchKYCState());
}
