import { formatDate, inIndia } from '@/utils/dates';
import type { SipMode } from '../sipMode';
import { getNextOccurrence } from './getNextOccurrence';

/** The same weekday or day of the month as `date`, counted from today: a form may stay open for days. */
export function upcomingDate(mode: SipMode, date: string, today = inIndia()): string | undefined {
  if (mode === 'daily') return undefined;
  return getNextOccurrence(mode === 'weekly' ? 'week' : 'month', date, today);
}

/** The start date until the user chooses another. A daily SIP has none to choose. */
export const defaultStartDate = (mode: SipMode, today = inIndia()): string | undefined =>
  upcomingDate(mode, today.format('DD-MM-YYYY'), today);

/** When the first instalments fall. */
export function firstInstalmentNote(
  mode: SipMode,
  startDate: string | undefined,
  today = inIndia(),
): string {
  if (!startDate || startDate === today.format('DD-MM-YYYY')) {
    return 'You will start investing today';
  }
  const day = (format: string) => formatDate(startDate, 'DD-MM-YYYY', format);
  return mode === 'weekly'
    ? `First instalment today, followed by every ${day('dddd')}`
    : `First instalment today, and then on the ${day('Do')} every month`;
}
