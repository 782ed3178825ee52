import { useRef, useState } from 'react';
import { StyleSheet, type View } from 'react-native';
import type { AssetRecord, IpoSeries } from '@/api/bondRecords';
import { SectionCard } from '@/components/bonds/SectionCard';
import { FailedView, LoadingView } from '@/components/common/StateViews';
import { useIsNewStep } from '@/hooks/useIsNewStep';
import { useTimeout } from '@/hooks/useTimeout';
import { Space } from '@/theme/tokens';
import { logIpoEvent } from '../logIpoEvent';
import { isOnline, withUnits } from '../series';
import type { IpoDetails } from '../useIpoDetails';
import { KycFormComponent } from './applicant/KycFormComponent';
import { newDraft } from './bidDraft';
import { SeriesOverviewComponent } from './confirm/SeriesOverviewComponent';
import { InvestmentSteps } from './InvestmentSteps';
import { StepHeader } from './StepHeader';
import { IpoSeriesComponent } from './series/IpoSeriesComponent';

interface Props {
  asset: AssetRecord;
  details: IpoDetails;
  scrollToTop(): void;
  scrollToView(view: View | null): void;
  scrollToBids(): void;
}

/** The steps are numbered by their slots in the step bar. `round` counts the resets. */
interface Bid {
  step: 1 | 3 | 5;
  series: readonly IpoSeries[];
  round: number;
}

/** Lets the success dialog slide out first. */
const AFTER_BID_MS = 500;
/** The first step is taller than the last, so the list is measured after the reset. */
const LAYOUT_MS = 100;

/** The three steps of a bid. */
export function InvestmentSection({ asset, details, scrollToTop, ...page }: Props) {
  const assetCode = asset.product;
  const draft = newDraft(asset.series);
  const [bid, setBid] = useState<Bid>({ step: 1, series: draft.series, round: 0 });
  const [currentUpiId, setCurrentUpiId] = useState('');
  const fullNameRef = useRef<View>(null);
  const timeout = useTimeout();
  const { step, series, round } = bid;
  const isNewStep = useIsNewStep(step);

  const setCurrentStep = (next: Bid['step']) => setBid((last) => ({ ...last, step: next }));
  const reset = () => setBid((last) => ({ step: 1, series: draft.series, round: last.round + 1 }));

  function onSeriesChosen(entries: readonly IpoSeries[]) {
    logIpoEvent(assetCode, 'bid_series_selected');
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

  function backToDetails() {
    setCurrentStep(3);
    details.reloadUserDetails();
    scrollToTop();
  }

  function scrollToTransactionsTimeline() {
    details.updateTransactions();
    // The next bid starts from the details that this one has saved.
    if (!details.userApproved) details.reloadUserDetails();
    timeout(reset, AFTER_BID_MS);
    timeout(page.scrollToBids, AFTER_BID_MS + LAYOUT_MS);
  }

  // An empty form would overwrite the PAN and the demat number of a submitted KYC.
  const lacksDetails = !details.userDetails && (details.isUserLoading || details.hasUserFailed);

  if (series.length === 0) return null;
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
          <StepHeader title="Enter Details" isBusy={false} onBack={() => setCurrentStep(1)} />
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
          userApproved={details.userApproved}
          isOnlineMode={isOnline(series)}
          onNext={onDetailsEntered}
          setCurrentStep={setCurrentStep}
          scrollToTop={scrollToTop}
          scrollToNameRef={() => page.scrollToView(fullNameRef.current)}
          fullNameRef={fullNameRef}
        />
      )}
      {step === 5 && (
        <SeriesOverviewComponent
          selectedSeries={withUnits(series)}
          assetDetails={asset}
          assetCode={assetCode}
          upiId={currentUpiId}
          setCurrentStep={backToDetails}
          scrollToTransactionsTimeline={scrollToTransactionsTimeline}
          updateTransactions={details.updateTransactions}
        />
      )}
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  // The series table needs the width on narrow screens.
  card: { paddingHorizontal: Space.S5 },
  blocked: { pointerEvents: 'none' },
});
