import { BIRTH_DATE_FORMATS, formatDate, type InputFormat, inIndia } from './dates';

test.each<[unknown, InputFormat, string, string]>([
  ['02/03/2026', 'MM/DD/YYYY', 'Do MMM YYYY', '3rd Feb 2026'],
  ['02/03/2026', 'DD/MM/YYYY', 'DD MMM YYYY', '02 Mar 2026'],
  ['21-12-2026', 'DD-MM-YYYY', 'Do MMMM YYYY', '21st December 2026'],
  ['2026-02-28', 'ISO', 'DD MMM YYYY, hh:mm A', '28 Feb 2026, 12:00 AM'],
  ['2026-02-28T14:30:00', 'ISO', 'DD MMM YYYY, hh:mm A', '28 Feb 2026, 02:30 PM'],
  ['2026-02-28 14:30:00', 'ISO', 'hh:mm A', '02:30 PM'],
  ['2025-03-05T14:30:00', 'ISO', 'DD MMM, YYYY - hh:mm a', '05 Mar, 2025 - 02:30 pm'],
  ['11-06-2025', 'DD-MM-YYYY', 'dddd [the] Do', 'Wednesday the 11th'],
  ['09-05-1990', BIRTH_DATE_FORMATS, 'DD/MM/YYYY', '09/05/1990'],
  ['1990-05-09', BIRTH_DATE_FORMATS, 'DD/MM/YYYY', '09/05/1990'],
  ['05/09/1990', BIRTH_DATE_FORMATS, 'DD/MM/YYYY', '--'],
  ['31-02-2026', 'DD-MM-YYYY', 'DD MMM YYYY', '--'],
  ['2026-02-31T14:30:00Z', 'ISO', 'DD MMM YYYY', '--'],
  ['13/01/2026', 'MM/DD/YYYY', 'DD MMM YYYY', '--'],
  ['soon', 'ISO', 'DD MMM YYYY', '--'],
  ['-', 'DD-MM-YYYY', 'DD MMM YYYY', '--'],
  ['', 'ISO', 'DD MMM YYYY', '--'],
  [undefined, 'ISO', 'DD MMM YYYY', '--'],
  [0, 'ISO', 'DD MMM YYYY', '--'],
  [Number.NaN, 'ISO', 'DD MMM YYYY', '--'],
  [null, 'MM/DD/YYYY', 'DD MMM YYYY', '--'],
])('%p parsed as %s and formatted as %s is %s', (value, input, output, text) => {
  expect(formatDate(value, input, output)).toBe(text);
});

const instant = new Date(2026, 0, 31, 9, 5);

test.each([instant.toISOString(), instant.getTime()])('shows %p in local time', (value) => {
  expect(formatDate(value, 'ISO', 'DD MMM YYYY, hh:mm A')).toBe('31 Jan 2026, 09:05 AM');
});

test.each([
  ['2026-12-29T18:29:59Z', '12/29/2026 23:59', '2026-12-28T18:30:00.000Z'],
  ['2026-12-29T18:30:00Z', '12/30/2026 00:00', '2026-12-29T18:30:00.000Z'],
])('%s is %s in India, wherever the phone is', (time, text, startOfDay) => {
  const there = inIndia(Date.parse(time));
  expect(there.format('MM/DD/YYYY HH:mm')).toBe(text);
  expect(there.startOf('day').toISOString()).toBe(startOfDay);
});
