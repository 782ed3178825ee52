import { offerConfigSchema } from '@/api/bondRecords';
import { UserService } from '@/api/UserService';
import { realtimeDatabase } from '@/platform/sdk/realtimeDatabase';
import { reloadKycState } from '@/services/reloadKycState';
import { fetchBondsList } from '@/store/bonds';
import { setCug } from '@/store/session';
import { store } from '@/store/store';
import { fetchUnlistedEquities, fetchUnlistedSharePurchaseCount } from '@/store/unlistedEquities';
import { fetchUserKyc } from '@/store/usStocks';
import { logError } from '@/utils/logError';
import { recordOf } from '@/utils/readers';
import { loadDeposits } from '../tabLoads';
import type { UpdateHomeData } from './homeData';

/** Home loads them on focus, but not when it starts on another tab or under a linked screen. */
function lacksPurchaseCounts(): boolean {
  const { purchaseCount } = store.getState().unlistedEquities.loadingStates;
  return purchaseCount === 'idle' || purchaseCount === 'failed';
}

/** A screen opened by a link may have loaded it already. */
function lacksKycState(): boolean {
  const { isOutdated, hasLoadFailed } = store.getState().userKYC;
  return !!isOutdated || !!hasLoadFailed;
}

/** Loads the store's product data and the tabs' shared data in parallel. */
export function loadProducts(update: UpdateHomeData, isSignedOut: () => boolean): void {
  const { dispatch } = store;

  UserService.getThirdPartyData().then(
    ({ data: body }) => update({ thirdPartyData: recordOf(body.data) }),
    (error) => logError('GET User State (Error): ', error),
  );
  dispatch(fetchUserKyc());
  if (lacksKycState()) reloadKycState();
  dispatch(fetchUnlistedEquities());
  if (lacksPurchaseCounts()) dispatch(fetchUnlistedSharePurchaseCount());
  dispatch(fetchBondsList());
  loadDeposits();
  realtimeDatabase.read('appConf').then(
    (appConf) => update({ appConf: offerConfigSchema(appConf) }),
    () => {},
  );
  UserService.cugUser().then(
    ({ data: body }) => isSignedOut() || dispatch(setCug(recordOf(body.data))),
    () => {},
  );
}
