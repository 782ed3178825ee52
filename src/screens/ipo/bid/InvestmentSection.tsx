/*
 * Leads the user through a bid: choosing units, entering details and confirming. `bid` holds the
 * step and the chosen series, while the UPI id and the typed text are kept beside it and so
 * outlive a reset. The steps move forward through their `onNext` and back through
 * `backToPreviousStep`. `useBidPlacement` takes over once the bid is sent, and calls back to leave
 * the steps, reset them or reload the data. As long as it reports a late bid, a notice replaces
 * the steps.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type View } from 'react-native';
import type { AssetRecord, IpoSeries } from '@/api/bondRecords';
import { SectionCard } from '@/components/bonds/SectionCard';
import { FailedView, LoadingView } from '@/components/common/StateViews';
import { GenericIpoModal } from '@/components/ipo/GenericIpoModal';
import { useIsCovered } from '@/hooks/useIsCovered';
import { useIsNewStep } from '@/hooks/useIsNewStep';
import { useStepBack } from '@/hooks/useStepBack';
import { useTimeout } from '@/hooks/useTimeout';
import { Space } from '@/theme/tokens';
import { logIpoEvent } from '../logIpoEvent';
import { isOnline, withUnits } from '../series';
import type { IpoDetails } from '../useIpoDetails';
import type { TypedDetails } from './applicant/applicantRules';
import { KycFormComponent } from './applicant/KycFormComponent';
import { newDraft } from './bidDraft';
import { LateBidNotice } from './confirm/LateBidNotice';
import { SeriesOverviewComponent } from './confirm/SeriesOverviewComponent';
import { useBidPlacement } from './confirm/useBidPlacement';
import { InvestmentSteps } from './InvestmentSteps';
import { StepHeader } from './StepHeader';
import { IpoSeriesComponent } from './series/IpoSeriesComponent';

interface Props {
  asset: AssetRecord;
  details: IpoDetails;
  scrollToTop(): void;
  /**
   * Accepts null because a ref is empty while its view isn't mounted.
   */
  scrollToView(view: View | null): void;
  scrollToBids(): void;
}

/** The steps are numbered by their slots in the step bar. `round` counts the resets. */
interface Bid {
  /**
   * Choosing series, entering details and confirming, in this order. 2 and 4 are not steps.
   */
  step: 1 | 3 | 5;
  /**
   * Handed to the first step again when the user goes back, which is how the chosen units survive.
   */
  series: readonly IpoSeries[];
  /**
   * Used as the key of the first step, so a reset mounts it anew even if it is on show already.
   */
  round: number;
}

/** Lets the success dialog slide out first. */
const AFTER_BID_MS = 500;
/** The first step is taller than the last, so the list is measured after the reset. */
const LAYOUT_MS = 100;

/** The three steps of a bid. */
export function InvestmentSection({ asset, details, scrollToTop, ...page }: Props) {
  const assetCode = asset.product;
  // Made on each render, so a reset takes the asset's present series, while the state below uses
  // only the first draft.
  const draft = newDraft(asset.series);
  const [bid, setBid] = useState<Bid>({ step: 1, series: draft.series, round: 0 });
  const [currentUpiId, setCurrentUpiId] = useState('');
  const [typed, setTyped] = useState<TypedDetails>({});
  const fullNameRef = useRef<View>(null);
  const timeout = useTimeout();
  const { step, series, round } = bid;

  const setCurrentStep = (next: Bid['step']) => setBid((last) => ({ ...last, step: next }));
  const reset = () => setBid((last) => ({ step: 1, series: draft.series, round: last.round + 1 }));

  // A list that may be out of date is withheld, so that nobody concludes from it that a bid is
  // missing.
  const transactions = details.areBidsCurrent ? details.transactions : undefined;
  // `reset` and `setCurrentStep` are constants and must stand above this call. The functions
  // declared below are hoisted.
  const { placement, lateBid, subscribeNow, closeDialog, getReady } = useBidPlacement({
    asset,
    transactions,
    isCovered: useIsCovered(),
    // Unlike `reset`, this keeps the chosen series.
    leaveSteps() {
      setCurrentStep(1);
      scrollToTop();
    },
    reset,
    reloadAfterBid,
    scrollToTransactionsTimeline,
  });
  // The second tap on a bid that was refused at once must not place it again.
  const isNewStep = useIsNewStep(lateBid ? 'late' : `${step} ${placement.name}`);
  // In all other cases going back isn't caught here and leaves the page.
  useStepBack(step > 1 && placement.name === 'ready' && !lateBid, backToPreviousStep);

  function onSeriesChosen(entries: readonly IpoSeries[]) {
    logIpoEvent(assetCode, 'bid_series_selected');
    // Step and series change in one update, so the form never sees the new step with the old
    // series, on which `isOnlineMode` depends.
    setBid({ step: 3, series: entries, round });
    details.retry(); // the form needs the user's details
    scrollToTop();
  }

  function onDetailsEntered({ upiId }: { upiId: string }) {
    logIpoEvent(assetCode, 'details_entered');
    setCurrentUpiId(upiId);
    setCurrentStep(5);
    scrollToTop();
  }

  function backToPreviousStep() {
    // Between the form and the series only the step changes. Coming back from the confirmation
    // also reloads the details, since the form shows them again.
    if (step === 3) return setCurrentStep(1);
    setCurrentStep(3);
    details.reloadUserDetails();
    scrollToTop();
  }

  function reloadAfterBid() {
    details.updateTransactions();
    // The next bid starts from the details that this one has saved.
    if (!details.userApproved) details.reloadUserDetails();
  }

  // The data reloads at once, the steps reset after 500 ms, and the page scrolls to the bids after
  // 600 ms. `getReady` shares a callback with `reset`, so the last step doesn't become ready for
  // another bid in between.
  function scrollToTransactionsTimeline() {
    reloadAfterBid();
    timeout(() => {
      reset();
      getReady();
    }, AFTER_BID_MS);
    timeout(page.scrollToBids, AFTER_BID_MS + LAYOUT_MS);
  }

  // Counts fields, not their text, so one that was typed and then emptied still counts.
  const hasTyped = Object.keys(typed).length > 0;
  // An empty form would overwrite the PAN and the demat number of a submitted KYC.
  const lacksDetails =
    !details.userDetails && !hasTyped && (details.isUserLoading || details.hasUserFailed);

  // Has to stay below the hooks, which must run on every render.
  if (series.length === 0) return null;
  // The steps' state lives in this component, so it is still there when the notice goes. The key
  // gives another late bid a notice of its own.
  if (lateBid) return <LateBidNotice key={lateBid.id} bid={lateBid} transactions={transactions} />;
  // The third step shows either the loading and failure views or the form. Missing details alone
  // don't hide the form: if their load is neither running nor failed, it opens empty.
  return (
    <SectionCard style={[styles.card, isNewStep && styles.blocked]}>
      <InvestmentSteps stepNumber={step} />
      {step === 1 && (
        <IpoSeriesComponent
          key={round}
          series={series}
          assetCode={assetCode}
          FILTER_UNIT="couponType"
          allFilterValues={draft.payoutOptions}
          initialFilterValue={draft.firstOption}
          assetDetailsLoading={details.isAssetLoading}
          reset={reset}
          onNext={onSeriesChosen}
        />
      )}
      {step === 3 && lacksDetails && (
        <>
          <StepHeader title="Enter Details" onBack={backToPreviousStep} />
          {details.isUserLoading ? (
            <LoadingView />
          ) : (
            <FailedView title="We could not load your details" onRetry={details.retry} />
          )}
        </>
      )}
      {step === 3 && !lacksDetails && (
        <KycFormComponent
          userDetails={details.userDetails}
          currentUpiId={currentUpiId}
          typed={typed}
          onType={(change) => setTyped((last) => ({ ...last, ...change }))}
          userApproved={details.userApproved}
          isOnlineMode={isOnline(series)}
          onNext={onDetailsEntered}
          setCurrentStep={backToPreviousStep}
          scrollToTop={scrollToTop}
          scrollToNameRef={() => page.scrollToView(fullNameRef.current)}
          fullNameRef={fullNameRef}
        />
      )}
      {step === 5 && (
        <SeriesOverviewComponent
          selectedSeries={withUnits(series)}
          assetDetails={asset}
          upiId={currentUpiId}
          placement={placement.name}
          subscribeNow={subscribeNow}
          setCurrentStep={backToPreviousStep}
        />
      )}
      {placement.name === 'placed' && (
        <GenericIpoModal
          modalType="BID_SUCCESS"
          showModal={placement.isDialogOpen}
          bidResponse={placement.response}
          closeModal={closeDialog}
        />
      )}
    </SectionCard>
  );
}

/**
 * `blocked` keeps the card visible but lets touches through to nothing in it while a step is new.
 */
const styles = StyleSheet.create({
  // The series table needs the width on narrow screens.
  card: { paddingHorizontal: Space.S5 },
  blocked: { pointerEvents: 'none' },
});
