import { DAY, usDate } from '../calendar';

/** The start of the day in a text "MM/DD/YYYY", if there is such a day. */
export function readUsDate(text = ''): number | undefined {
  const [, month, day, year] = /^(\d\d)\/(\d\d)\/(\d{4})$/.exec(text) ?? [];
  const time = Date.parse(`${year}-${month}-${day}`);
  return Number.isNaN(time) || usDate(time) !== text ? undefined : time;
}

/** So many working days later; Saturdays and Sundays are none. */
export function addWorkingDays(time: number, count: number): number {
  let later = time;
  for (let left = count; left > 0; ) {
    later += DAY;
    if (new Date(later).getUTCDay() % 6 !== 0) left -= 1;
  }
  return later;
}
