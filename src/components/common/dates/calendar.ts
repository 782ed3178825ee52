import type { Dayjs, ManipulateType } from 'dayjs';

/** The first and the last day that can be chosen. */
export interface Limits {
  min?: Dayjs;
  max?: Dayjs;
}

type Unit = 'day' | 'month' | 'year';

/** Whether the day, month or year overlaps the limits. */
export const isWithin = (date: Dayjs, { min, max }: Limits, unit: Unit): boolean =>
  !(min && date.isBefore(min, unit)) && !(max && date.isAfter(max, unit));

export function clampDate(date: Dayjs, { min, max }: Limits): Dayjs {
  if (min?.isAfter(date, 'day')) return min;
  if (max?.isBefore(date, 'day')) return max;
  return date;
}

/** All days of the weeks that overlap the month, starting on Sunday. */
export function daysOfWeeks(month: Dayjs): Dayjs[] {
  const first = month.startOf('month').startOf('week');
  const count = month.endOf('month').endOf('week').diff(first, 'day') + 1;
  return Array.from({ length: count }, (_, day) => first.add(day, 'day'));
}

const YEARS_WITHOUT_LIMIT = 100;

/** Newest first. A missing limit defaults to 100 years back or ahead. */
export function yearsWithin({ min, max }: Limits, today: Dayjs): number[] {
  const last = max?.year() ?? today.year() + YEARS_WITHOUT_LIMIT;
  const first = min?.year() ?? Math.min(last, today.year()) - YEARS_WITHOUT_LIMIT;
  return Array.from({ length: last - first + 1 }, (_, index) => last - index);
}

const STEPS: Readonly<Record<string, [count: number, unit: ManipulateType]>> = {
  ArrowLeft: [-1, 'day'],
  ArrowRight: [1, 'day'],
  ArrowUp: [-1, 'week'],
  ArrowDown: [1, 'week'],
  PageUp: [-1, 'month'],
  PageDown: [1, 'month'],
};

/** The day a key press moves to; undefined for unhandled keys. */
export function dayAfterKey(key: string, day: Dayjs, limits: Limits): Dayjs | undefined {
  const step = STEPS[key];
  return step && clampDate(day.add(...step), limits);
}
