import type { Dayjs, ManipulateType } from 'dayjs';

/** The first and the last day that can be chosen. */
export interface Limits {
  min?: Dayjs;
  max?: Dayjs;
}

type Unit = 'day' | 'month' | 'year';

/** Whether some of the day, month or year lies within the limits. */
export const isWithin = (date: Dayjs, { min, max }: Limits, unit: Unit): boolean =>
  !(min && date.isBefore(min, unit)) && !(max && date.isAfter(max, unit));

export function keepWithin(date: Dayjs, { min, max }: Limits): Dayjs {
  if (min?.isAfter(date, 'day')) return min;
  if (max?.isBefore(date, 'day')) return max;
  return date;
}

/** Every day of the weeks that the month touches, from Sunday on. */
export function daysOfWeeks(month: Dayjs): Dayjs[] {
  const first = month.startOf('month').startOf('week');
  const count = month.endOf('month').endOf('week').diff(first, 'day') + 1;
  return Array.from({ length: count }, (_, day) => first.add(day, 'day'));
}

const YEARS_WITHOUT_LIMIT = 100;

/** Newest first. Without limits they reach a lifetime back and as far ahead. */
export function yearsWithin({ min, max }: Limits, today: Dayjs): number[] {
  const last = max?.year() ?? today.year() + YEARS_WITHOUT_LIMIT;
  const first = min?.year() ?? Math.min(last, today.year()) - YEARS_WITHOUT_LIMIT;
  return Array.from({ length: last - first + 1 }, (_, place) => last - place);
}

const STEPS: Readonly<Record<string, [count: number, unit: ManipulateType]>> = {
  ArrowLeft: [-1, 'day'],
  ArrowRight: [1, 'day'],
  ArrowUp: [-1, 'week'],
  ArrowDown: [1, 'week'],
  PageUp: [-1, 'month'],
  PageDown: [1, 'month'],
};

/** Where a key leads from a day; undefined for a key that means nothing in a calendar. */
export function dayAfterKey(key: string, day: Dayjs, limits: Limits): Dayjs | undefined {
  const step = STEPS[key];
  return step && keepWithin(day.add(...step), limits);
}
