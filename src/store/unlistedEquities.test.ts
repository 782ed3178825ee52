import { startSandboxAs } from '@/testing/sandbox';
import { clearAllReducers } from './rootReducer';
import { store } from './store';
import {
  fetchUnlistedEquities,
  fetchUnlistedEquityPortfolio,
  selectCategory,
  selectHoldingsLoading,
  selectUnlistedEquities,
  selectUnlistedEquitiesLoading,
  selectUnlistedHoldings,
  selectUnlistedPortfolio,
  setCategory,
} from './unlistedEquities';

beforeEach(() => store.dispatch(clearAllReducers()));

test('lists browsable shares, and reports loading until the first fetch ends', async () => {
  const { control } = await startSandboxAs('9000000003');
  expect(selectUnlistedEquitiesLoading(store.getState())).toBe(true);
  await control('next', { path: 'isins', status: 500 });
  await store.dispatch(fetchUnlistedEquities());
  expect(selectUnlistedEquitiesLoading(store.getState())).toBe(false);

  await store.dispatch(fetchUnlistedEquities());
  const codes = selectUnlistedEquities(store.getState()).map(({ product }) => product);
  expect(codes).toContain('KELVARA');
  expect(codes).not.toContain('ORVIKA'); // offered by invitation only
});

test('stores the holdings separately from their totals', async () => {
  await startSandboxAs('9000000003');
  expect(selectHoldingsLoading(store.getState())).toBe(true);
  await store.dispatch(fetchUnlistedEquityPortfolio());
  const { cumulative, ...holdings } = selectUnlistedPortfolio(store.getState());
  expect(cumulative?.amountInvested).toBeGreaterThan(0);
  expect(selectUnlistedHoldings(store.getState())).toEqual(Object.values(holdings));

  const { unlistedEquities: before } = store.getState();
  const again = store.dispatch(fetchUnlistedEquityPortfolio());
  expect(store.getState().unlistedEquities).toEqual({
    ...before,
    loadingStates: { ...before.loadingStates, portfolio: 'loading' },
  });
  expect(selectHoldingsLoading(store.getState())).toBe(false);
  await again;
});

test('shows live shares again after a sign-out', () => {
  store.dispatch(setCategory('historical'));
  expect(selectCategory(store.getState())).toBe('historical');
  store.dispatch(clearAllReducers());
  expect(selectCategory(store.getState())).toBe('live');
});
