import type { BullionSubscriptionPlan } from '@/api/bullionRecords';

const INDIA = 5.5 * 60 * 60_000;
/** SIPs are debited at half past nine in India, by UTC at four. */
const DEBIT_HOUR = 4;

/** "26-12-2026": the day in India. */
export const dayOf = (time: number): string =>
  new Date(time + INDIA).toISOString().slice(0, 10).split('-').reverse().join('-');

/** When SIPs are debited on that day; undefined for a text that is no real date. */
export function debitTimeOn(day: string): number | undefined {
  const [date = 0, month = 0, year = 0] = day.split('-').map(Number);
  const time = Date.UTC(year, month - 1, date, DEBIT_HOUR);
  return time && dayOf(time) === day ? time : undefined;
}

/** The debit after this one. Monthly ones keep to the days that every month has. */
export function nextDebit(
  time: number,
  interval: BullionSubscriptionPlan['interval_type'],
): number {
  const next = new Date(time);
  const date = next.getUTCDate();
  if (interval === 'month') next.setUTCMonth(next.getUTCMonth() + 1, Math.min(date, 28));
  else next.setUTCDate(date + (interval === 'week' ? 7 : 1));
  return next.getTime();
}
