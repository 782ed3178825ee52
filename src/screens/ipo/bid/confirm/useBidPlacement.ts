import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import type { AssetRecord, TransactionRecord } from '@/api/bondRecords';
import type { IpoBidRecord, IpoBidRequest } from '@/api/NcdIpoService';
import { useFlowState } from '@/hooks/useFlowState';
import { watchSignOut } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import { withMaxBlock } from '@/utils/maxBlock';
import { logIpoEvent } from '../../logIpoEvent';
import { bidJournal, findUnsettledBid, type UnsettledBid, useUnsettledBid } from './bidJournal';
import { followBid, showBidResult } from './followBid';
import { type BidOutcome, placeBid } from './placeBid';

/** Nothing leads from `placed` back to `ready` but a new bid. */
export type Placement =
  | { name: 'ready' }
  | { name: 'placing' }
  | { name: 'placed'; record?: IpoBidRecord; isDialogOpen: boolean };

interface Page {
  asset: AssetRecord;
  /** The user's bids for the issue. Absent unless they are up to date. */
  transactions?: readonly TransactionRecord[];
  /** Another screen is shown over the page. */
  isCovered: boolean;
  /** The bid takes long: a notice replaces its steps. */
  leaveSteps(): void;
  reset(): void;
  reloadAfterBid(): void;
  scrollToTransactionsTimeline(): void;
}

const NOT_CONFIRMED =
  'We could not confirm your bid, but it may have been placed. We will keep checking.';

export function useBidPlacement(page: Page) {
  const navigation = useNavigation();
  const { step, state } = useFlowState<Placement, Page>({ name: 'ready' }, page);
  const unsettledBid = useUnsettledBid(page.asset.product);
  const getReady = () => state.goTo({ name: 'ready' });

  function keepWaiting(bid: UnsettledBid) {
    getReady();
    state.page().leaveSteps();
    void followBid(bid); // the page may be gone
  }

  async function subscribeNow(request: IpoBidRequest) {
    if (state.currentStep().name !== 'ready') return;
    state.goTo({ name: 'placing' });
    const { asset, transactions } = state.page();
    logIpoEvent(asset.product, 'bid_confirmed');

    const hasSignedOut = watchSignOut();
    const bid = await bidJournal.add({
      assetCode: asset.product,
      issue: asset.displayName ?? 'this issue',
      isOnline: request.upiId !== undefined,
      knownOrderIds: transactions?.flatMap(({ orderId }) => orderId ?? []),
    });
    const outcome = await withMaxBlock(placeBid(request), () => keepWaiting(bid));
    if (!hasSignedOut()) finish(bid, outcome);
    if (outcome.kind !== 'unknown') await bidJournal.remove(bid.id);
  }

  function finish({ id }: UnsettledBid, outcome: BidOutcome) {
    const bid = findUnsettledBid(id);
    if (!bid) return; // the list of bids has already told
    if (outcome.kind === 'unknown') {
      if (!bid.isDismissed) keepWaiting(bid);
      return showToast('error', NOT_CONFIRMED);
    }
    if (bid.isDismissed) return showBidResult(bid, outcome);

    const isOnPage = state.isMounted() && !state.page().isCovered;
    if (outcome.kind === 'placed' && isOnPage) {
      return state.goTo({ name: 'placed', record: outcome.record, isDialogOpen: true });
    }
    if (outcome.kind === 'failed' && isOnPage) showToast('error', outcome.message);
    else showBidResult(bid, outcome);
    getReady();
    if (outcome.kind === 'placed') state.page().reset();
  }

  function closeDialog(reason?: 'explore') {
    const current = state.currentStep();
    if (current.name !== 'placed' || !current.isDialogOpen) return;
    state.goTo({ ...current, isDialogOpen: false });
    if (reason === 'explore') navigation.navigate('HomeScreen');
    else state.page().scrollToTransactionsTimeline();
  }

  const unsettledId = unsettledBid?.id;
  useEffect(() => {
    if (unsettledId) return () => state.page().reloadAfterBid();
  }, [unsettledId, state]);

  return {
    placement: step,
    /** A bid whose response is late, or was lost. No other can be placed meanwhile. */
    lateBid: step.name === 'ready' ? unsettledBid : undefined,
    subscribeNow,
    closeDialog,
    getReady,
  };
}
