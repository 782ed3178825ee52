/*
 * Checks the status text and timeline of an order at chosen moments. Each case overrides parts of
 * one base order and passes its own `now`, so the real clock plays no part.
 */
import { type ShareOrder, statusOf, timelineOf } from './progress';

/**
 * Three working days from this Friday skip the weekend and end on Wednesday the 23rd.
 */
const FRIDAY = Date.parse('2026-12-18T10:00:00Z');
const SECOND = 1000;

const order: ShareOrder = {
  orderId: 'PVM1',
  productType: 'unlistedEquities',
  product: 'KELVARA',
  ISIN: 'INE9KLV01013',
  displayName: 'Kelvara',
  units: 10,
  unitPrice: 1180,
  amount: 11800,
  createdAt: FRIDAY,
  workingDays: 3,
};
const paid = { paidAt: FRIDAY };
const rejected = { ...paid, ended: 'rejected' } as const;

// Columns: expected status, step statuses in timeline order, changes to the order, and seconds
// since creation.
test.each<[string, string, Partial<ShareOrder>, number]>([
  ['Order Created', 'success inProgress pending pending', {}, 0],
  ['Order Failed', 'success failed', { ended: 'cancelled' }, 0],
  ['Payment Received', 'success success inProgress pending', paid, 5],
  ['Order Processed', 'success success success inProgress', paid, 20],
  ['Order Settled', 'success success success success', paid, 40],
  ['Order Rejected', 'success success failed inProgress', rejected, 20],
  ['Refund Processed', 'success success failed success', rejected, 60],
])('%s: %s', (status, steps, state, seconds) => {
  const now = FRIDAY + seconds * SECOND;
  expect(statusOf({ ...order, ...state }, now)).toBe(status);
  const timeline = Object.values(timelineOf({ ...order, ...state }, now));
  expect(timeline.map((step) => step.status).join(' ')).toBe(steps);
});

test('an old order is dated as settled after its working days', () => {
  // Long after settlement, the step must show the settlement date and not `now`.
  const { orderSettled } = timelineOf({ ...order, ...paid }, FRIDAY + 900 * 24 * 3600 * SECOND);
  expect(orderSettled?.timestamp).toContain('2026-12-23');
});
