/*
 * Runs the fd thunks against the sandbox and the app's own store, then checks what the selectors
 * return. The tests queue a response or sign in a sandbox user, await the thunk, and read the
 * state afterwards. All of them share one store, which is why it is cleared before each test.
 */
import { startSandbox } from '@/testing/sandbox';
import {
  fetchFdHoldings,
  fetchFdList,
  fetchFdPortfolio,
  fetchFdTransactions,
  selectFdHoldings,
  selectFdList,
  selectFdListLoading,
  selectFdPortfolio,
  selectFdTransactions,
  selectLoadingState,
} from './fd';
import { clearAllReducers } from './rootReducer';
import { store } from './store';

let sandbox: ReturnType<typeof startSandbox>;

beforeEach(() => {
  sandbox = startSandbox();
  store.dispatch(clearAllReducers());
});

/**
 * Without an argument the body has no usable data, and the thunk falls back to an empty list.
 */
const respondWithOffers = (data?: unknown) =>
  sandbox.control('next', { path: 'fixedDeposits/fd', body: { success: true, data } });

const codes = () => selectFdList(store.getState()).map(({ product }) => product);

test('stores the active offers sorted by order, those without one last', async () => {
  await respondWithOffers([
    { product: 'unplaced', isActive: true },
    { product: 'second', isActive: true, order: 2 },
    { product: 'inactive', isActive: false, order: 0 },
    { product: 'unsaid', order: 0 },
    { product: 'first', isActive: true, order: 1 },
  ]);
  await store.dispatch(fetchFdList());
  // Only isActive === true passes, so 'inactive' and 'unsaid' are dropped despite their order 0.
  // The rest sort as 1, 2 and, for the missing order, Infinity.
  expect(codes()).toEqual(['first', 'second', 'unplaced']);

  // The success flag is still true here: it is the text in place of an array that makes the fetch
  // fail.
  await respondWithOffers('Please try again later');
  await store.dispatch(fetchFdList());
  expect(codes()).toHaveLength(3);
  expect(selectLoadingState(store.getState(), 'fdList')).toBe('failed');
});

test('nulls and numeric strings never reach the stored list', async () => {
  await respondWithOffers([
    null,
    { product: 'A', isActive: true, returnsAndTenure: null },
    { product: 'B', isActive: true, returnsAndTenure: [{ returns: '7.5', womenBenefits: null }] },
  ]);
  await store.dispatch(fetchFdList());
  // toStrictEqual also tells a missing key from one set to undefined, so the null fields must be
  // gone altogether.
  expect(selectFdList(store.getState())).toStrictEqual([
    { product: 'A', isActive: true },
    { product: 'B', isActive: true, returnsAndTenure: [{ returns: 7.5 }] },
  ]);
});

test('a response without offers counts as a successful fetch', async () => {
  await respondWithOffers();
  await store.dispatch(fetchFdList());
  expect(codes()).toEqual([]);
  expect(selectLoadingState(store.getState(), 'fdList')).toBe('succeeded');

  // The stored list is empty, so this fetch sets 'loading' again. The selector stays false because
  // lastFetched was set by the first success.
  const again = store.dispatch(fetchFdList());
  expect(selectFdListLoading(store.getState())).toBe(false);
  await again;
});

test('the holdings of an investor add up to the portfolio total', async () => {
  await sandbox.signIn('9000000003');
  await Promise.all([
    store.dispatch(fetchFdHoldings()),
    store.dispatch(fetchFdPortfolio()),
    store.dispatch(fetchFdTransactions()),
  ]);
  const state = store.getState();
  const holdings = selectFdHoldings(state);
  // With a single holding, the sum below would prove little.
  expect(holdings.length).toBeGreaterThan(1);
  expect(selectFdTransactions(state).length).toBeGreaterThan(holdings.length);
  const invested = holdings.reduce((sum, { amount = 0 }) => sum + amount, 0);
  expect(selectFdPortfolio(state).totalInvestedAmount?.amount).toBe(invested);
});
