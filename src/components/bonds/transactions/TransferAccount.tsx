import { useState, useSyncExternalStore } from 'react';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { NeftInstructionsModal } from '../invest/sheets/NeftInstructionsModal';
import { onSignedOrdersChange, paymentWayOf } from '../invest/signedOrders';

interface Props {
  orderId: string;
  amount?: number;
  /** The host counts the order as placed, although its payment is awaited. */
  isPlaced: boolean;
}

/** Shows again where to transfer the amount of an order. Nothing for an order that is paid otherwise. */
export function TransferAccount({ orderId, amount, isPlaced }: Props) {
  const paidBy = useSyncExternalStore(onSignedOrdersChange, () => paymentWayOf(orderId));
  const [isOpen, setIsOpen] = useState(false);
  // On another phone, only the choice of a transfer can have placed an unpaid order.
  const isByTransfer = paidBy ? paidBy === 'transfer' : isPlaced;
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
