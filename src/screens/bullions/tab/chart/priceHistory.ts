import dayjs from 'dayjs';
import type { BullionPricePoint } from '@/api/bullionRecords';

const HOUR = 60 * 60_000;
const DAY = 24 * HOUR;
/** How much of a period the prices must cover, for holidays and late data. */
const MIN_COVERAGE = 0.8;

export const PERIODS = ['1W', '1M', '1Y', '3Y', '5Y'] as const;
export type Period = (typeof PERIODS)[number];

/** `interval` is the time between two points of the line, in milliseconds. */
const PERIOD_LENGTHS = {
  '1W': { count: 1, unit: 'week', interval: HOUR },
  '1M': { count: 1, unit: 'month', interval: DAY },
  '1Y': { count: 1, unit: 'year', interval: DAY },
  '3Y': { count: 3, unit: 'year', interval: 3 * DAY },
  '5Y': { count: 5, unit: 'year', interval: 5 * DAY },
} as const;

export interface PricePoint {
  value: number;
  /** In epoch milliseconds. */
  time: number;
}

/** The oldest point comes first. Points with an invalid date are dropped. */
export const toPricePoints = (history: readonly BullionPricePoint[]): PricePoint[] =>
  history
    .map(({ date_time, buy_pretax }) => ({ value: buy_pretax, time: dayjs(date_time).valueOf() }))
    .filter(({ time }) => !Number.isNaN(time))
    .sort((a, b) => a.time - b.time);

export function filterPricesByPeriod(
  points: readonly PricePoint[],
  period: Period,
  now = dayjs(),
): PricePoint[] {
  const { count, unit, interval } = PERIOD_LENGTHS[period];
  const cutOff = now.subtract(count, unit).valueOf();
  return thinOut(
    points.filter(({ time }) => time > cutOff),
    interval,
  );
}

/**
 * Keeps one point per interval, besides the first, the highest and the lowest. The chart spaces its
 * points evenly, so the hourly ones of the last week would take up most of a month.
 */
function thinOut(points: readonly PricePoint[], interval: number): PricePoint[] {
  const values = points.map(({ value }) => value);
  const kept = [0, values.indexOf(Math.max(...values)), values.indexOf(Math.min(...values))];
  const intervalOf = (point?: PricePoint) => point && Math.floor(point.time / interval);
  return points.filter(
    (point, index) => kept.includes(index) || intervalOf(point) !== intervalOf(points[index + 1]),
  );
}

/**
 * How much the price has changed over a period, in percent. Undefined if the history is too short:
 * the change of a week must not pass for that of a year.
 */
export function changeOver(
  points: readonly PricePoint[],
  period: Period,
  now = dayjs(),
): number | undefined {
  const [first] = points;
  const last = points.at(-1);
  if (!first?.value || !last) return 0;
  const { count, unit } = PERIOD_LENGTHS[period];
  const length = now.diff(now.subtract(count, unit));
  if (now.valueOf() - first.time < length * MIN_COVERAGE) return undefined;
  return ((last.value - first.value) / first.value) * 100;
}
