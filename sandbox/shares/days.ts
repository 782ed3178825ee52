import { DAY, usDate } from '../calendar';

/** Parses "MM/DD/YYYY" to the start of that day; undefined for an invalid date. */
export function readUsDate(text = ''): number | undefined {
  const [, month, day, year] = /^(\d\d)\/(\d\d)\/(\d{4})$/.exec(text) ?? [];
  const time = Date.parse(`${year}-${month}-${day}`);
  return Number.isNaN(time) || usDate(time) !== text ? undefined : time;
}

/** Skips Saturdays and Sundays. */
export function addWorkingDays(time: number, count: number): number {
  let later = time;
  for (let left = count; left > 0; ) {
    later += DAY;
    if (new Date(later).getUTCDay() % 6 !== 0) left -= 1;
  }
  return later;
}
