import type { UnlistedTransaction } from '@/api/unlistedRecords';
import { PageList } from '@/components/common/lists/PageList';
import { TransactionCard } from '@/components/unlistedEquity/transactions/TransactionCard';
import { sortNewestFirst } from '@/utils/sortNewestFirst';

const CARD_HEIGHT = 240;

/** All of these orders of unlisted shares, newest first. */
export function PortfolioEquityTransaction({
  transactions,
}: {
  transactions: readonly UnlistedTransaction[];
}) {
  return (
    <PageList
      data={sortNewestFirst(transactions).filter(({ orderId }) => orderId)}
      estimatedRowHeight={CARD_HEIGHT}
      // The shares of a basket can have one order id.
      keyExtractor={({ orderId, ISIN }) => `${orderId}:${ISIN}`}
      renderItem={(order, index) => <TransactionCard transaction={order} index={index} />}
    />
  );
}
