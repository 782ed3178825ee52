import { type DateForm, formatDate } from './dates';

test.each<[unknown, DateForm, string, string]>([
  ['02/03/2026', 'MM/DD/YYYY', 'Do MMM YYYY', '3rd Feb 2026'],
  ['02/03/2026', 'DD/MM/YYYY', 'DD MMM YYYY', '02 Mar 2026'],
  ['21-12-2026', 'DD-MM-YYYY', 'Do MMMM YYYY', '21st December 2026'],
  ['2026-02-28', 'ISO', 'DD MMM YYYY, hh:mm A', '28 Feb 2026, 12:00 AM'],
  ['2026-02-28T14:30:00', 'ISO', 'DD MMM YYYY, hh:mm A', '28 Feb 2026, 02:30 PM'],
  ['2026-02-28 14:30:00', 'ISO', 'hh:mm A', '02:30 PM'],
  ['31-02-2026', 'DD-MM-YYYY', 'DD MMM YYYY', '--'],
  ['2026-02-31T14:30:00Z', 'ISO', 'DD MMM YYYY', '--'],
  ['13/01/2026', 'MM/DD/YYYY', 'DD MMM YYYY', '--'],
  ['soon', 'ISO', 'DD MMM YYYY', '--'],
  ['-', 'DD-MM-YYYY', 'DD MMM YYYY', '--'],
  ['', 'ISO', 'DD MMM YYYY', '--'],
  [undefined, 'ISO', 'DD MMM YYYY', '--'],
  [null, 'MM/DD/YYYY', 'DD MMM YYYY', '--'],
])('%s read as %s and shown as %s is %s', (value, form, shownAs, text) => {
  expect(formatDate(value, form, shownAs)).toBe(text);
});

test("a moment is shown in the phone's time", () => {
  const moment = new Date(2026, 0, 31, 9, 5);
  expect(formatDate(moment.toISOString(), 'ISO', 'DD MMM YYYY, hh:mm A')).toBe(
    '31 Jan 2026, 09:05 AM',
  );
});
