import type { NavigationProp } from '@react-navigation/native';
import type { UnlistedPriceQuote } from '@/api/unlistedRecords';
import type { FlowState } from '@/hooks/useFlowState';
import { waitSignedIn, watchSignOut } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import { showResultToast, showToast } from '@/platform/toast';
import type { RouteParams } from '@/services/routeParams';
import type { Units } from '../invest/units';
import type { AssetDetails } from '../useAssetDetails';
import type { PurchaseStep } from './purchaseStep';

const SLOW = 'This takes longer than usual. We will go on as soon as we have an answer.';

/** What the flow needs of the page. */
export interface PurchasePage extends AssetDetails {
  units: Units;
  /** Absent until the quote of `units` has arrived. */
  quote?: UnlistedPriceQuote;
  reloadQuote(): unknown;
  requestInAppReview(): void;
  /** Where the notices of open orders are. */
  scrollToTop(): void;
}

export type Navigation = Pick<NavigationProp<RouteParams>, 'navigate' | 'isFocused'>;

/** Adds the moves that all parts of the purchase use. */
export function createPurchaseState(state: FlowState<PurchaseStep, PurchasePage>) {
  const { page, isMounted, goTo } = state;

  const hasSignedOut = watchSignOut();

  /**
   * Resolves with the pending orders. The quote is reloaded, too: the first order uses up its benefits,
   * and a cancellation restores them.
   */
  async function refresh() {
    if (!isMounted() || hasSignedOut()) return undefined;
    page().reloadQuote();
    return page().refresh();
  }

  return {
    ...state,
    hasSignedOut,

    /** Lets the user use the page although a request is still under way. */
    unblock() {
      if (!isMounted()) return;
      goTo({ name: 'requesting' });
      showToast('error', SLOW);
    },

    /** Wherever the user is by now. */
    showFailure(message: string) {
      if (isMounted()) showAlert('', message);
      else showResultToast('error', message);
    },

    /** Closes the open sheet. Resolves after the delay, with whether the page is still there. */
    async pause(delayMs: number): Promise<boolean> {
      goTo({ name: 'pause' });
      return (await waitSignedIn(delayMs)) && isMounted();
    },

    refresh,

    /** Ends an attempt that may have changed the orders. */
    stop() {
      goTo({ name: 'ready' });
      void refresh();
    },
  };
}

export type PurchaseState = ReturnType<typeof createPurchaseState>;
