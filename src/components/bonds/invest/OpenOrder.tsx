import { StyleSheet, View } from 'react-native';
import { AwaitedTransferNotice } from '@/components/common/payment/AwaitedTransferNotice';
import { UncertainPaymentNotice } from '@/components/common/payment/UncertainPaymentNotice';
import { UnconfirmedPaymentNotice } from '@/components/common/payment/UnconfirmedPaymentNotice';
import { UnconfirmedTransferNotice } from '@/components/common/payment/UnconfirmedTransferNotice';
import { useIsReadable } from '@/hooks/useIsReadable';
import type { OpenOrder as Order } from '../orders/standing';
import { SectionCard } from '../SectionCard';
import { TransferAccount } from '../transactions/TransferAccount';
import type { InvestFlow } from './investFlow';
import { PayableOrderNotice } from './PayableOrderNotice';

interface Props {
  order: Order;
  flow: InvestFlow;
}

/** Takes the place of the state card, which would call the order not placed and invite another. */
export function OpenOrder({ order, flow }: Props) {
  // It appears when it has loaded, perhaps under the second tap on whatever led to the page.
  const isReadable = useIsReadable(true, 0);
  return (
    <View style={!isReadable && styles.unread}>
      <SectionCard>
        {order.name === 'unconfirmed' && (
          <UnconfirmedPaymentNotice
            orderedAt={order.startedAt}
            paymentId={order.receipt.razorpay_payment_id}
            onConfirm={flow.confirmPayment}
          />
        )}
        {order.name === 'uncertain' && (
          <UncertainPaymentNotice
            orderedAt={order.startedAt}
            amount={order.userAmount}
            onDeny={flow.denyPayment}
          />
        )}
        {order.name === 'switching' && <UnconfirmedTransferNotice orderedAt={order.startedAt} />}
        {order.name === 'transfer' && (
          <AwaitedTransferNotice orderedAt={order.startedAt} amount={order.userAmount}>
            <TransferAccount id={order.id} amount={order.userAmount} />
          </AwaitedTransferNotice>
        )}
        {order.name === 'payable' && <PayableOrderNotice {...order} onPay={flow.payOrder} />}
      </SectionCard>
    </View>
  );
}

const styles = StyleSheet.create({ unread: { pointerEvents: 'none' } });
