/*
 * Checks that the statements derived from each company's accounts are consistent within a year and
 * from one year to the next, and that the newest year changes on 1 October.
 */
import { newestYear, statements } from './accounts';
import { COMPANIES } from './securities';

test.each(COMPANIES.filter(({ accounts }) => accounts))(
  'the accounts of $name add up',
  (company) => {
    const { accounts } = company;
    const years = accounts ? statements(accounts) : [];
    for (const [index, { profitAndLoss, balanceSheet }] of years.entries()) {
      const profit = profitAndLoss['Profit after tax'];
      expect(profit + profitAndLoss.Tax).toBe(
        profitAndLoss['Total income'] - profitAndLoss['Total expenses'],
      );
      expect(balanceSheet['Total assets']).toBe(balanceSheet['Total equity and liabilities']);
      const reserves = balanceSheet['Reserves and surplus'];
      expect(reserves).toBeGreaterThan(0);
      // Years run from newest to oldest, so `index + 1` is the year before. The oldest year has
      // none and skips the check.
      const before = years[index + 1]?.balanceSheet['Reserves and surplus'];
      if (before !== undefined) expect(reserves - before).toBe(profit);
    }
    // Shareholdings are percentages; the comparison is approximate because fractions may not add
    // up exactly.
    expect(
      Object.values(company.holders ?? {}).reduce((sum, percent) => sum + percent, 0),
    ).toBeCloseTo(100);
  },
);

test.each([
  ['2026-09-30', 2025],
  ['2026-10-01', 2026],
])('on %s the accounts of %s are the newest', (day, year) => {
  expect(newestYear(Date.parse(day))).toBe(year);
});
