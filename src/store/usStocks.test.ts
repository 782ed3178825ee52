import { SESSION_KEY } from '@/http/session';
import { storage } from '@/platform/storage';
import { startSandbox } from '@/testing/sandbox';
import { clearAllReducers } from './rootReducer';
import { store } from './store';
import { fetchStocksList, fetchUserKyc } from './usStocks';

let sandbox: ReturnType<typeof startSandbox>;
const slice = () => store.getState().usStocks;
const stubResponse = (path: string, response: object) =>
  sandbox.control('next', { path, ...response });

beforeEach(async () => {
  sandbox = startSandbox();
  store.dispatch(clearAllReducers());
  const session = await sandbox.control('sign-in', { phone: '9000000003' });
  await storage.setItem(SESSION_KEY, JSON.stringify(session));
});

test('stores one list per category, empty after a refusal', async () => {
  await store.dispatch(fetchStocksList());
  await store.dispatch(fetchStocksList({ page: 1, sortBy: 'trending' }));
  const { popular, trending } = slice().stocks;
  expect(popular).toHaveLength(3);
  expect(trending).toHaveLength(3);
  expect(trending).not.toEqual(popular);
  expect(sandbox.requests.map(({ url }) => url.search.replace(/&token=.*/, ''))).toEqual([
    '?page=1&sortBy=popular&perPage=3',
    '?page=1&sortBy=trending&perPage=3',
  ]);

  await stubResponse('screener', { body: { success: false, message: 'Markets are closed' } });
  await store.dispatch(fetchStocksList({ sortBy: 'trending' }));
  expect(slice()).toMatchObject({ stocks: { popular, trending: [] }, isStocksError: false });
});

test('a refused request does not say that there is no account', async () => {
  await stubResponse('kyc/status', { body: { success: false, data: {} } });
  await store.dispatch(fetchUserKyc());
  expect(slice()).toMatchObject({ isKycKnown: false, isKycError: true });
});

test('a failed request keeps the previous KYC status', async () => {
  await store.dispatch(fetchUserKyc());
  const { kyc } = slice();
  expect(kyc.customerId).toBeTruthy();

  await stubResponse('kyc/status', {
    status: 500,
    body: { message: 'The broker does not answer' },
  });
  const failing = store.dispatch(fetchUserKyc());
  expect(slice()).toMatchObject({ isKycLoading: true, isKycError: false });
  await failing;
  expect(slice()).toMatchObject({
    kyc,
    isKycLoading: false,
    isKycError: true,
    kycErrorMessage: 'The broker does not answer',
  });
});

test('a late response from before the account was opened does not hide the account', async () => {
  await stubResponse('kyc/status', { delay: 50, body: { data: { accountReason: 'Not opened' } } });
  const early = store.dispatch(fetchUserKyc());
  await store.dispatch(fetchUserKyc());
  await early;
  expect(slice().kyc.customerId).toBeTruthy();
});
