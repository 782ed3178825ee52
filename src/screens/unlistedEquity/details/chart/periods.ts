import dayjs from 'dayjs';
import type { UnlistedPricePoint } from '@/api/unlistedRecords';
import { parseDate } from '@/utils/dates';

export const PERIODS = ['1M', '3M', '1Y', '2Y', '3Y'] as const;
export type Period = (typeof PERIODS)[number];

/** The history is cut by calendar months, but the server counts the price change in days. */
export const PERIOD_LENGTHS: Readonly<Record<Period, { months: number; days: number }>> = {
  '1M': { months: 1, days: 30 },
  '3M': { months: 3, days: 90 },
  '1Y': { months: 12, days: 365 },
  '2Y': { months: 24, days: 730 },
  '3Y': { months: 36, days: 1095 },
};

export interface GraphPoint {
  /** "MM/DD/YYYY" */
  date: string;
  value: number;
  /** The start of that day, in epoch milliseconds. */
  time: number;
}

/** Points with an invalid date are dropped. */
export const toGraphPoints = (history: readonly UnlistedPricePoint[]): GraphPoint[] =>
  history.flatMap(({ tradeDate, price }) => {
    const time = parseDate(tradeDate, 'MM/DD/YYYY')?.valueOf();
    return time === undefined ? [] : { date: tradeDate, value: price, time };
  });

export function pointsInPeriod(points: readonly GraphPoint[], period: Period, now = dayjs()) {
  const cutOff = now.subtract(PERIOD_LENGTHS[period].months, 'month').valueOf();
  return points.filter(({ time }) => time > cutOff);
}
