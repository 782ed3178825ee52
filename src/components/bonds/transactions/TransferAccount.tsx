import { useState, useSyncExternalStore } from 'react';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { NeftInstructionsModal } from '../invest/sheets/NeftInstructionsModal';
import { isPaidByTransfer, onSignedOrdersChange } from '../invest/signedOrders';

interface Props {
  orderId: string;
  amount?: number;
}

/** Shows again where to transfer the amount of an order. Nothing for an order that is paid otherwise. */
export function TransferAccount({ orderId, amount }: Props) {
  const isByTransfer = useSyncExternalStore(onSignedOrdersChange, () => isPaidByTransfer(orderId));
  const [isOpen, setIsOpen] = useState(false);
  if (!isByTransfer) return null;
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
        userAmount={amount}
        isReminder
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
