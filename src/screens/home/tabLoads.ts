/*
 * Maps each tab to the loads it needs when it is opened and when it is refreshed, and starts them
 * through the shared store. `loadTab` and `refreshTab` look a tab up in their map and run its
 * loads side by side, without waiting for results. `loadOnFocus` ignores the maps and refreshes
 * what other screens may have changed.
 */
import type { TabName } from '@/constants/tabNames';
import { loadOwnDeposits, loadOwnShares } from '@/services/portfolioLoads';
import { reloadKycState } from '@/services/reloadKycState';
import { fetchBondsList } from '@/store/bonds';
import { loadAccount } from '@/store/bullions/account';
import { fetchFdFaq, fetchFdList, fetchTestimonials } from '@/store/fd';
import { store } from '@/store/store';
import { fetchUnlistedEquities, fetchUnlistedSharePurchaseCount } from '@/store/unlistedEquities';
import { getCurrentUserState } from '@/store/userKYC/operations';
import { fetchStocksList, fetchUserKyc, TOP_STOCKS } from '@/store/usStocks';
import { withErrorLog } from '@/store/withErrorLog';

/**
 * The result is ignored, so a load has to deal with its own failure.
 */
type Load = () => unknown;

const { dispatch } = store;

export const loadDeposits = withErrorLog(() => dispatch(fetchFdList()), 'Error fetching FD list:');
const loadShares = () => dispatch(fetchUnlistedEquities());
const loadUserState = () => dispatch(getCurrentUserState());

const DEPOSITS = [loadDeposits, () => dispatch(fetchFdFaq()), () => dispatch(fetchTestimonials())];
const PORTFOLIO = [loadOwnDeposits, loadOwnShares];

/** Tabs not listed here use the data loaded at start-up. */
const ON_OPEN = new Map<TabName, Load[]>([
  ['portfolio', PORTFOLIO],
  ['fd', DEPOSITS],
  ['unlistedEquities', [loadShares]],
]);

/**
 * Starts from the opening loads; a later entry with the same key replaces the earlier one.
 * `portfolio` therefore repeats its opening loads, while `fd` and `unlistedEquities` refresh just
 * as they open.
 */
const ON_REFRESH = new Map<TabName, Load[]>([
  ...ON_OPEN,
  [
    'portfolio',
    [...PORTFOLIO, () => dispatch(loadAccount({ onlyHoldings: true })), loadUserState, loadShares],
  ],
  ['bonds', [() => dispatch(fetchBondsList())]],
  ['bullion', [() => dispatch(loadAccount())]],
  [
    'usstocks',
    [
      reloadKycState,
      () => dispatch(fetchUserKyc()),
      ...TOP_STOCKS.map((query) => () => dispatch(fetchStocksList(query))),
    ],
  ],
  ['home', [loadDeposits, loadShares, () => dispatch(fetchBondsList()), loadUserState]],
]);

/**
 * The default covers tabs without an entry: `more` is in neither map, so opening or refreshing it
 * loads nothing.
 */
const runAll = (loads: readonly Load[] = []) => {
  for (const load of loads) load();
};

export const loadTab = (segment: TabName): void => runAll(ON_OPEN.get(segment));

export const refreshTab = (segment: TabName): void => runAll(ON_REFRESH.get(segment));

/** Loads what may have changed while the user was on another screen. */
export function loadOnFocus(segment: TabName): void {
  // On every tab: More leads to the KYC too, and the next-step card would stay behind.
  loadUserState();
  if (segment === 'home' || segment === 'unlistedEquities') {
    dispatch(fetchUnlistedSharePurchaseCount());
  }
}
