import { RegularButton } from '@/components/common/buttons/RegularButton';
import { UnconfirmedPaymentNotice } from '@/components/common/payment/UnconfirmedPaymentNotice';
import type { RazorpaySuccess } from '@/platform/sdk/razorpay';
import { MISSING } from '@/utils/figures';
import { SectionCard } from '../SectionCard';

const LABEL = 'Confirm payment';

interface Props {
  receipt: RazorpaySuccess;
  onConfirm(): void;
}

/** Takes the place of the state card, which would call the order not placed and invite another. */
export function UnconfirmedPayment({ receipt, onConfirm }: Props) {
  return (
    <SectionCard>
      <UnconfirmedPaymentNotice
        paymentId={receipt.razorpay_payment_id ?? MISSING}
        buttonLabel={LABEL}
      />
      <RegularButton size="M" label={LABEL} onPress={onConfirm} />
    </SectionCard>
  );
}
