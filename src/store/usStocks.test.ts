import { SESSION_KEY } from '@/http/session';
import { storage } from '@/platform/storage';
import { startSandbox } from '@/testing/sandbox';
import { clearAllReducers } from './rootReducer';
import { store } from './store';
import { fetchStocksList, fetchUserKyc } from './usStocks';

let sandbox: ReturnType<typeof startSandbox>;
const section = () => store.getState().usStocks;
const spoil = (path: string, answer: object) => sandbox.control('next', { path, ...answer });

beforeEach(async () => {
  sandbox = startSandbox();
  store.dispatch(clearAllReducers());
  const session = await sandbox.control('sign-in', { phone: '9000000003' });
  await storage.setItem(SESSION_KEY, JSON.stringify(session));
});

test('each category keeps a list of its own, an empty one after a refusal', async () => {
  await store.dispatch(fetchStocksList());
  await store.dispatch(fetchStocksList({ page: 1, sortBy: 'trending' }));
  const { popular, trending } = section().stocks;
  expect(popular).toHaveLength(3);
  expect(trending).toHaveLength(3);
  expect(trending).not.toEqual(popular);
  expect(sandbox.requests.map(({ url }) => url.search.replace(/&token=.*/, ''))).toEqual([
    '?page=1&sortBy=popular&perPage=3',
    '?page=1&sortBy=trending&perPage=3',
  ]);

  await spoil('screener', { body: { success: false, message: 'Markets are closed' } });
  await store.dispatch(fetchStocksList({ sortBy: 'trending' }));
  expect(section()).toMatchObject({ stocks: { popular, trending: [] }, isStocksError: false });
});

test('a failure keeps what was known', async () => {
  await store.dispatch(fetchUserKyc());
  const { kyc } = section();
  expect(kyc.customerId).toBeTruthy();

  await spoil('kyc/status', { status: 500, body: { message: 'The broker does not answer' } });
  const failing = store.dispatch(fetchUserKyc());
  expect(section()).toMatchObject({ isKycLoading: true, isKycError: false });
  await failing;
  expect(section()).toMatchObject({
    kyc,
    isKycLoading: false,
    isKycError: true,
    kycErrorMessage: 'The broker does not answer',
  });
});

test('a late answer from before the account was opened does not hide the account', async () => {
  await spoil('kyc/status', { delay: 50, body: { data: { accountReason: 'Not opened' } } });
  const early = store.dispatch(fetchUserKyc());
  await store.dispatch(fetchUserKyc());
  await early;
  expect(section().kyc.customerId).toBeTruthy();
});
