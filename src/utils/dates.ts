import dayjs, { type Dayjs } from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import utc from 'dayjs/plugin/utc';
import { MISSING } from './figures';

dayjs.extend(advancedFormat); // "Do", the day with its ordinal
dayjs.extend(customParseFormat);
dayjs.extend(utc);

type DayFormat = 'MM/DD/YYYY' | 'DD-MM-YYYY' | 'DD/MM/YYYY' | 'YYYY-MM-DD';

/** "ISO" accepts a date with or without a time, and a number as epoch milliseconds. */
export type InputFormat = DayFormat | DayFormat[] | 'ISO';

/** The KYC flow saves a date of birth in the first format, the profile form in the second. */
export const BIRTH_DATE_FORMATS: DayFormat[] = ['DD-MM-YYYY', 'YYYY-MM-DD'];

const INDIA_OFFSET_MIN = 330;

/** The hosts' clock. Prices and markets go by India's day, also for a customer abroad. */
export const inIndia = (time?: number): Dayjs => dayjs(time).utcOffset(INDIA_OFFSET_MIN);

/** Parses strictly, in local time. Undefined for a missing or invalid date, never today. */
export function parseDate(value: unknown, format: InputFormat): Dayjs | undefined {
  let date: Dayjs | undefined;
  if (typeof value === 'number') {
    if (format === 'ISO' && value > 0) date = dayjs(value);
  } else if (typeof value === 'string') {
    if (format !== 'ISO') date = dayjs(value, format, true);
    // The default parser would roll 31 February over into March, so the day is checked first.
    else if (parseDate(value.slice(0, 10), 'YYYY-MM-DD')) date = dayjs(value);
  }
  return date?.isValid() ? date : undefined;
}

/** `formatDate('12/25/2026', 'MM/DD/YYYY', 'Do MMM YYYY')` is "25th Dec 2026". */
export function formatDate(value: unknown, input: InputFormat, output: string): string {
  return parseDate(value, input)?.format(output) ?? MISSING;
}
