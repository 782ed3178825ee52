import { useNavigation } from '@react-navigation/native';
import { useEffect, useState, useSyncExternalStore } from 'react';
import type { AssetRecord, TransactionRecord } from '@/api/bondRecords';
import type { IpoBidRecord, IpoBidRequest } from '@/api/NcdIpoService';
import { type FlowState, useFlowState } from '@/hooks/useFlowState';
import { waitSignedIn } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import type { Message } from '@/services/journal/createTeller';
import { logIpoEvent } from '../../logIpoEvent';
import { type Bid, findBlockingBid } from './bid';
import { bids, learnFromList } from './bids';
import { beginBid, placeBid } from './placeBid';

/** Who leaves the page sooner hasn't seen its dialog. */
const NOTICING_MS = 500;

/** Nothing leads from `placed` back to `ready` but a new bid. */
export type Placement =
  | { name: 'ready' }
  | { name: 'placing' }
  | { name: 'placed'; response: IpoBidRecord; refusal?: string; isDialogOpen: boolean };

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

function createBidFlow({ currentStep, page, isMounted, goTo }: FlowState<Placement, Page>) {
  let stopPresenting = () => {};

  const getReady = () => goTo({ name: 'ready' });

  const isShown = () => isMounted() && !page().isCovered;

  async function showPlaced(response: IpoBidRecord, refusal?: string): Promise<boolean> {
    goTo({ name: 'placed', response, refusal, isDialogOpen: true });
    await waitSignedIn(NOTICING_MS);
    return isShown();
  }

  /** Tells the result of the bid that was placed here. */
  function present({ response, refusal }: Bid, { onPage }: Message): Promise<unknown> | undefined {
    if (!isShown()) return undefined;
    if (response) return showPlaced(response, refusal);
    if (!onPage || currentStep().name !== 'placing') return undefined;
    showToast('error', onPage[0]);
    return Promise.resolve();
  }

  async function subscribeNow(request: IpoBidRequest) {
    if (currentStep().name !== 'ready') return;
    goTo({ name: 'placing' });
    const { asset, transactions } = page();
    logIpoEvent(asset.product, 'bid_confirmed');
    const bid = await beginBid(asset, request, transactions);
    if (!bid) return getReady();

    stopPresenting();
    stopPresenting = bids.present(bid.id, present);
    await placeBid(bid.id, request);
    if (currentStep().name !== 'placing') return; // it is placed, and the page says so
    getReady();
    const { stage, response } = bids.find(bid.id) ?? {};
    if (response) page().reset();
    else if (stage === 'sought') page().leaveSteps();
  }

  function closeDialog(): boolean {
    const step = currentStep();
    if (step.name !== 'placed' || !step.isDialogOpen) return false;
    goTo({ ...step, isDialogOpen: false });
    if (step.refusal) showToast('error', step.refusal);
    return true;
  }

  return { getReady, subscribeNow, closeDialog };
}

export function useBidPlacement(page: Page) {
  const navigation = useNavigation();
  const { step, state } = useFlowState<Placement, Page>({ name: 'ready' }, page);
  const [flow] = useState(() => createBidFlow(state));
  const { transactions } = page;
  const assetCode = page.asset.product;

  const all = useSyncExternalStore(bids.onChange, bids.list);
  const own = all.filter((bid) => bid.assetCode === assetCode);
  const blockingBid = findBlockingBid(own);
  const news = own.map(({ id, stage }) => `${id} ${stage}`).join();
  useEffect(() => {
    if (news) return () => state.page().reloadAfterBid();
  }, [news, state]);

  // The list may show a bid before we next ask for it.
  useEffect(() => {
    if (transactions) void learnFromList(assetCode, transactions);
  }, [assetCode, transactions]);

  function closeDialog(reason?: 'explore') {
    if (!flow.closeDialog()) return;
    if (reason === 'explore') navigation.navigate('HomeScreen');
    else page.scrollToTransactionsTimeline();
  }

  return {
    placement: step,
    /** An earlier bid that the user has to know about before placing another. */
    lateBid: step.name === 'ready' ? blockingBid : undefined,
    subscribeNow: flow.subscribeNow,
    closeDialog,
    getReady: flow.getReady,
  };
}
