import { UPI_LIMIT } from '@/components/common/payment/upiLimit';

export type PaymentMode = 'upi' | 'nb' | 'neft';

export const PAYMENT_MODE_LABELS: Readonly<Record<PaymentMode, string>> = {
  upi: 'UPI',
  nb: 'Net Banking',
  neft: 'NEFT/RTGS',
};

/** In the order in which they are listed. The first is the default. */
export function offeredModes(amount: number, isRfqUser: boolean): [PaymentMode, ...PaymentMode[]] {
  if (isRfqUser) return ['neft'];
  return amount < UPI_LIMIT ? ['upi', 'nb', 'neft'] : ['nb', 'neft'];
}
