/*
 * Lays out the start of a list of orders as a section with a "See all" button. It knows nothing of
 * shares or deposits: the caller draws each row through renderRow and decides in onSeeAll where
 * the full list opens.
 */
import { Fragment, type ReactNode } from 'react';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Card, Divider } from '@/components/common/Card';
import { DashLine } from '@/components/common/text/DashLine';
import { useTheme } from '@/theme/ThemeContext';
import { Color } from '@/theme/tokens';
import { Section } from '../parts/Section';

/**
 * The rows are taken from the front without sorting, so the caller's order decides which two count
 * as the latest.
 */
const SHOWN_COUNT = 2;

interface Props<Item> {
  title?: string;
  transactions: readonly Item[];
  /**
   * Called while rendering, once for each shown item. The key is set on the Fragment around the
   * result.
   */
  renderRow(transaction: Item): ReactNode;
  onSeeAll(): void;
}

/** The first orders of a list, and the way to all of them. */
export function LatestTransactions<Item extends { orderId?: string }>({
  title = 'Transactions',
  transactions,
  renderRow,
  onSeeAll,
}: Props<Item>) {
  const { theme } = useTheme();
  return (
    <Section title={title}>
      <Card>
        {transactions.slice(0, SHOWN_COUNT).map((transaction, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the shares of a basket can have one order id
          <Fragment key={`${transaction.orderId}:${index}`}>
            {renderRow(transaction)}
            {index === 0 && (
              <DashLine dashWidth={2} strokeWidth={2} strokeColor={Color.Stroke.default[theme]} />
            )}
          </Fragment>
        ))}
        <Divider />
        <RegularButton size="M" style="secondary" label="See all" onPress={onSeeAll} />
      </Card>
    </Section>
  );
}
