import type { BullionSubscriptionPlan } from '@/api/bullionRecords';

const IST_OFFSET_MS = 5.5 * 60 * 60_000;
/** SIPs are debited at 09:30 IST, which is 04:00 UTC. */
const DEBIT_HOUR_UTC = 4;

/** The date in IST, as "26-12-2026". */
export const dayOf = (time: number): string =>
  new Date(time + IST_OFFSET_MS).toISOString().slice(0, 10).split('-').reverse().join('-');

/** The debit time on that day; undefined for an invalid date. */
export function debitTimeOn(day: string): number | undefined {
  const [date = 0, month = 0, year = 0] = day.split('-').map(Number);
  const time = Date.UTC(year, month - 1, date, DEBIT_HOUR_UTC);
  return time && dayOf(time) === day ? time : undefined;
}

/** The next debit time. Monthly debits are capped at the 28th, which every month has. */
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
