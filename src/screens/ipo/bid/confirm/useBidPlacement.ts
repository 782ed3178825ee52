import { useNavigation } from '@react-navigation/native';
import type { IpoBidRecord, IpoBidRequest } from '@/api/NcdIpoService';
import { useFlowState } from '@/hooks/useFlowState';
import { watchSignOut } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import { logIpoEvent } from '../../logIpoEvent';
import { placeBid } from './placeBid';

/** Nothing leads from `placed` or `unknown` back to `ready`: a new bid starts with a new step. */
type Placement =
  | { name: 'ready' }
  | { name: 'unknown' }
  | { name: 'placing' }
  | { name: 'placed'; record?: IpoBidRecord; isDialogOpen: boolean };

interface Page {
  assetCode: string;
  scrollToTransactionsTimeline(): void;
  updateTransactions(): void;
}

const PLACED = 'Your IPO application has been successfully submitted';
const MAY_BE_PLACED =
  'We could not confirm your bid, but it may have been placed. Please check your transactions before bidding again.';

export function useBidPlacement(page: Page) {
  const navigation = useNavigation();
  const { step, state } = useFlowState<Placement, Page>({ name: 'ready' }, page);

  async function subscribeNow(request: IpoBidRequest) {
    if (state.currentStep().name !== 'ready') return;
    state.goTo({ name: 'placing' });
    logIpoEvent(state.page().assetCode, 'bid_confirmed');

    const hasSignedOut = watchSignOut();
    const outcome = await placeBid(request);
    if (hasSignedOut()) return;

    switch (outcome.kind) {
      case 'placed':
        // The user has left the page, and so gets no dialog.
        if (!state.isMounted()) showToast('success', PLACED);
        return state.goTo({ name: 'placed', record: outcome.record, isDialogOpen: true });
      case 'failed':
        showToast('error', outcome.message);
        return state.goTo({ name: 'ready' });
      case 'unknown':
        showToast('error', MAY_BE_PLACED);
        if (state.isMounted()) state.page().updateTransactions();
        return state.goTo({ name: 'unknown' });
    }
  }

  function closeDialog(reason?: 'explore') {
    const current = state.currentStep();
    if (current.name !== 'placed' || !current.isDialogOpen) return;
    state.goTo({ ...current, isDialogOpen: false });
    if (reason === 'explore') navigation.navigate('HomeScreen');
    else state.page().scrollToTransactionsTimeline();
  }

  return { placement: step, subscribeNow, closeDialog };
}
