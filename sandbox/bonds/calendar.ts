import { DAY, dayOf } from '../calendar';

export const addDays = (time: number, days: number): number => time + days * DAY;

/** The same day of another month. Days past the 28th don't exist in every month. */
export function addMonths(day: number, months: number): number {
  const date = new Date(day);
  return date.setUTCMonth(date.getUTCMonth() + months);
}

/**
 * The first "MM-DD" that lies at least so many months ahead (or back). So things stay as far away as
 * they were meant to be, while their day of the year never moves.
 */
export function yearly(monthAndDay: string, monthsAhead: number, now = Date.now()): number {
  const earliest = addMonths(dayOf(now), monthsAhead);
  const year = new Date(earliest).getUTCFullYear();
  const day = Date.parse(`${year}-${monthAndDay}`);
  return day >= earliest ? day : addMonths(day, 12);
}
