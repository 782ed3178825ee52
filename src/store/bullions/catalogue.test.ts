import { waitFor } from '@testing-library/react-native';
import type { BullionSubscriptionPlan } from '@/api/bullionRecords';
import { GOLD, openBullions } from '@/testing/bullionCustomer';
import { startSandbox } from '@/testing/sandbox';
import { store } from '../store';
import { getBullionKycStatus, getBullionProducts } from './catalogue';
import type { BullionsSection } from './fields';
import { getBullionPortfolio, getBullionSubscriptionPlans } from './holdings';
import { plansByProduct } from './plans';
import { mergePrices } from './prices';

const sandbox = startSandbox();
const section = (): BullionsSection => store.getState().bullions;

beforeEach(() => openBullions(sandbox));

test('products bring their prices of five years and of the last week, each point once', async () => {
  await waitFor(() => expect(section().isFetchingBuyPrice).toEqual({ XAU: false, XAG: false }));
  const { prices, livePrice, products } = section();
  expect(products.map(({ code }) => code)).toEqual(['XAU', 'XAG']);
  const times = (prices.XAU ?? []).map((point) => point.date_time);
  expect(times.length).toBeGreaterThan(1000);
  expect(new Set(times).size).toBe(times.length);
  expect(livePrice.BUY.XAU).toBeGreaterThan(0);
});

test('a price that comes again replaces the old one in its place', () => {
  const point = (date_time: string, buy_pretax: number) => ({ date_time, buy_pretax });
  const known = [point('1', 10), point('2', 20)];
  const merged = mergePrices(known, [point('3', 30), point('1', 11)]);
  expect(merged).toEqual([point('1', 11), point('2', 20), point('3', 30)]);
});

test.each([
  ['failed', { status: 503 }],
  ['refused', { body: { success: false } }],
  ['no JSON', { body: '<h1>Bad gateway</h1>' }],
])('what was loaded stays when the next answer is %s', async (_, answer) => {
  jest.spyOn(console, 'error').mockImplementation();
  await store.dispatch(getBullionPortfolio());
  const { products, portfolio } = section();
  await sandbox.control('next', { path: 'bullion/partners', times: 2, ...answer });
  await store.dispatch(getBullionPortfolio());
  await store.dispatch(getBullionProducts());
  expect(section()).toMatchObject({ isFetchingPortfolio: false, isFetchingProducts: false });
  expect(section().portfolio).toBe(portfolio);
  expect(section().products).toBe(products);
});

test('a user whom the partner does not know yet has an empty status', async () => {
  await store.dispatch(getBullionKycStatus());
  expect(section().kycStatus.is_registered).toBe(true);
  await sandbox.control('next', { path: 'status', body: { success: false } });
  await store.dispatch(getBullionKycStatus());
  expect(section().kycStatus).toEqual({});
});

test('plans are shown by priority, those without one last, and ended ones not at all', () => {
  const plan = (plan_id: string, product_id: string, display_priority?: number, is_active = true) =>
    ({ plan_id, product_id, display_priority, is_active }) as BullionSubscriptionPlan;
  const plans = plansByProduct([
    plan('none', 'gold'),
    plan('second', 'gold', 2),
    plan('silver', 'silver', 3),
    plan('ended', 'gold', 0, false),
    plan('first', 'gold', 1),
  ]);
  const ids = Object.entries(plans).map(([id, those]) => [id, those.map((each) => each.plan_id)]);
  expect(ids).toEqual([
    ['gold', ['first', 'second', 'none']],
    ['silver', ['silver']],
  ]);
});

test('each product shows its first plan once the plans have come', async () => {
  await store.dispatch(getBullionSubscriptionPlans());
  const { activePlanId, subscriptionPlans } = section();
  expect(activePlanId[GOLD]).toBe(subscriptionPlans[GOLD]?.[0]?.plan_id);
});
