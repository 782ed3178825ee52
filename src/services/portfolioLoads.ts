import { watchSignOut } from '@/http/signOutWatch';
import { fetchFdHoldings, fetchFdPortfolio, fetchFdTransactions } from '@/store/fd';
import { store } from '@/store/store';
import {
  fetchUnlistedEquityPortfolio,
  fetchUnlistedEquityTransactions,
} from '@/store/unlistedEquities';
import { withErrorLog } from '@/store/withErrorLog';
import { openFdPartner } from './openFdPartner';

const { dispatch } = store;

const DEPOSITS = [
  withErrorLog(() => dispatch(fetchFdHoldings()), 'Error fetching FD holdings:'),
  withErrorLog(() => dispatch(fetchFdPortfolio()), 'Error fetching FD portfolio:'),
  withErrorLog(() => dispatch(fetchFdTransactions()), 'Error fetching FD transactions:'),
];

/** What the user holds and has ordered of fixed deposits. */
export function loadOwnDeposits(): void {
  for (const load of DEPOSITS) void load();
}

/** What the user holds and has ordered of unlisted shares. */
export function loadOwnShares(): void {
  void dispatch(fetchUnlistedEquityPortfolio());
  void dispatch(fetchUnlistedEquityTransactions());
}

/** Opens the user's deposits in the partner's app, and afterwards loads what has changed there. */
export async function openOwnDeposits(tab?: 'PENDING'): Promise<void> {
  const isSignedOut = watchSignOut();
  const query = tab ? `?activeTab%3D${tab}` : '';
  // The partner's app shows its own errors.
  const visit = openFdPartner(`app/home%23dashboard${query}?source=DEEPLINK`);
  if ((await visit.catch(() => false)) && !isSignedOut()) loadOwnDeposits();
}
