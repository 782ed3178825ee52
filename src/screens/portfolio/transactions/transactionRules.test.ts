/*
 * Pins down the rules for status looks, tenures and fulfilment dates with tables of input and
 * expected result. The looks and tenures depend on their input alone, while the dates are also
 * compared with today and therefore need a fixed clock.
 */
import type { FdTransaction } from '@/api/FdService';
import { depositStatus, formatTenure, fulfilmentDate, shareStatus } from './transactionRules';

// The last two rows show the fallback: an unknown or missing status gets warning colours, no icon
// and an empty label.
test.each([
  ['success', 'check', 'success', 'Success'],
  ['pending', 'clock', 'warning', 'Pending'],
  ['failed', 'x-close', 'error', 'Failed'],
  ['cancelled', 'x-close', 'error', 'Cancelled'],
  ['processing', undefined, 'warning', ''],
  [undefined, undefined, 'warning', ''],
])('a deposit with the status %s', (status, icon, variant, label) => {
  expect(depositStatus(status)).toEqual({ icon, variant, label });
});

// "Payment Received" mixes a clock with the success colour, and "Refund Processed" stands for the
// statuses without a case of their own. The label repeats the status.
test.each([
  ['Order Settled', 'check', 'success'],
  ['Order Processed', 'check', 'success'],
  ['Payment Received', 'clock', 'success'],
  ['Order Created', 'clock', 'warning'],
  ['Refund Processed', 'clock', 'warning'],
  ['Order Rejected', 'x-close', 'error'],
  ['Order Failed', 'x-close', 'error'],
])('an order of shares with the status %s', (status, icon, variant) => {
  expect(shareStatus(status)).toEqual({ icon, variant, label: status });
});

// Years and months may be numbers or strings. In the second row 1 × 12 + 6 gives 18 months, and
// the 15 days are dropped.
test.each<[FdTransaction['tenureParsed'], string]>([
  [{ years: 1, months: 0, days: 0 }, '12 months'],
  [{ years: '1', months: '6', days: '15' }, '18 months'],
  [{ months: 9 }, '9 months'],
  [{ years: 0, months: 0, days: 45 }, '45 days'],
  [{}, '--'],
  [undefined, '--'],
])('the tenure %j is %s', (tenureParsed, text) => {
  expect(formatTenure({ tenureParsed })).toBe(text);
});

describe('the date of fulfilment', () => {
  // Months count from zero, so this is 9 March 2026 at 18:00. The late hour matters: a date of the
  // same day parses to an earlier moment and must still be accepted.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 9, 18) }));

  const created = { title: 'Order Created', status: 'success' };
  const awaitingPayment = { created, paid: { title: 'Payment Received', status: 'inProgress' } };
  const awaitingShares = { created, processed: { title: 'Order Processed', status: 'inProgress' } };

  test.each([
    ['today', awaitingPayment, '03/09/2026', 'Mar 9, 2026'],
    ['yesterday', awaitingPayment, '03/08/2026', undefined],
    ['unreadable', awaitingPayment, 'soon', undefined],
    ['missing', awaitingPayment, undefined, undefined],
    ['of a paid order', awaitingShares, '03/12/2026', undefined],
    ['of an order without steps', undefined, '03/12/2026', undefined],
  ])('%s', (_, timeline, estimatedSettlementDate, date) => {
    expect(fulfilmentDate({ timeline, estimatedSettlementDate })).toBe(date);
  });
});
