import { setTimeout as waitRealTime } from 'node:timers/promises';
import { BullionsService } from '@/api/BullionsService';
import type { PartnerId } from '@/api/bullionRecords';
import { markSignOut } from '@/http/signOutWatch';
import { showResultToast } from '@/platform/toast';
import { resumeJournals } from '@/services/journal/createJournal';
import { validateSellQuote } from '@/store/bullions/confirmation';
import { fetchQuote } from '@/store/bullions/quotes';
import { GOLD, openBullions } from '@/testing/bullionCustomer';
import { startSandbox } from '@/testing/sandbox';
import { emptyJournal } from '@/testing/walkFlow';
import { executeSale, sales } from './sales';
import { findOpenSale } from './standing';

jest.mock('@/platform/toast');

const sandbox = startSandbox();
const told = () => jest.mocked(showResultToast).mock.calls.map(([, text]) => text);
const count = (ending: string) =>
  sandbox.requests.filter(({ url }) => url.pathname.endsWith(ending)).length;
const advance = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

const SOLD = expect.stringContaining('has been sold successfully');
const MAY_BE_SOLD = expect.stringContaining('could not confirm your sale of gold for ₹300');
const NOT_SOLD = 'Your sale of gold for ₹300 was unsuccessful.';
const NOT_PAID_OUT = expect.stringContaining('sold, but not paid out to meera@ybl');
const PAYOUT_UNCONFIRMED = expect.stringContaining('could not confirm the payout to meera@ybl');

beforeEach(async () => {
  jest.useFakeTimers({ advanceTimers: 20 });
  jest.spyOn(console, 'error').mockImplementation(() => {});
  emptyJournal();
  jest.clearAllMocks();
  await openBullions(sandbox);
  sandbox.requests.length = 0;
});
afterEach(() => {
  markSignOut();
  jest.useRealTimers();
});

const beginSale = (orderId: PartnerId) =>
  sales.begin({
    ...{ stage: 'executing', orderId, productCode: 'XAU', productName: 'Gold', amount: 300 },
    account: {
      ...{ upi_id: 'meera@ybl', paymentMode: 'upi_ids' },
      refrence_id: '64a9c3e0e4b0a1d2c3e4f503-0',
    },
  });

async function sell(ms = 1000) {
  const input = { productId: GOLD, unit: 'A', quantity: '300', mode: 'EXECUTE' } as const;
  const { order_id: orderId = '' } = await fetchQuote('SELL', input);
  await validateSellQuote({ orderId });
  const sale = await beginSale(orderId);
  if (sale) void executeSale(sale);
  await advance(ms);
}

test.each([
  ['execute-order', { body: { success: false } }, [NOT_SOLD], 0, 1],
  ['execute-order', { status: 409 }, [NOT_SOLD], 0, 1],
  ['execute-order', { status: 503 }, [MAY_BE_SOLD], 0, 1],
  ['execute-order', { body: {} }, [MAY_BE_SOLD], 0, 1],
  ['payout', { body: {} }, [SOLD], 1, 0],
  ['payout', { body: { success: false } }, [SOLD, NOT_PAID_OUT], 1, 0],
  ['payout', { status: 409 }, [SOLD, NOT_PAID_OUT], 1, 0],
  ['payout', { status: 429 }, [SOLD, PAYOUT_UNCONFIRMED], 1, 1],
  ['payout', { status: 503 }, [SOLD, PAYOUT_UNCONFIRMED], 1, 1],
])('when %s ends with %j', async (path, response, texts, payouts, open) => {
  await sandbox.control('next', { path, ...response });
  await sell();
  expect(told()).toEqual(texts);
  expect(count('payout')).toBe(payouts);
  expect(sales.list()).toHaveLength(open);
});

test.each([
  ['is slow', () => new Promise<never>(() => {})],
  ['fails', () => Promise.reject(new Error())],
])('a refusal is told at once, although the list %s', async (_, answer) => {
  await sandbox.control('next', { path: 'execute-order', status: 409 });
  jest.spyOn(BullionsService, 'getTransactions').mockImplementationOnce(answer);
  await sell(1500);
  expect(told()).toEqual([NOT_SOLD]);
});

test('a sale is paid out although its request arrives twice, and the second is refused', async () => {
  const { executeOrder } = BullionsService;
  jest.spyOn(BullionsService, 'executeOrder').mockImplementationOnce(async (order) => {
    await executeOrder(order);
    return executeOrder(order);
  });
  await sell();
  expect(told()).toEqual([SOLD]);
  expect(count('payout')).toBe(1);
});

test.each([
  ['lists no such order', []],
  ['still waits for it', [{ order_status: 'created' }]],
])('an execution seems lost, as the partner %s', async (_, orders) => {
  await sandbox.control('next', { path: 'execute-order', status: 503 });
  await sell(0);
  const order_id = sales.list()[0]?.orderId ?? '';
  await BullionsService.executeOrder({ orderId: order_id });
  const transactions = orders.map((order) => ({ ...order, order_id }));
  const response = { data: { success: true, transactions } } as Awaited<
    ReturnType<typeof BullionsService.getTransactions>
  >;
  const list = jest.spyOn(BullionsService, 'getTransactions').mockResolvedValue(response);
  await advance(50 * 60_000);
  expect(told()).toEqual([MAY_BE_SOLD]);
  await advance(20 * 60_000);
  expect(told()).toEqual([MAY_BE_SOLD, NOT_SOLD]);
  expect(findOpenSale(sales.list(), 'XAU')).toBeUndefined();

  // It turns up all the same, after another start.
  list.mockRestore();
  await resumeJournals();
  await advance(5 * 60_000);
  expect(told()).toEqual([MAY_BE_SOLD, NOT_SOLD, SOLD]);
  expect(count('payout')).toBe(1);
  expect(sales.list()).toEqual([]);
});

test.each([{ success: false, message: 'We are busy.' }, { success: false, transactions: [] }, {}])(
  'a sale is paid out, though its list first says only %j',
  async (body) => {
    await sandbox.control('next', { path: 'execute-order', status: 503 });
    const list = jest.spyOn(BullionsService, 'getTransactions').mockRejectedValue(new Error());
    await sell(0);
    await BullionsService.executeOrder({ orderId: sales.list()[0]?.orderId ?? '' });
    await advance(70 * 60_000);
    list.mockRestore();
    await sandbox.control('next', { path: 'orders/timeline', body });
    await advance(15 * 60_000);
    expect(told()).toEqual([MAY_BE_SOLD, SOLD]);
    expect(count('payout')).toBe(1);
  },
);

test.each([
  ['was not carried out', {}, [SOLD, PAYOUT_UNCONFIRMED, SOLD]],
  ['is refused the second time', { body: { success: false } }, [SOLD, PAYOUT_UNCONFIRMED]],
])('a payout whose response is lost is requested again: it %s', async (_, response, texts) => {
  await sandbox.control('next', { path: 'payout', status: 503 });
  await sandbox.control('next', { path: 'payout', ...response });
  await sell(8000);
  expect(told()).toEqual(texts);
  expect(count('payout')).toBe(2);
  expect(sales.list()).toEqual([]);
});

test.each([
  ['the execution', 'execute-order', [SOLD], 1],
  ['the payout, which was made', 'payout', [SOLD, PAYOUT_UNCONFIRMED], 2],
])(
  'a sale that is cut off during %s goes on at the next sign-in',
  async (_, path, texts, payouts) => {
    await sandbox.control('next', { path, delay: 200 });
    await sell(20);
    markSignOut();
    await waitRealTime(300); // the partner carries on
    await resumeJournals();
    await advance(1000);
    expect(told()).toEqual(texts);
    expect(count('payout')).toBe(payouts);
    expect(sales.list()).toEqual([]);
  },
);

test.each([
  ['is not repeated', true, []],
  ['is told again in a toast if the user has left too soon', false, [NOT_SOLD]],
])('what the page tells of a sale %s', async (_, isSeen, texts) => {
  const { id = '' } = (await beginSale('1')) ?? {};
  sales.present(id, async () => isSeen);
  await sales.receive(id, { type: 'notExecuted' });
  await advance(100);
  expect(told()).toEqual(texts);
  expect(sales.list()).toEqual([]);
});
