import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import { showResultToast } from '@/platform/toast';
import { emptyJournal } from '@/testing/walkFlow';
import { shareOrders } from './shareOrders';

jest.mock('@/platform/toast');

const HOUR_MS = 60 * 60_000;

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  emptyJournal();
});
afterEach(() => jest.useRealTimers());

test('a host that refuses to tell the status of an order does not call it unpaid', async () => {
  const response = { data: { success: false, message: 'Not now' } };
  jest.spyOn(UnlistedEquityService, 'getOrderDetails').mockResolvedValue(response as never);
  const order = await shareOrders.begin({
    ...{ stage: 'payable', isin: 'I1', orderId: 'O1', name: 'A', units: 10 },
    ...{ earlierOrderIds: [], facts: [] },
  });
  const id = order?.id ?? '';
  for (const type of ['opened', 'slow', 'restart', 'approved'] as const) {
    await shareOrders.receive(id, { type });
  }
  await jest.advanceTimersByTimeAsync(HOUR_MS);
  expect(showResultToast).not.toHaveBeenCalled();
  expect(shareOrders.find(id)?.facts.at(-1)?.type).toBe('approved');
});
