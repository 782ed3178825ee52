import { useState } from 'react';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { useAction } from '@/hooks/useAction';
import { askBeforeTransfer } from '@/services/payments/beforeAnother';
import { bondOrders } from '../orders/bondOrders';
import { NeftInstructionsModal, REMINDER_TITLE } from './sheets/NeftInstructionsModal';

interface Props {
  /** Of the order's record, if there is one. */
  id?: string;
  amount?: number;
}

/** Shows again where to transfer the amount of an order, unless it may just have been paid online. */
export function TransferAccount({ id, amount }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const [open] = useAction(async () => {
    const record = id ? bondOrders.find(id) : undefined;
    if (!record || (await askBeforeTransfer(bondOrders, record))) setIsOpen(true);
  });
  return (
    <>
      <RegularButton size="S" style="secondary" label={REMINDER_TITLE} onPress={open} />
      <NeftInstructionsModal
        isOpen={isOpen}
        userAmount={amount}
        isReminder
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
