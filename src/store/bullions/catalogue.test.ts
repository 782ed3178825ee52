import { waitFor } from '@testing-library/react-native';
import type { BullionSubscriptionPlan } from '@/api/bullionRecords';
import { GOLD, openApp, openBullions } from '@/testing/bullionCustomer';
import { startSandbox } from '@/testing/sandbox';
import { store } from '../store';
import { loadAccount } from './account';
import { setActivePlanId } from './bullions';
import { getBullionKycStatus, getBullionProducts } from './catalogue';
import { getBullionPortfolio, getBullionSubscriptionPlans } from './holdings';
import { plansByProduct } from './plans';
import { hasLongHistory, mergePrices } from './prices';
import type { BullionsState } from './state';

const sandbox = startSandbox();
const slice = (): BullionsState => store.getState().bullions;

const waitForPrices = () =>
  waitFor(() => expect(slice().isFetchingBuyPrice).toEqual({ XAU: false, XAG: false }));

beforeEach(() => openBullions(sandbox));

test('loading products also loads five-year and one-week prices, without duplicates', async () => {
  await waitForPrices();
  const { prices, livePrice, products } = slice();
  expect(products.map(({ code }) => code)).toEqual(['XAU', 'XAG']);
  const times = (prices.XAU ?? []).map((point) => point.date_time);
  expect(times.length).toBeGreaterThan(1000);
  expect(new Set(times).size).toBe(times.length);
  expect(livePrice.BUY.XAU).toBeGreaterThan(0);
});

test('only pages with prices load them, also if the products are known', async () => {
  await waitForPrices();
  await openApp(sandbox);
  sandbox.requests.splice(0);
  const histories = () => sandbox.requests.filter(({ url }) => url.pathname.endsWith('/prices'));
  await store.dispatch(loadAccount({ onlyHoldings: true }));
  expect(slice().products).toHaveLength(2);
  expect(histories()).toHaveLength(0);
  await store.dispatch(loadAccount());
  await waitFor(() => expect(hasLongHistory(slice().prices.XAU)).toBe(true));
});

test('a repeated price point replaces the old one in place', () => {
  const point = (date_time: string, buy_pretax: number) => ({ date_time, buy_pretax });
  const stored = [point('1', 10), point('2', 20)];
  const merged = mergePrices(stored, [point('3', 30), point('1', 11)]);
  expect(merged).toEqual([point('1', 11), point('2', 20), point('3', 30)]);
});

test.each([
  ['failed', { status: 503 }],
  ['refused', { body: { success: false } }],
  ['not JSON', { body: '<h1>Bad gateway</h1>' }],
])('keeps the loaded data when the next response is %s', async (_, response) => {
  jest.spyOn(console, 'error').mockImplementation();
  await store.dispatch(getBullionPortfolio());
  const { products, portfolio } = slice();
  await sandbox.control('next', { path: 'bullion/partners', times: 2, ...response });
  await store.dispatch(getBullionPortfolio());
  await store.dispatch(getBullionProducts());
  expect(slice()).toMatchObject({ isFetchingPortfolio: false, isFetchingProducts: false });
  expect(slice().portfolio).toBe(portfolio);
  expect(slice().products).toBe(products);
});

test('a user unknown to the partner has an empty status', async () => {
  await store.dispatch(getBullionKycStatus());
  expect(slice().kycStatus.is_registered).toBe(true);
  await sandbox.control('next', { path: 'status', body: { success: false } });
  await store.dispatch(getBullionKycStatus());
  expect(slice().kycStatus).toEqual({});
});

test('sorts plans by priority, missing priority last, and drops inactive ones', () => {
  const plan = (plan_id: string, product_id: string, display_priority?: number, is_active = true) =>
    ({ plan_id, product_id, display_priority, is_active }) as BullionSubscriptionPlan;
  const plans = plansByProduct([
    plan('none', 'gold'),
    plan('second', 'gold', 2),
    plan('silver', 'silver', 3),
    plan('ended', 'gold', 0, false),
    plan('first', 'gold', 1),
  ]);
  const ids = Object.entries(plans).map(([id, productPlans]) => [
    id,
    productPlans.map((item) => item.plan_id),
  ]);
  expect(ids).toEqual([
    ['gold', ['first', 'second', 'none']],
    ['silver', ['silver']],
  ]);
});

test('selects the first plan of each product once plans are loaded', async () => {
  await store.dispatch(getBullionSubscriptionPlans());
  const { activePlanId, subscriptionPlans } = slice();
  expect(activePlanId[GOLD]).toBe(subscriptionPlans[GOLD]?.[0]?.plan_id);

  const chosen = subscriptionPlans[GOLD]?.[2]?.plan_id ?? '';
  store.dispatch(setActivePlanId({ productId: GOLD, planId: chosen }));
  await store.dispatch(getBullionSubscriptionPlans());
  expect(slice().activePlanId[GOLD]).toBe(chosen);
});
