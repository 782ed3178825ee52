/*
 * Tells the user about an earlier bid whose result was late or lost. The stage of the bid picks
 * the text and decides whether another bid may be started. The component doesn't change the stage
 * itself: it asks about the bid when it opens and sends a dismiss event on "Bid again", both
 * through the shared bids object.
 */
import { useEffect } from 'react';
import type { TransactionRecord } from '@/api/bondRecords';
import { SectionCard } from '@/components/bonds/SectionCard';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { WarningNotice } from '@/components/common/WarningNotice';
import type { Entry } from '@/services/journal/entries';
import type { Bid } from './bid';
import { bids } from './bids';

interface Props {
  bid: Bid & Entry;
  /** The user's bids for the issue. Absent unless they are up to date. */
  transactions?: readonly TransactionRecord[];
}

const AWAITED = {
  title: 'Your bid is not confirmed yet',
  text: 'It may still be under way, so you cannot place another one for now. You can leave this page: we will tell you the result, usually within a few minutes.',
};

const PLACED_LATE = {
  title: 'Your earlier bid has been placed',
  text: 'It is among your transactions. Bid again only if you want another one.',
};

/**
 * An absent list and an empty one mean different things: the first says that the bids could not be
 * checked, the second that they were and held nothing for this issue.
 */
function unconfirmed(transactions: Props['transactions']) {
  const title = 'We could not confirm your bid';
  if (!transactions) {
    return {
      title,
      text: 'It may have been placed, but we could not check your bids. Please look at your transactions before bidding again.',
    };
  }
  const text =
    transactions.length > 0
      ? 'It may have been placed. Please check the transactions below before bidding again.'
      : 'It may have been placed, but you have no transactions for this issue so far.';
  return { title, text };
}

/** Stands in for the steps of a bid while the user has to know about an earlier one. */
export function LateBidNotice({ bid: { id, stage }, transactions }: Props) {
  // Who opens the page need not wait for the next question.
  useEffect(() => void bids.ask(id), [id]);

  // These two stages get no button, because nextBid ignores a dismiss event until the bid is
  // unconfirmed or placed late.
  const isAwaited = stage === 'placing' || stage === 'sought';
  // Any other stage falls through to the unconfirmed text, so the bid passed in should be one that
  // findBlockingBid returns.
  const late = stage === 'placedLate' ? PLACED_LATE : unconfirmed(transactions);
  const { title, text } = isAwaited ? AWAITED : late;
  return (
    <SectionCard>
      <WarningNotice title={title} text={text}>
        {!isAwaited && (
          <RegularButton
            size="M"
            style="secondary"
            label="Bid again"
            onPress={() => void bids.receive(id, { type: 'dismiss' })}
          />
        )}
      </WarningNotice>
    </SectionCard>
  );
}
