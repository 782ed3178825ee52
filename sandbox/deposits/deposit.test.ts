/*
 * Checks the interest, maturity and net worth of deposits against amounts worked out by hand, and
 * the top rate among the issuers.
 */
import { type Deposit, interestOf, maturityOf, netWorthOf } from './deposit';
import { ISSUERS } from './issuers';

const start = new Date(2024, 0, 31).getTime();
const deposit: Deposit = {
  orderId: 'PVM1',
  product: 'UTKSIN',
  amount: 100_000,
  months: 12,
  rate: 8,
  createdAt: start,
  paidAt: start,
};
/**
 * Measured rather than assumed, since this term contains 29 February and so lasts 366 days.
 */
const year = maturityOf(deposit).valueOf() - start;

// At 8% a year each quarter multiplies the amount by 1.02, so four quarters give 1.02 ** 4 =
// 1.08243216.
test.each([
  ['on the first day', 0, 0],
  ['after a quarter', 1 / 4, 2000],
  ['at maturity', 1, 8243.22],
  ['long after maturity', 3, 8243.22],
])('interest %s', (_, elapsed, interest) => {
  expect(interestOf(deposit, start + elapsed * year)).toBe(interest);
});

test('a deposit maturing in a shorter month ends on its last day', () => {
  expect(maturityOf({ ...deposit, months: 1 }).format('YYYY-MM-DD')).toBe('2024-02-29');
});

test('net worth counts only active deposits', () => {
  const others: Partial<Deposit>[] = [
    {},
    { paidAt: undefined },
    { ended: 'failed' },
    { months: 3 },
  ];
  const deposits = others.map((overrides) => ({ ...deposit, ...overrides }));
  // Only the unchanged deposit counts; the three-month one has matured. Two quarters earn 4.04%.
  expect(netWorthOf(deposits, start + year / 2)).toEqual({
    totalInvestedAmount: { amount: 100_000 },
    totalInterestEarned: { amount: 4040 },
    currentAmount: { amount: 104_040 },
  });
});

test('the best offer pays what the app promises', () => {
  const best = ISSUERS.flatMap(({ rates, seniors, women = 0 }) =>
    rates.map(([, returns]) => returns + seniors + women),
  );
  // Uttarkashi's 8.7 plus 0.5 for seniors.
  expect(Math.max(...best)).toBe(9.2);
});
