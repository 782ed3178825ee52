import { dayOf, debitTimeOn, nextDebit } from './debitDates';

test.each([
  ['day', '31-12-2026', '01-01-2027'],
  ['week', '26-02-2027', '05-03-2027'],
  ['month', '15-12-2026', '15-01-2027'],
  ['month', '31-01-2027', '28-02-2027'],
] as const)('a debit every %s: after %s comes %s', (interval, day, next) => {
  expect(dayOf(nextDebit(debitTimeOn(day) ?? 0, interval))).toBe(next);
});

test.each(['31-02-2027', '2027-02-01', 'undefined', ''])('"%s" is not a valid date', (text) => {
  expect(debitTimeOn(text)).toBeUndefined();
});
