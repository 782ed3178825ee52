import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import type { AssetRecord, TransactionRecord } from '@/api/bondRecords';
import type { IpoBidRecord, IpoBidRequest } from '@/api/NcdIpoService';
import { useFlowState } from '@/hooks/useFlowState';
import { watchSignOut } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import { withMaxBlock } from '@/utils/maxBlock';
import { logIpoEvent } from '../../logIpoEvent';
import {
  bidJournal,
  findBlockingBid,
  findUnsettledBid,
  type UnsettledBid,
  useBidNews,
  useBlockingBid,
} from './bidJournal';
import { followBid, loadBids, settleBid } from './followBid';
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

/** Of the earlier bids. The user is waiting for the bid itself. */
const MAX_LOADING_MS = 5000;

const NOT_CONFIRMED =
  'We could not confirm your bid, but it may have been placed. We will keep checking.';

export function useBidPlacement(page: Page) {
  const navigation = useNavigation();
  const { step, state } = useFlowState<Placement, Page>({ name: 'ready' }, page);
  const assetCode = page.asset.product;
  const blockingBid = useBlockingBid(assetCode);
  const bidNews = useBidNews(assetCode);
  const getReady = () => state.goTo({ name: 'ready' });

  function keepWaiting(bid: UnsettledBid) {
    getReady();
    state.page().leaveSteps();
    void followBid(bid); // the page may be gone
  }

  async function subscribeNow(request: IpoBidRequest) {
    if (state.currentStep().name !== 'ready') return;
    state.goTo({ name: 'placing' });
    const { asset } = state.page();
    logIpoEvent(asset.product, 'bid_confirmed');

    const hasSignedOut = watchSignOut();
    const bid = await bidJournal.add({
      assetCode: asset.product,
      issue: asset.displayName ?? 'this issue',
      isOnline: request.upiId !== undefined,
    });
    const outcome = await withMaxBlock(send(bid, request, hasSignedOut), () => keepWaiting(bid));
    if (!hasSignedOut()) finish(bid, outcome);
    else if (outcome?.kind !== 'unknown') await bidJournal.remove(bid.id);
  }

  /** Resolves with nothing if the bid must not be sent any more. */
  async function send({ id }: UnsettledBid, request: IpoBidRequest, hasSignedOut: () => boolean) {
    // If the response is lost, the bid is recognised by not being among these.
    const earlierBids = state.page().transactions ?? (await loadBids(assetCode, MAX_LOADING_MS));
    if (hasSignedOut() || findBlockingBid(assetCode)?.id !== id) return undefined;
    const knownOrderIds = earlierBids?.flatMap(({ orderId }) => orderId ?? []);
    await bidJournal.update(id, { knownOrderIds });
    return placeBid(request);
  }

  function finish({ id }: UnsettledBid, outcome: BidOutcome | undefined) {
    const bid = findUnsettledBid(id);
    if (!bid) return; // the list of bids has already told
    if (!outcome) {
      void bidJournal.remove(id);
      return getReady();
    }
    if (outcome.kind === 'unknown') {
      if (bid.stage) return; // the user knows
      keepWaiting(bid);
      return showToast('error', NOT_CONFIRMED);
    }
    if (bid.stage === 'dismissed') return settleBid(bid, outcome);

    const isOnPage = state.isMounted() && !state.page().isCovered;
    if (!isOnPage) settleBid(bid, outcome);
    else void bidJournal.remove(id);
    if (outcome.kind === 'placed' && isOnPage) {
      return state.goTo({ name: 'placed', record: outcome.record, isDialogOpen: true });
    }
    if (outcome.kind === 'failed' && isOnPage) showToast('error', outcome.message);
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

  useEffect(() => {
    if (bidNews) return () => state.page().reloadAfterBid();
  }, [bidNews, state]);

  return {
    placement: step,
    /** An earlier bid that the user has to know about before placing another. */
    lateBid: step.name === 'ready' ? blockingBid : undefined,
    subscribeNow,
    closeDialog,
    getReady,
  };
}
