import { NavigationService } from '@/platform/navigation';
import { store } from '@/store/store';
import { fetchKYCState } from '@/store/userKYC/operations';

/** Not while the user fills in the KYC: a reload would restart the open step. */
export function reloadKycState(): void {
  const isFillingIn =
    NavigationService.getCurrentScreen() === 'UserKyc' && !store.getState().userKYC.loading;
  if (!isFillingIn) void store.dispatch(fetchKYCState());
}
