import { formatDate } from '@/utils/dates';
import { MISSING } from '@/utils/figures';
import type { SipMode } from '../sipMode';

const DAY_FORMATS: Record<SipMode, string> = {
  daily: '[Everyday]',
  weekly: '[Every] dddd',
  monthly: 'Do [of every month]',
};

/**
 * On which days a SIP is debited, and when next. The date is "-" if no payment is due. The mode is
 * unknown once the plan is no longer on offer.
 */
export function getPaymentSchedule(nextSipDate: string | undefined, mode: SipMode | undefined) {
  const format = (output: string) => formatDate(nextSipDate, 'DD-MM-YYYY', output);
  return {
    paymentDay: mode ? format(DAY_FORMATS[mode]) : MISSING,
    nextPayment: format('DD MMM YYYY'),
  };
}
