import { useState } from 'react';
import type { UnlistedTransaction } from '@/api/unlistedRecords';
import { Touchable } from '@/components/common/Touchable';
import { legacyColors } from '@/theme/palette';
import { Text, TextStyles } from '@/theme/typography';
import { BasketDiversifiedTransactionModal } from './BasketDiversifiedTransactionModal';
import { OrderCard, type OrderCardProps } from './OrderCard';

interface Props extends Omit<OrderCardProps, 'action'> {
  /** Offers the order's breakup over the basket's shares. */
  isBasket?: boolean;
}

/** An order of unlisted shares. It brings its own margins. */
export function TransactionCard({ isBasket, ...card }: Props) {
  const members = card.transaction.basketTxns ?? [];
  return (
    <OrderCard {...card} action={isBasket && members.length > 0 && <Breakup members={members} />} />
  );
}

function Breakup({ members }: { members: UnlistedTransaction[] }) {
  // Undefined until first opened, so that a long list doesn't mount a sheet for every card.
  const [isOpen, setIsOpen] = useState<boolean>();
  return (
    <>
      <Touchable hitSlop={12} onPress={() => setIsOpen(true)}>
        <Text
          defaultStyle={TextStyles.Compact.Semibold.S}
          style={{ color: legacyColors.secondary }}
        >
          Breakup
        </Text>
      </Touchable>
      {isOpen !== undefined && (
        <BasketDiversifiedTransactionModal
          transactions={members}
          isBasketTransactionModal={isOpen}
          setIsBasketTransactionModal={setIsOpen}
        />
      )}
    </>
  );
}
