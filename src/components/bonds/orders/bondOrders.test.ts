import { BondsService } from '@/api/BondsService';
import { showResultToast } from '@/platform/toast';
import { isUnpaid, mayBeOnItsWay } from '@/services/payments/payment';
import { emptyJournal } from '@/testing/walkFlow';
import { bondOrders } from './bondOrders';

jest.mock('@/platform/toast');

const begin = (orderId: string, userAmount: number) =>
  bondOrders.begin({
    ...{ stage: 'unsigned', product: 'a', name: 'A', facts: [] },
    order: { orderId, amountBreakup: { userAmount } },
  });

beforeEach(() => {
  jest.useFakeTimers();
  emptyJournal();
});
afterEach(() => jest.useRealTimers());

test.each([
  ['the same minute are told apart by their amounts', 0, /Ordered on [^.]+\. Amount: ₹100\.$/],
  ['different minutes are told apart by their times', 60_000, /Ordered on [^.]+\.$/],
  ['a day to come are told apart by their amounts', -86_400_000, /Amount: ₹100\.$/],
])('two orders of %s', async (_, pause, text) => {
  const order = await begin('O1', 100);
  jest.setSystemTime(Date.now() + pause);
  await begin('O2', 200);
  await bondOrders.receive(order?.id ?? '', { type: 'leave' });
  expect(jest.mocked(showResultToast).mock.lastCall?.[1]).toMatch(text);
});

test('a checkout that was closed while the clock was a day ahead is soon forgotten', async () => {
  jest.spyOn(BondsService, 'getTimeline').mockReturnValue(new Promise(() => {}));
  const now = Date.now();
  const at = now + 86_400_000;
  const order = await bondOrders.begin({
    ...{ stage: 'payable', product: 'a', name: 'A', order: { orderId: 'O1' } },
    facts: [
      { type: 'opened', at },
      { type: 'closed', how: 'byUser', at },
    ],
  });
  const find = () => bondOrders.find(order?.id ?? '');
  find();
  jest.setSystemTime(now + 20 * 60_000);
  const record = find();
  expect(record && isUnpaid(record) && !mayBeOnItsWay(record)).toBe(true);
});
