import { watchSignOut } from '@/http/signOutWatch';
import { fetchBondsList } from '@/store/bonds';
import {
  fetchFdFaq,
  fetchFdHoldings,
  fetchFdList,
  fetchFdPortfolio,
  fetchFdTransactions,
  fetchTestimonials,
} from '@/store/fd';
import { store } from '@/store/store';
import {
  fetchUnlistedEquities,
  fetchUnlistedEquityPortfolio,
  fetchUnlistedEquityTransactions,
  fetchUnlistedSharePurchaseCount,
} from '@/store/unlistedEquities';
import { getCurrentUserState } from '@/store/userKYC/operations';
import { logError } from '@/utils/logError';

type Load = () => unknown;

const { dispatch } = store;

const logged =
  (fetch: () => { unwrap(): Promise<unknown> }, text: string): Load =>
  () => {
    const hasLeft = watchSignOut();
    return fetch()
      .unwrap()
      .catch((error) => hasLeft() || logError(text, error));
  };

export const loadDeposits = logged(() => dispatch(fetchFdList()), 'Error fetching FD list:');
const loadShares = () => dispatch(fetchUnlistedEquities());
const loadUserState = () => dispatch(getCurrentUserState());

const DEPOSITS = [loadDeposits, () => dispatch(fetchFdFaq()), () => dispatch(fetchTestimonials())];
const PORTFOLIO = [
  logged(() => dispatch(fetchFdHoldings()), 'Error fetching FD holdings:'),
  logged(() => dispatch(fetchFdPortfolio()), 'Error fetching FD portfolio:'),
  logged(() => dispatch(fetchFdTransactions()), 'Error fetching FD transactions:'),
  () => dispatch(fetchUnlistedEquityPortfolio()),
  () => dispatch(fetchUnlistedEquityTransactions()),
];

/** The other tabs show what the start of the app has loaded. */
const AT_OPENING = new Map<string, Load[]>([
  ['portfolio', PORTFOLIO],
  ['fd', DEPOSITS],
  ['unlistedEquities', [loadShares]],
]);

const AT_PULL = new Map<string, Load[]>([
  ...AT_OPENING,
  ['portfolio', [...PORTFOLIO, loadUserState, loadShares]],
  ['bonds', [() => dispatch(fetchBondsList())]],
  ['home', [loadDeposits, loadShares, () => dispatch(fetchBondsList()), loadUserState]],
]);

/** What may have changed on the screens that the user comes back from. */
const AT_RETURN = [loadUserState, () => dispatch(fetchUnlistedSharePurchaseCount())];

const send = (loads: readonly Load[] = []) => {
  for (const load of loads) load();
};

export const loadTab = (segment: string): void => send(AT_OPENING.get(segment));

export const refreshTab = (segment: string): void => send(AT_PULL.get(segment));

export const loadOnReturn = (segment: string): void =>
  send(segment === 'home' || segment === 'unlistedEquities' ? AT_RETURN : []);
