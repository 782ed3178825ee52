import { RegularButton } from '@/components/common/buttons/RegularButton';
import { WarningNotice } from '@/components/common/WarningNotice';
import { orderedOn } from '@/services/payments/orderedOn';
import { formatRupees } from '@/utils/money';

interface Props {
  userAmount?: number;
  startedAt: number;
  onPay(): void;
}

export function PayableOrderNotice({ userAmount, startedAt, onPay }: Props) {
  const amount = userAmount ? formatRupees(userAmount) : 'for it';
  return (
    <>
      <WarningNotice
        title="Your order awaits its payment"
        text={`${orderedOn(startedAt)}Pay ${amount} today to complete it. Tomorrow the price may be different, and you would have to order and sign again.`}
      />
      <RegularButton size="M" label="Continue to payment" onPress={onPay} />
    </>
  );
}
