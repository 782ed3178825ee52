import { markSignOut } from '@/http/signOutWatch';
import { GOLD, openBullions } from '@/testing/bullionCustomer';
import { startSandbox } from '@/testing/sandbox';
import { recordOf } from '@/utils/readers';
import { createQuoteLock } from './quoteLock';

const sandbox = startSandbox();
const QUOTE = 'orders/purchase-quote';
const onLost = jest.fn();
const onPrice = jest.fn();
const { lock, stopTimer, stopRenewing, read } = createQuoteLock('BUY', { onPrice, onLost });

const lockedOrderId = () => read().quote?.order_id;
const orderRequestCount = () =>
  sandbox.requests.filter(({ body }) => recordOf(body).mode === 'EXECUTE').length;
const advance = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

/** Locks the price of a gram for 30 seconds. */
async function lockGold() {
  await lock({ productId: GOLD, quantity: '1', unit: 'W' });
  sandbox.requests.length = 0;
}

beforeEach(async () => {
  jest.useFakeTimers();
  onLost.mockClear();
  await openBullions(sandbox);
});
afterEach(async () => {
  stopTimer();
  await advance(2000);
  jest.useRealTimers();
});

test('counts down 30 seconds, then locks a new order 100 ms later', async () => {
  await lockGold();
  const first = lockedOrderId();
  const shown = [read().timeLeft];
  for (let second = 1; second < 30; second += 1) {
    await advance(1000);
    shown.push(read().timeLeft);
  }
  expect(shown).toEqual(Array.from({ length: 30 }, (_, second) => 30 - second));

  await advance(1000);
  expect(read().timeLeft).toBe(0);
  await advance(99);
  expect(orderRequestCount()).toBe(0);
  await advance(1);
  expect(orderRequestCount()).toBe(1);
  await advance(0);
  expect(read()).toMatchObject({ timeLeft: 30, isFetchingQuote: false });
  expect(lockedOrderId()).not.toBe(first);
});

test('a slightly late tick does not skip a second', async () => {
  await lockGold();
  jest.setSystemTime(Date.now() + 4);
  await advance(1000);
  expect(read().timeLeft).toBe(29);
});

test.each([
  ['1500 ms', 1500, 1],
  ['1500 ms as a string', '1500', 1],
  ['no validity', undefined, 0],
])('a lock of %s is renewed after its first second, repeatedly', async (_, validity, shown) => {
  const data = { order_id: 'BLN1', type: 'BUY', buffer_quote_validity_time: validity };
  await sandbox.control('next', { path: QUOTE, times: 4, body: { data } });
  await lockGold();
  expect(read().timeLeft).toBe(shown);
  await advance(1000);
  expect(read().timeLeft).toBe(0);
  await advance(2400);
  expect(orderRequestCount()).toBe(3);
});

describe.each([
  ['during the countdown', 15_000, 0],
  ['before the renewal', 30_050, 0],
  ['during the renewal', 30_100, 1],
])('%s', (_, elapsedMs, renewals) => {
  test.each([
    ['the timer is stopped', stopTimer],
    ['the order is being confirmed', stopRenewing],
    ['the user signs out', markSignOut],
  ])('%s: no further order is opened or kept', async (_event, trigger) => {
    await lockGold();
    jest.advanceTimersByTime(elapsedMs);
    trigger();
    const orderId = lockedOrderId();
    await advance(5 * 60_000);
    expect(orderRequestCount()).toBeLessThanOrEqual(renewals);
    expect(lockedOrderId()).toBe(orderId);
  });
});

test('a sheet that is closing keeps what it shows', async () => {
  await lockGold();
  await advance(1000);
  const shown = read();
  stopTimer();
  await advance(2000);
  expect(read()).toBe(shown);
});

test('the prices of two pages are locked independently', async () => {
  await lockGold();
  const other = createQuoteLock('SELL', { onPrice, onLost });
  await other.lock({ productId: GOLD, quantity: '1', unit: 'W' });
  other.stopTimer();
  await advance(1000);
  expect(read().timeLeft).toBe(29);
});

test('a refused renewal is reported once, and not retried', async () => {
  await lockGold();
  await sandbox.control('next', { path: QUOTE, body: { success: false, message: 'Closed.' } });
  await advance(5 * 60_000);
  expect(onLost.mock.calls).toEqual([[expect.objectContaining({ message: 'Closed.' })]]);
  expect(orderRequestCount()).toBe(1);
});
