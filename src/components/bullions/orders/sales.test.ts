import { setTimeout as waitRealTime } from 'node:timers/promises';
import { waitFor } from '@testing-library/react-native';
import { markSignOut } from '@/http/signOutWatch';
import { showResultToast } from '@/platform/toast';
import { createJournal } from '@/services/oldJournal';
import { validateSellQuote } from '@/store/bullions/confirmation';
import { fetchQuote } from '@/store/bullions/quotes';
import { GOLD, openBullions } from '@/testing/bullionCustomer';
import { startSandbox } from '@/testing/sandbox';
import { resumeBullionOrders } from './resumeBullionOrders';
import { sales } from './sales';
import type { Result } from './tellResult';

jest.mock('@/platform/toast');

const sandbox = startSandbox();
const tell = jest.fn<Promise<void>, [Result]>(async () => {});
const told = () => tell.mock.calls.map(([{ description }]) => description);
const sent = (ending: string) =>
  sandbox.requests.filter(({ url }) => url.pathname.endsWith(ending)).length;
const advance = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

const SOLD = expect.stringContaining('has been sold successfully');
const MAY_BE_SOLD = expect.stringContaining('may have been sold');
const NOT_SOLD = 'Your sell was unsuccessful.';
const UNPAID = expect.stringContaining('sold, but not paid out');
const PAYOUT_UNKNOWN = expect.stringContaining('could not confirm the payout');

beforeEach(async () => {
  jest.useFakeTimers({ advanceTimers: 20 });
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.clearAllMocks();
  await openBullions(sandbox);
  sandbox.requests.length = 0;
});
afterEach(async () => {
  markSignOut();
  const journal = createJournal('bullionSale');
  for (const { id } of journal.list()) await journal.remove(id);
  jest.useRealTimers();
});

/** Sells some gold. Resolves when the partner has responded, or when the user is kept waiting. */
async function sell(ms = 1000) {
  const input = { productId: GOLD, unit: 'W', quantity: '0.1', mode: 'EXECUTE' } as const;
  const { order_id: orderId = '' } = await fetchQuote('SELL', input);
  await validateSellQuote({ orderId });
  const userId = '64a9c3e0e4b0a1d2c3e4f503';
  const account = { upi_id: 'meera@ybl', refrence_id: `${userId}-0`, paymentMode: 'upi_ids' };
  void sales.execute({ orderId, productCode: 'XAU', productName: 'Gold', account }, tell);
  await advance(ms);
}

test.each([
  ['execute-order', { body: { success: false } }, [NOT_SOLD], 0],
  ['execute-order', { status: 409 }, [NOT_SOLD], 0],
  ['execute-order', { status: 503 }, [MAY_BE_SOLD], 1],
  ['execute-order', { body: {} }, [MAY_BE_SOLD], 1],
  ['payout', { body: {} }, [SOLD], 0],
  ['payout', { body: { success: false } }, [SOLD, UNPAID], 0],
  ['payout', { status: 429 }, [SOLD, PAYOUT_UNKNOWN], 1],
  ['payout', { status: 409 }, [SOLD, UNPAID], 0],
  ['payout', { status: 503 }, [SOLD, PAYOUT_UNKNOWN], 1],
])('when %s ends with %j', async (path, response, expected, unsettled) => {
  await sandbox.control('next', { path, ...response });
  await sell();
  expect(told()).toEqual(expected);
  expect(sales.list()).toHaveLength(unsettled);
});

test('a payout whose response is lost is requested again', async () => {
  await sandbox.control('next', { path: 'payout', status: 503 });
  await sell(7000);
  expect(told()).toEqual([SOLD, PAYOUT_UNKNOWN, SOLD]);
  expect(sent('payout')).toBe(2);
  expect(sales.list()).toEqual([]);
});

test('a failed payout that the user could not see is told again, but not requested again', async () => {
  await sandbox.control('next', { path: 'payout', body: { success: false } });
  const behindLock = new Promise<void>(() => {});
  tell.mockResolvedValueOnce().mockReturnValueOnce(behindLock);
  await sell();
  expect(told()).toEqual([SOLD, UNPAID]);
  markSignOut();
  await resumeBullionOrders();
  await advance(1000);
  expect(jest.mocked(showResultToast).mock.calls).toEqual([['error', UNPAID]]);
  expect(sent('payout')).toBe(1);
  expect(sales.list()).toEqual([]);
});

test('an order whose execution never arrived is dropped after a while', async () => {
  await sandbox.control('next', { path: 'execute-order', status: 503 });
  await sell(60_000);
  expect(sales.list()).toHaveLength(1);
  await advance(4 * 60_000);
  expect(told()).toEqual([MAY_BE_SOLD, NOT_SOLD]);
  expect(sales.list()).toEqual([]);
  expect(sent('payout')).toBe(0);
});

test.each([
  ['during the execution', 'execute-order', SOLD, 1],
  ['during the payout, which was made', 'payout', PAYOUT_UNKNOWN, 2],
])('a sale that is cut off %s goes on at the next sign-in', async (_, path, text, payouts) => {
  await sandbox.control('next', { path, delay: 200 });
  await sell(20);
  markSignOut();
  await waitRealTime(300); // the partner carries on
  expect(sales.list()).toHaveLength(1);
  await resumeBullionOrders();
  await waitFor(() => expect(sales.list()).toEqual([]), { timeout: 10_000 });
  expect(jest.mocked(showResultToast).mock.calls).toEqual([[expect.any(String), text]]);
  expect(sent('payout')).toBe(payouts);
  expect(sales.list()).toEqual([]);
});
