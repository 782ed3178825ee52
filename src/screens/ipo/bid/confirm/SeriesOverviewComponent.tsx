/*
 * Shows what the user is about to bid for and hands the request on when the button is pressed. The
 * subscription window gives the button its label and perhaps a hint. A hint or a missing consent
 * is an obstacle, which disables the button and is spelled out below it. The progress of the
 * request comes back through the placement, and while that isn't "ready" the step is locked.
 */
import { useState } from 'react';
import type { AssetRecord, IpoSeries } from '@/api/bondRecords';
import type { IpoBidRequest } from '@/api/NcdIpoService';
import { isOnline } from '../../series';
import { BidButton } from '../BidButton';
import { ButtonHint } from '../ButtonHint';
import { StepHeader } from '../StepHeader';
import { BidConsent } from './BidConsent';
import { ConfirmationTable } from './ConfirmationTable';
import { bidRequest } from './placeBid';
import { type SubscriptionWindow, subscriptionWindow } from './subscriptionWindow';
import type { Placement } from './useBidPlacement';

interface Props {
  selectedSeries: readonly IpoSeries[];
  assetDetails: AssetRecord;
  upiId: string;
  placement: Placement['name'];
  subscribeNow(request: IpoBidRequest): void;
  /**
   * The literal type allows one way out of this step, back to step 3.
   */
  setCurrentStep(step: 3): void;
}

/** The button for each subscription window. One with a hint is disabled. */
const BUTTONS: Record<SubscriptionWindow | 'NO_DATES', { label: string; hint?: string }> = {
  PRE_BOOK: { label: 'Pre-Book Now' },
  BOOK_NOW: { label: 'Subscribe Now' },
  DEAL_CLOSED: { label: 'Deal Expired', hint: 'This issue has closed and takes no more bids.' },
  NO_DATES: { label: 'Deal Expired', hint: 'This issue is not taking bids at the moment.' },
};

const NO_CONSENT = 'Please accept the terms to place your bid.';

/** The last step of a bid: shows what was chosen, and places it. */
export function SeriesOverviewComponent({
  selectedSeries,
  assetDetails,
  upiId,
  placement,
  subscribeNow,
  setCurrentStep,
}: Props) {
  // Judged once when the step opens, so the label doesn't change while the user looks at it. An
  // issue without a window gets the disabled NO_DATES button.
  const [button] = useState(() => BUTTONS[subscriptionWindow(assetDetails) ?? 'NO_DATES']);
  // Starts as given. An offline bid shows no checkbox, so a start at false would block it with no
  // way to agree.
  const [hasConsent, setHasConsent] = useState(true);
  const isReady = placement === 'ready';
  // The hint goes first, since accepting the terms would not reopen a closed issue.
  const obstacle = button.hint ?? (hasConsent ? undefined : NO_CONSENT);

  return (
    <>
      <StepHeader title="Confirm Bids" isBusy={!isReady} onBack={() => setCurrentStep(3)} />
      <ConfirmationTable selectedSeries={selectedSeries} />
      {isOnline(selectedSeries) && (
        <BidConsent
          isTicked={hasConsent}
          onToggle={isReady ? () => setHasConsent(!hasConsent) : undefined}
          prospectusLink={assetDetails.prospectusLink}
        />
      )}
      <BidButton
        label={button.label}
        disabled={!isReady || obstacle !== undefined}
        isBusy={placement === 'placing'}
        onPress={() => subscribeNow(bidRequest(assetDetails.ISIN, selectedSeries, upiId))}
      />
      {obstacle && <ButtonHint text={obstacle} />}
    </>
  );
}
