import { offerConfigSchema } from '@/api/bondRecords';
import { UserService } from '@/api/UserService';
import type { CugProducts } from '@/api/userRecords';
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

const { dispatch } = store;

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

/** False after a sign-in. Home shows placeholders until it has the lists, and waits with its tabs. */
export function hasProducts(): boolean {
  const { bonds, fd, unlistedEquities, session } = store.getState();
  return (
    bonds.lastFetched.bondsList !== null &&
    fd.lastFetched.fdList !== null &&
    unlistedEquities.lastFetched.unlistedEquities !== null &&
    session.cug !== null
  );
}

function loadLists(): void {
  dispatch(fetchUnlistedEquities());
  dispatch(fetchBondsList());
  loadDeposits();
}

function loadCugProducts(isSignedOut: () => boolean): void {
  const save = (cug: CugProducts) => isSignedOut() || dispatch(setCug(cug));
  UserService.cugUser().then(
    ({ data: body }) => save(recordOf(body.data)),
    () => save(store.getState().session.cug ?? {}),
  );
}

export function loadProducts(isSignedOut: () => boolean): void {
  loadLists();
  loadCugProducts(isSignedOut);
}

interface Options {
  update: UpdateHomeData;
  isSignedOut(): boolean;
  /** Leaves out what `loadProducts` loads. */
  skipsProducts: boolean;
}

/** Loads the store's product data and the tabs' shared data in parallel. */
export function loadHome({ update, isSignedOut, skipsProducts }: Options): void {
  UserService.getThirdPartyData().then(
    ({ data: body }) => update({ thirdPartyData: recordOf(body.data) }),
    (error) => logError('GET User State (Error): ', error),
  );
  dispatch(fetchUserKyc());
  if (lacksKycState()) reloadKycState();
  if (!skipsProducts) loadLists();
  if (lacksPurchaseCounts()) dispatch(fetchUnlistedSharePurchaseCount());
  realtimeDatabase.read('appConf').then(
    (appConf) => update({ appConf: offerConfigSchema(appConf) }),
    () => {},
  );
  if (!skipsProducts) loadCugProducts(isSignedOut);
}
