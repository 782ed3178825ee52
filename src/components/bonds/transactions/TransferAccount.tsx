import { useState, useSyncExternalStore } from 'react';
import type { TransactionRecord } from '@/api/bondRecords';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { NeftInstructionsModal } from '../invest/sheets/NeftInstructionsModal';
import { bondOrders } from '../orders/bondOrders';
import { awaitsTransfer, type HostOrders } from '../orders/standing';

interface Props {
  order: TransactionRecord;
  host: HostOrders;
}

/** Shows again where to transfer the amount of an order. Nothing for an order that is paid otherwise. */
export function TransferAccount({ order, host }: Props) {
  const records = useSyncExternalStore(bondOrders.onChange, bondOrders.list);
  const [isOpen, setIsOpen] = useState(false);
  if (!awaitsTransfer(order, records, host)) return null;
  return (
    <>
      <RegularButton
        size="S"
        style="secondary"
        label="Where to transfer the amount"
        onPress={() => setIsOpen(true)}
      />
      <NeftInstructionsModal
        isOpen={isOpen}
        userAmount={order.amountBreakup?.amount}
        isReminder
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
