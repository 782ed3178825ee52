import dayjs from 'dayjs';
import { formatDate } from '@/utils/dates';
import type { SipMode } from '../sipMode';
import { getNextOccurrence } from './getNextOccurrence';

/** The start date until the user chooses another. A daily SIP has none to choose. */
export function defaultStartDate(mode: SipMode, today = dayjs()): string | undefined {
  if (mode === 'daily') return undefined;
  return getNextOccurrence(mode === 'weekly' ? 'week' : 'month', today.format('DD-MM-YYYY'), today);
}

/** When the first instalments fall. */
export function firstInstalmentNote(
  mode: SipMode,
  startDate: string | undefined,
  today = dayjs(),
): string {
  if (!startDate || startDate === today.format('DD-MM-YYYY')) {
    return 'You will start investing today';
  }
  const day = (format: string) => formatDate(startDate, 'DD-MM-YYYY', format);
  return mode === 'weekly'
    ? `First instalment today, followed by every ${day('dddd')}`
    : `First instalment today, and then on the ${day('Do')} every month`;
}
