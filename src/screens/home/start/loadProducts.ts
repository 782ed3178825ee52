import { UserService } from '@/api/UserService';
import { realtimeDatabase } from '@/platform/sdk/realtimeDatabase';
import { fetchBondsList } from '@/store/bonds';
import { setCug } from '@/store/session';
import { store } from '@/store/store';
import { fetchUnlistedEquities } from '@/store/unlistedEquities';
import { fetchKYCState } from '@/store/userKYC/operations';
import { fetchUserKyc } from '@/store/usStocks';
import { logError } from '@/utils/logError';
import { recordOf } from '@/utils/readers';
import { loadDeposits } from '../tabLoads';
import type { ShowHomeData } from './homeData';

/** Fills the store, and what the tabs share, without waiting for one answer before the next request. */
export function loadProducts(show: ShowHomeData, hasLeft: () => boolean): void {
  const { dispatch } = store;

  UserService.getThirdPartyData().then(
    ({ data: body }) => show({ thirdPartyData: recordOf(body.data) }),
    (error) => logError('GET User State (Error): ', error),
  );
  dispatch(fetchUserKyc());
  dispatch(fetchKYCState());
  dispatch(fetchUnlistedEquities());
  dispatch(fetchBondsList());
  loadDeposits();
  realtimeDatabase.read('appConf').then(
    (appConf) => show({ appConf }),
    () => {},
  );
  UserService.cugUser().then(
    ({ data: body }) => hasLeft() || dispatch(setCug(recordOf(body.data))),
    () => {},
  );
}
