import { RegularButton } from '@/components/common/buttons/RegularButton';
import { WarningNotice } from '@/components/common/WarningNotice';
import { formatMoney } from '../formatMoney';

interface Props {
  userAmount?: number;
  onPay(): void;
}

export function PayableOrderNotice({ userAmount, onPay }: Props) {
  const amount = userAmount ? formatMoney(userAmount) : 'for it';
  return (
    <>
      <WarningNotice
        title="Your order awaits its payment"
        text={`Pay ${amount} today to complete it. Tomorrow the price may be different, and you would have to order and sign again.`}
      />
      <RegularButton size="M" label="Continue to payment" onPress={onPay} />
    </>
  );
}
