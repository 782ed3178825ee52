import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import { parseDate } from '@/utils/dates';

dayjs.extend(relativeTime);

const RECENT_DAYS = 15;

/** "3 days ago" for recent news, else "05 Mar 2027". Empty without a valid time. */
export function newsDate(publishDate: string | number | undefined, now = dayjs()): string {
  const date = parseDate(Math.trunc(Number(publishDate)), 'ISO');
  if (!date) return '';
  return now.diff(date, 'day') < RECENT_DAYS ? date.from(now) : date.format('DD MMM YYYY');
}
