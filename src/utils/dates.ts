import dayjs, { type Dayjs } from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(advancedFormat); // "Do", the day with its ordinal
dayjs.extend(customParseFormat);

/** How a date is written in a server's answer; "ISO" with or without a time. */
export type DateForm = 'MM/DD/YYYY' | 'DD-MM-YYYY' | 'DD/MM/YYYY' | 'YYYY-MM-DD' | 'ISO';

/** The date in a server's text, in the phone's time; undefined when it is missing or no real date. */
export function readDate(value: unknown, form: DateForm): Dayjs | undefined {
  if (typeof value !== 'string') return undefined;

  if (form === 'ISO') {
    // Read alone, 31 February would quietly become 3 March.
    const isRealDay = readDate(value.slice(0, 10), 'YYYY-MM-DD') !== undefined;
    const date = dayjs(value);
    return isRealDay && date.isValid() ? date : undefined;
  }

  const date = dayjs(value, form, true);
  return date.isValid() ? date : undefined;
}

/** `formatDate('12/25/2026', 'MM/DD/YYYY', 'Do MMM YYYY')` is "25th Dec 2026"; "--" without a date. */
export function formatDate(value: unknown, form: DateForm, shownAs: string): string {
  return readDate(value, form)?.format(shownAs) ?? '--';
}
