import { openApp } from '@/testing/bullionCustomer';
import { startSandbox } from '@/testing/sandbox';
import { store } from '../store';
import { accountError, canTrade, hasHoldings, loadAccount } from './account';
import { markPortfolioOutdated, setOrderedWeight } from './bullions';
import { getBullionPortfolio, reloadHoldings } from './holdings';
import { heldWeight } from './orderedWeight';

jest.mock('@/platform/toast');

const NEW_USER = '9000000001';
const sandbox = startSandbox();
const slice = () => store.getState().bullions;
const sent = (ending: string) =>
  sandbox.requests.filter(({ url }) => url.pathname.endsWith(ending)).length;

beforeEach(() => {
  sandbox.requests.splice(0);
  jest.useFakeTimers({ advanceTimers: 20 });
  jest.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => jest.useRealTimers());

test('an account is opened once, for a user who needs one', async () => {
  await openApp(sandbox, NEW_USER);
  expect(await store.dispatch(loadAccount())).toBe(true);
  expect(sent('/signup')).toBe(0);
  expect(slice()).toMatchObject({ activeProductCode: 'XAU', portfolio: {} });

  expect(await store.dispatch(loadAccount({ signsUp: true }))).toBe(true);
  expect(await store.dispatch(loadAccount({ signsUp: true }))).toBe(true);
  expect(sent('/signup')).toBe(1);
  expect(slice().portfolio).toHaveProperty('ALL');
});

test('a new user gets an account, whatever words the partner has for none', async () => {
  await openApp(sandbox, '9000000006');
  const body = { success: false, message: 'No such customer' };
  await sandbox.control('next', { path: '/status', status: 422, body });
  await store.dispatch(loadAccount({ signsUp: true }));
  expect(canTrade(slice())).toBe(true);
});

test.each([200, 403])(
  'a refusal with status %d does not pass for an empty account',
  async (status) => {
    await openApp(sandbox);
    const body = { success: false, message: 'Busy' };
    await sandbox.control('next', { path: '/status', status, body });
    await sandbox.control('next', { path: 'signup', body });
    expect(await store.dispatch(loadAccount({ signsUp: true }))).toBe(false);
    expect(await store.dispatch(loadAccount({ signsUp: true }))).toBe(true);
  },
);

test.each(['sso/verify', 'status', 'products', 'portfolio'])(
  'a failure of %s does not pass for an empty account',
  async (path) => {
    await openApp(sandbox);
    await sandbox.control('next', { path, status: 500 });
    expect(await store.dispatch(loadAccount({ signsUp: true }))).toBe(false);
    expect(sent('/signup')).toBe(0);
    expect(await store.dispatch(loadAccount())).toBe(true);
  },
);

test.each([
  ['refused', '9000000002', { body: { success: false } }, 1],
  ['not answered', '9000000005', { status: 503 }, 2],
])('a sign-up that was %s can be repeated', async (_, phone, response, signUps) => {
  await openApp(sandbox, phone);
  await sandbox.control('next', { path: 'signup', ...response });
  const load = () => store.dispatch(loadAccount({ signsUp: true }));
  expect(await load()).toBe(true);
  expect(sent('/signup')).toBe(signUps);
  await load();
  expect(canTrade(slice())).toBe(true);
});

test('an account that the partner shows late is on its way', async () => {
  await openApp(sandbox, '9000000004');
  const body = { data: { is_registered: false } };
  await sandbox.control('next', { path: '/status', times: 2, body });
  await sandbox.control('next', { path: 'signup' });
  const exists = { success: false, message: 'This customer exists.' };
  await sandbox.control('next', { path: 'signup', body: exists });
  await store.dispatch(loadAccount({ signsUp: true }));
  expect(accountError(slice())).toContain('taking longer than usual');
  await store.dispatch(loadAccount({ signsUp: true }));
  expect(canTrade(slice())).toBe(true);
});

test('a page that opens while the partner opens the account waits for it', async () => {
  await openApp(sandbox, '9000000009');
  const load = () => store.dispatch(loadAccount({ signsUp: true }));
  const first = load();
  while (sent('/signup') === 0) await jest.advanceTimersByTimeAsync(10);
  await sandbox.control('next', { path: '/status', body: { data: { is_registered: false } } });
  await Promise.all([first, load()]);
  expect(canTrade(slice())).toBe(true);
  expect(sent('/signup')).toBe(1);
});

test('a slow sign-up blocks no page for long, and is not sent again meanwhile', async () => {
  await openApp(sandbox, '9000000008');
  await sandbox.control('next', { path: 'signup', delay: 1000 });
  const load = () => store.dispatch(loadAccount({ signsUp: true }));
  const loads = Promise.all([load(), load()]);
  while (sent('/signup') === 0) await jest.advanceTimersByTimeAsync(10);
  await jest.advanceTimersByTimeAsync(15_000);
  await loads;
  expect(canTrade(slice())).toBe(false);
  await load();
  expect(canTrade(slice())).toBe(true);
  expect(sent('/signup')).toBe(1);
});

test('after an order, the earlier holdings count only once they are reloaded', async () => {
  await openApp(sandbox);
  await store.dispatch(loadAccount());
  expect(hasHoldings(slice())).toBe(true);
  await sandbox.control('next', { path: 'portfolio', status: 503 });
  await store.dispatch(reloadHoldings());
  expect(hasHoldings(slice())).toBe(false);
  await store.dispatch(loadAccount());
  expect(hasHoldings(slice())).toBe(true);

  const earlier = store.dispatch(getBullionPortfolio());
  store.dispatch(markPortfolioOutdated());
  await earlier;
  expect(hasHoldings(slice())).toBe(false);
});

describe('after an order that the partner shows late', () => {
  /** A response of `undefined` fails. */
  async function sellAll(responses: readonly ('old' | 'new' | undefined)[]) {
    await openApp(sandbox);
    await store.dispatch(loadAccount());
    const { portfolio } = slice();
    const data = { old: portfolio, new: { XAU: { total_quantity: 0 } } };
    for (const name of responses) {
      const response = name ? { body: { data: data[name] } } : { status: 503 };
      await sandbox.control('next', { path: 'portfolio', ...response });
    }
    sandbox.requests.splice(0);
    const before = portfolio.XAU?.total_quantity ?? 0;
    store.dispatch(
      setOrderedWeight({ productCode: 'XAU', weights: { earlier: [before], after: 0 } }),
    );
    const reload = store.dispatch(reloadHoldings());
    // What is sold is never offered, and no page has to wait.
    const isRight = () => hasHoldings(slice()) && heldWeight(slice(), 'XAU') === 0;
    return { before, reload, isRight };
  }

  test('it is asked again until it does, even if a request fails', async () => {
    const { reload, isRight } = await sellAll([undefined, 'old', undefined, 'new']);
    for (let second = 0; second < 12; second++) {
      expect(isRight()).toBe(true);
      await jest.advanceTimersByTimeAsync(1000);
    }
    await reload;
    expect(slice().portfolio).toEqual({ XAU: { total_quantity: 0 } });
    expect(sent('/portfolio')).toBe(4);
  });

  test('what was bought and sold at once does not come back', async () => {
    await openApp(sandbox);
    await store.dispatch(loadAccount());
    const before = heldWeight(slice(), 'XAU');
    const weights = { earlier: [before, before + 1], after: before };
    const between = { data: { XAU: { total_quantity: before + 1 } } };
    store.dispatch(setOrderedWeight({ productCode: 'XAU', weights }));
    const reload = store.dispatch(reloadHoldings());
    await jest.advanceTimersByTimeAsync(2000);
    await sandbox.control('next', { path: 'portfolio', body: between });
    for (const isShown of [true, false]) {
      await jest.advanceTimersByTimeAsync(3000);
      expect(slice().portfolio.XAU?.total_quantity).toBe(isShown ? before + 1 : before);
      expect(heldWeight(slice(), 'XAU')).toBe(before);
    }
    await jest.advanceTimersByTimeAsync(15 * 60_000);
    await reload;
  });

  test('its word counts in the end', async () => {
    const { before, reload, isRight } = await sellAll(Array(20).fill('old'));
    await jest.advanceTimersByTimeAsync(5 * 60_000);
    expect(isRight()).toBe(true);
    await jest.advanceTimersByTimeAsync(10 * 60_000);
    await reload;
    expect(heldWeight(slice(), 'XAU')).toBe(before);
    expect(sent('/portfolio')).toBe(12);
  });
});
