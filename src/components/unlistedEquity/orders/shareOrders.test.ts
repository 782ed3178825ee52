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
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test.each([
  ['still awaits the payment', { success: true, data: { status: 'created' } }, true],
  ['uses an unknown word', { success: true, data: { status: 'On hold' } }, false],
  ['refuses to say', { success: false, message: 'Not now' }, false],
])('an hour after its user has approved a payment, a host %s', async (_, data, hasFailed) => {
  jest.spyOn(UnlistedEquityService, 'getOrderDetails').mockResolvedValue({ data } as never);
  const order = await shareOrders.begin({
    ...{ stage: 'payable', isin: 'I1', orderId: 'O1', name: 'A', units: 10 },
    ...{ earlierOrderIds: [], facts: [] },
  });
  for (const type of ['opened', 'slow', 'restart', 'approved'] as const) {
    await shareOrders.receive(order?.id ?? '', { type });
  }
  await jest.advanceTimersByTimeAsync(HOUR_MS);
  const told = jest.mocked(showResultToast).mock.calls.map(([, text]) => text);
  expect(told).toEqual(hasFailed ? [expect.stringContaining('was not successful')] : []);
});
