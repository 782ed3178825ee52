import { useState } from 'react';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { NeftInstructionsModal } from '../invest/sheets/NeftInstructionsModal';

/** Shows again where to transfer the amount of an order. */
export function TransferAccount({ amount }: { amount?: number }) {
  const [isOpen, setIsOpen] = useState(false);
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
