import { showToast } from '@/platform/toast';
import { GOLD, openBullions } from '@/testing/bullionCustomer';
import { startSandbox } from '@/testing/sandbox';
import { recordOf } from '@/utils/readers';
import { clearAllReducers } from '../rootReducer';
import { store } from '../store';
import { setIsValidatingQuote } from './bullions';
import { stopTimer } from './quoteLock';
import { getQuote } from './quotes';

jest.mock('@/platform/toast', () => ({ showToast: jest.fn() }));

const sandbox = startSandbox();
const QUOTE = 'orders/purchase-quote';

const section = () => store.getState().bullions;
const heldOrder = () => section().quoteDetails.XAU?.order_id;
const ordersAskedFor = () =>
  sandbox.requests.filter(({ body }) => recordOf(body).mode === 'EXECUTE').length;
const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

/** Locks the price of a gram for 30 seconds. */
async function lockGold() {
  await store.dispatch(getQuote({ productId: GOLD, quantity: '1', unit: 'W', mode: 'EXECUTE' }));
  sandbox.requests.length = 0;
}

beforeEach(async () => {
  jest.useFakeTimers();
  await openBullions(sandbox);
});
afterEach(async () => {
  store.dispatch(stopTimer());
  await pass(2000);
  jest.useRealTimers();
});

test('counts 30 seconds down, and 100 ms after the end holds a new order for as long', async () => {
  await lockGold();
  const first = heldOrder();
  const shown = [section().timeLeft];
  for (let second = 1; second < 30; second += 1) {
    await pass(1000);
    shown.push(section().timeLeft);
  }
  expect(shown).toEqual(Array.from({ length: 30 }, (_, second) => 30 - second));

  await pass(1000);
  expect(section()).toMatchObject({ timeLeft: 0, isTimerActive: false });
  await pass(99);
  expect(ordersAskedFor()).toBe(0);
  await pass(1);
  expect(ordersAskedFor()).toBe(1);
  await pass(0);
  expect(section()).toMatchObject({ timeLeft: 30, isTimerActive: true, isFetchingQuote: false });
  expect(heldOrder()).not.toBe(first);
});

test('a tick that comes late shows its own second', async () => {
  await lockGold();
  jest.setSystemTime(Date.now() + 4);
  await pass(1000);
  expect(section().timeLeft).toBe(29);
});

test.each([
  ['1500 ms', 1500, 1],
  ['1500 ms as a text', '1500', 1],
  ['no validity', undefined, 0],
])(
  'a lock of %s is renewed after its first second, again and again',
  async (_, validity, shown) => {
    const data = { order_id: 'BLN1', type: 'BUY', buffer_quote_validity_time: validity };
    await sandbox.control('next', { path: QUOTE, times: 4, body: { data } });
    await lockGold();
    expect(section().timeLeft).toBe(shown);
    await pass(1000);
    expect(section().timeLeft).toBe(0);
    await pass(2400);
    expect(ordersAskedFor()).toBe(3);
  },
);

const lookAtAPrice = getQuote({ productId: GOLD, quantity: '2', unit: 'W' });
describe.each([
  ['while it counts', 15_000, 0],
  ['before the renewal', 30_050, 0],
  ['during the renewal', 30_100, 1],
])('%s', (_, moment, renewals) => {
  test.each([
    ['the timer is stopped', () => store.dispatch(stopTimer())],
    ['another quote is asked for', () => store.dispatch(lookAtAPrice)],
    ['the order is being confirmed', () => store.dispatch(setIsValidatingQuote(true))],
    ['the user signs out', () => store.dispatch(clearAllReducers())],
  ])('%s: no further order is opened, nor any kept', async (_event, happens) => {
    await lockGold();
    jest.advanceTimersByTime(moment);
    happens();
    const held = heldOrder();
    await pass(5 * 60_000);
    expect(ordersAskedFor()).toBe(renewals);
    expect(heldOrder()).toBe(held);
    expect(section()).toMatchObject({ timeLeft: 0, isTimerActive: false, timerId: undefined });
  });
});

test('a stop during the first request holds: no countdown starts, no further order is opened', async () => {
  const locked = lockGold();
  store.dispatch(stopTimer());
  await locked;
  expect(section()).toMatchObject({ isTimerActive: false, isFetchingQuote: false });
  await pass(5 * 60_000);
  expect(ordersAskedFor()).toBe(0);
  expect(heldOrder()).toBeUndefined();
});

test('a refused renewal says why, and is the last one', async () => {
  await lockGold();
  await sandbox.control('next', { path: QUOTE, body: { success: false, message: 'Closed.' } });
  await pass(5 * 60_000);
  expect(showToast).toHaveBeenLastCalledWith('error', 'Closed.');
  expect(ordersAskedFor()).toBe(1);
  expect(section()).toMatchObject({ timeLeft: 0, timerId: undefined, isFetchingQuote: false });
});
