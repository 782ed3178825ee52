import type { Dayjs } from 'dayjs';
import type { AssetRecord } from '@/api/bondRecords';
import { inIndia, parseDate } from '@/utils/dates';

export type SubscriptionWindow = 'PRE_BOOK' | 'BOOK_NOW' | 'DEAL_CLOSED';

type Schedule = Pick<AssetRecord, 'openDate' | 'closeDate' | 'marketStartTime' | 'marketEndTime'>;

/** `time` is "HH:mm". */
function onDay(day: Dayjs, time = ''): Dayjs | undefined {
  const [, hour, minute] = /^(\d{1,2}):(\d\d)/.exec(time) ?? [];
  return hour ? day.startOf('day').hour(Number(hour)).minute(Number(minute)) : undefined;
}

function isMarketOpen({ marketStartTime, marketEndTime }: Schedule, now: Dayjs): boolean {
  const start = onDay(now, marketStartTime);
  const end = onDay(now, marketEndTime)?.add(59, 'second');
  return !!start && !!end && !now.isBefore(start) && !now.isAfter(end);
}

/** By the device's clock, and the market's hours in India. Undefined if a date that would decide it is missing. */
export function subscriptionWindow(
  issue: Schedule,
  now = inIndia(),
): SubscriptionWindow | undefined {
  const opens = parseDate(issue.openDate, 'ISO');
  const closes = parseDate(issue.closeDate, 'ISO');
  if (opens?.isAfter(now)) return 'PRE_BOOK';
  if (closes?.isBefore(now)) return 'DEAL_CLOSED';
  if (!opens || !closes) return undefined;
  return isMarketOpen(issue, now) ? 'BOOK_NOW' : 'PRE_BOOK';
}
