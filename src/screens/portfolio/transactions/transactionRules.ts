/*
 * Turns raw fields of deposits and share orders into what the transaction cards show. The
 * functions keep no state and answer missing or unknown input with a fallback instead of throwing.
 * Besides its argument, fulfilmentDate depends on the current day.
 */
import dayjs from 'dayjs';
import type { FdTransaction } from '@/api/FdService';
import type { UnlistedTransaction } from '@/api/unlistedRecords';
import { parseDate } from '@/utils/dates';
import { MISSING } from '@/utils/figures';

export interface StatusLook {
  icon?: 'check' | 'clock' | 'x-close';
  /** The colours of the pill. */
  variant: 'success' | 'warning' | 'error';
  /**
   * Empty for a deposit with an unknown status; for a share order it is the status itself.
   */
  label: string;
}

export function depositStatus(status: string | undefined): StatusLook {
  switch (status) {
    case 'success':
      return { icon: 'check', variant: 'success', label: 'Success' };
    case 'pending':
      return { icon: 'clock', variant: 'warning', label: 'Pending' };
    case 'failed':
      return { icon: 'x-close', variant: 'error', label: 'Failed' };
    case 'cancelled':
      return { icon: 'x-close', variant: 'error', label: 'Cancelled' };
    default:
      return { variant: 'warning', label: '' };
  }
}

/**
 * A missing status becomes the MISSING text, which then takes the default case: a clock in warning
 * colours.
 */
export function shareStatus(label = MISSING): StatusLook {
  switch (label) {
    case 'Order Processed':
    case 'Order Settled':
      return { icon: 'check', variant: 'success', label };
    case 'Payment Received':
      return { icon: 'clock', variant: 'success', label };
    case 'Order Rejected':
    case 'Order Failed':
      return { icon: 'x-close', variant: 'error', label };
    default:
      return { icon: 'clock', variant: 'warning', label };
  }
}

/** In whole months, or in days for a shorter deposit. */
export function formatTenure({ tenureParsed = {} }: FdTransaction): string {
  const { years = 0, months = 0, days = 0 } = tenureParsed;
  // Number is needed because the parts can be strings, and "6" would otherwise be appended instead
  // of added. Days count just when this total is zero: 45 days alone give "45 days".
  const total = Number(years) * 12 + Number(months);
  if (total > 0) return `${total} months`;
  return Number(days) > 0 ? `${days} days` : MISSING;
}

/** When the shares will arrive, while the order waits for its payment. */
export function fulfilmentDate({
  timeline = {},
  estimatedSettlementDate,
}: UnlistedTransaction): string | undefined {
  // Takes the first step in progress, in the order of the timeline's keys.
  const current = Object.values(timeline).find(({ status }) => status === 'inProgress');
  const date = parseDate(estimatedSettlementDate, 'MM/DD/YYYY');
  // Compares whole days, so a date of today still counts, whatever the hour. A missing or
  // unreadable date ends here as well.
  if (current?.title !== 'Payment Received' || !date || date.isBefore(dayjs(), 'day')) {
    return undefined;
  }
  return date.format('MMM D, YYYY');
}
