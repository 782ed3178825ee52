import dayjs from 'dayjs';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { WarningNotice } from '@/components/common/WarningNotice';
import { formatMoney } from '../formatMoney';

interface Props {
  userAmount?: number;
  startedAt: number;
  onPay(): void;
}

export function PayableOrderNotice({ userAmount, startedAt, onPay }: Props) {
  const amount = userAmount ? formatMoney(userAmount) : 'for it';
  return (
    <>
      <WarningNotice
        title="Your order awaits its payment"
        text={`Ordered at ${dayjs(startedAt).format('hh:mm a')}. Pay ${amount} today to complete it. Tomorrow the price may be different, and you would have to order and sign again.`}
      />
      <RegularButton size="M" label="Continue to payment" onPress={onPay} />
    </>
  );
}
