import { DAY, dayOf } from '../calendar';

export const addDays = (time: number, days: number): number => time + days * DAY;

/** The same day in another month. Days after the 28th can overflow into the next month. */
export function addMonths(day: number, months: number): number {
  const date = new Date(day);
  return date.setUTCMonth(date.getUTCMonth() + months);
}

/**
 * The first "MM-DD" at least `monthsAhead` months from now (negative for the past). Keeps seeded
 * dates at a stable distance from today without changing their day of the year.
 */
export function yearly(monthAndDay: string, monthsAhead: number, now = Date.now()): number {
  const earliest = addMonths(dayOf(now), monthsAhead);
  const year = new Date(earliest).getUTCFullYear();
  const day = Date.parse(`${year}-${monthAndDay}`);
  return day >= earliest ? day : addMonths(day, 12);
}
