import type { PaymentMode } from '../paymentModes';

interface Props {
  isOpen: boolean;
  userAmount?: number;
  rfqCugUser?: boolean;
  onClose(result: { paymentMode: PaymentMode | 'close' }): void;
}

export function SelectPaymentModal(_: Props) {
  return null;
}
