/*
 * Checks the timing of the quote lock through the real store, with a sandbox for the partner and a
 * fake clock. The tests move the clock, trigger an event where needed, and compare the timer state
 * with the number of EXECUTE requests. That number leaves out the first order, because `lockGold`
 * empties the request log once its own request is done.
 */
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

const slice = () => store.getState().bullions;
const lockedOrderId = () => slice().quoteDetails.XAU?.order_id;
/**
 * Price calculations carry another mode, so they don't count.
 */
const orderRequestCount = () =>
  sandbox.requests.filter(({ body }) => recordOf(body).mode === 'EXECUTE').length;
/**
 * The async variant also lets promise callbacks run between timers, which a renewal needs to get
 * its response.
 */
const advance = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

/** Locks the price of a gram for 30 seconds. */
async function lockGold() {
  await store.dispatch(getQuote({ productId: GOLD, quantity: '1', unit: 'W', mode: 'EXECUTE' }));
  sandbox.requests.length = 0;
}

// The fake clock comes first, so that timers set while `openBullions` runs are under its control
// too.
beforeEach(async () => {
  jest.useFakeTimers();
  await openBullions(sandbox);
});
afterEach(async () => {
  // Stopped before the clock moves on, or the two seconds could start another renewal. They let
  // leftover timers end before the real clock returns.
  store.dispatch(stopTimer());
  await advance(2000);
  jest.useRealTimers();
});

test('counts down 30 seconds, then locks a new order 100 ms later', async () => {
  await lockGold();
  const first = lockedOrderId();
  const shown = [slice().timeLeft];
  // The list already holds the value at the start, so 29 steps complete the 30 values from 30 down
  // to 1.
  for (let second = 1; second < 30; second += 1) {
    await advance(1000);
    shown.push(slice().timeLeft);
  }
  expect(shown).toEqual(Array.from({ length: 30 }, (_, second) => 30 - second));

  await advance(1000);
  expect(slice()).toMatchObject({ timeLeft: 0, isTimerActive: false });
  // 99 ms and then 1 ms test both sides of the renewal delay of 100 ms.
  await advance(99);
  expect(orderRequestCount()).toBe(0);
  await advance(1);
  expect(orderRequestCount()).toBe(1);
  // Moves no time, but lets the pending response reach the store.
  await advance(0);
  expect(slice()).toMatchObject({ timeLeft: 30, isTimerActive: true, isFetchingQuote: false });
  expect(lockedOrderId()).not.toBe(first);
});

test('a slightly late tick does not skip a second', async () => {
  await lockGold();
  // Shifts the date but not the timers, so the tick sees 1004 ms gone. With the tolerance, 30,000
  // - 1004 + 50 leaves 29 whole seconds; without it, 28,996 would round down to 28.
  jest.setSystemTime(Date.now() + 4);
  await advance(1000);
  expect(slice().timeLeft).toBe(29);
});

test.each([
  ['1500 ms', 1500, 1],
  ['1500 ms as a string', '1500', 1],
  ['no validity', undefined, 0],
])('a lock of %s is renewed after its first second, repeatedly', async (_, validity, shown) => {
  const data = { order_id: 'BLN1', type: 'BUY', buffer_quote_validity_time: validity };
  // Four responses serve the first request and three renewals. A cycle takes 1100 ms, one tick and
  // the delay, so renewals fall at 1100, 2200 and 3300 ms, within the 3400 ms that the test lasts.
  await sandbox.control('next', { path: QUOTE, times: 4, body: { data } });
  await lockGold();
  expect(slice().timeLeft).toBe(shown);
  await advance(1000);
  expect(slice().timeLeft).toBe(0);
  await advance(2400);
  expect(orderRequestCount()).toBe(3);
});

const previewQuote = getQuote({ productId: GOLD, quantity: '2', unit: 'W' });
// 30,050 ms lies in the gap between the end of the countdown and the renewal, and 30,100 ms is
// when the renewal is sent. The last number is the most renewals allowed.
describe.each([
  ['during the countdown', 15_000, 0],
  ['before the renewal', 30_050, 0],
  ['during the renewal', 30_100, 1],
])('%s', (_, elapsedMs, renewals) => {
  test.each([
    ['the timer is stopped', () => store.dispatch(stopTimer())],
    ['another quote is requested', () => store.dispatch(previewQuote)],
    ['the order is being confirmed', () => store.dispatch(setIsValidatingQuote(true))],
    ['the user signs out', () => store.dispatch(clearAllReducers())],
  ])('%s: no further order is opened or stored', async (_event, trigger) => {
    await lockGold();
    // The synchronous variant lets no promise callbacks run, so the event comes while a request
    // sent by these timers is still unanswered.
    jest.advanceTimersByTime(elapsedMs);
    trigger();
    // Read after the event, so that just a change in the five minutes that follow fails the test.
    const orderId = lockedOrderId();
    await advance(5 * 60_000);
    expect(orderRequestCount()).toBeLessThanOrEqual(renewals);
    expect(lockedOrderId()).toBe(orderId);
    expect(slice()).toMatchObject({ timeLeft: 0, isTimerActive: false, timerId: undefined });
  });
});

test('stopping during the first request prevents the countdown and any further order', async () => {
  // Not awaited, so that the timer is stopped while the request is under way.
  const locked = lockGold();
  store.dispatch(stopTimer());
  await locked;
  expect(slice()).toMatchObject({ isTimerActive: false, isFetchingQuote: false });
  await advance(5 * 60_000);
  expect(orderRequestCount()).toBe(0);
  expect(lockedOrderId()).toBeUndefined();
});

test('a refused renewal shows the reason and is not retried', async () => {
  await lockGold();
  await sandbox.control('next', { path: QUOTE, body: { success: false, message: 'Closed.' } });
  await advance(5 * 60_000);
  expect(showToast).toHaveBeenLastCalledWith('error', 'Closed.');
  // The one request is the refused renewal itself.
  expect(orderRequestCount()).toBe(1);
  expect(slice()).toMatchObject({ timeLeft: 0, timerId: undefined, isFetchingQuote: false });
});
