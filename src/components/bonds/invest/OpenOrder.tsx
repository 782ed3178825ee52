import { StyleSheet, View } from 'react-native';
import { AwaitedTransferNotice } from '@/components/common/payment/AwaitedTransferNotice';
import { PaymentNotice } from '@/components/common/payment/PaymentNotice';
import { useIsReadable } from '@/hooks/useIsReadable';
import type { Entry } from '@/services/journal/entries';
import { type AssetOrder, isUnclear } from '@/services/payments/assetOrders';
import type { BondOrder } from '../orders/bondOrder';
import { amountOf } from '../orders/standing';
import { SectionCard } from '../SectionCard';
import type { InvestFlow } from './investFlow';
import { TransferAccount } from './TransferAccount';

interface Props {
  order: AssetOrder<BondOrder & Entry>;
  flow: InvestFlow;
}

/** What the user has to know of an order before placing another. */
export function OpenOrder({ order: { standing, record, listed, isOvertaken }, flow }: Props) {
  const orderedAt = record?.startedAt;
  const amount = record ? amountOf(record) : listed?.amount;
  // It appears when it has loaded, perhaps under the second tap on whatever led to the page.
  const isReadable = useIsReadable(true, 0);
  return (
    <View style={!isReadable && styles.unread}>
      <SectionCard>
        {record && isUnclear(standing) && (
          <PaymentNotice
            payment={record}
            orderedAt={orderedAt}
            onConfirm={flow.confirmPayment}
            onDeny={flow.denyPayment}
          />
        )}
        {standing === 'transfer' && (
          <AwaitedTransferNotice
            orderedAt={orderedAt ?? listed?.orderedAt}
            amount={amount}
            isOvertaken={isOvertaken}
          >
            <TransferAccount id={record?.id} amount={amount} />
          </AwaitedTransferNotice>
        )}
      </SectionCard>
    </View>
  );
}

const styles = StyleSheet.create({ unread: { pointerEvents: 'none' } });
