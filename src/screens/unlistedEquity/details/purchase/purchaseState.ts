import type { NavigationProp } from '@react-navigation/native';
import type { UnlistedPriceQuote } from '@/api/unlistedRecords';
import type { FlowState } from '@/hooks/useFlowState';
import { waitSignedIn } from '@/http/signOutWatch';
import type { RouteParams } from '@/services/routeParams';
import type { Units } from '../invest/units';
import type { AssetDetails } from '../useAssetDetails';
import type { PurchaseStep } from './purchaseStep';

/** What the flow needs of the page. */
export interface PurchasePage extends AssetDetails {
  units: Units;
  /** Absent until the quote of `units` has arrived. */
  quote?: UnlistedPriceQuote;
  reloadQuote(): unknown;
  requestInAppReview(): void;
}

export type Navigation = Pick<NavigationProp<RouteParams>, 'navigate'>;

/** Adds the moves that all parts of the purchase use. */
export function createPurchaseState(state: FlowState<PurchaseStep, PurchasePage>) {
  const { page, isMounted, goTo } = state;
  return {
    ...state,

    /** Closes the open sheet. Resolves after the delay, with whether the page is still there. */
    async pause(delayMs: number): Promise<boolean> {
      goTo({ name: 'pause' });
      return (await waitSignedIn(delayMs)) && isMounted();
    },

    /** The quote too: the first order uses up its benefits, and a cancellation restores them. */
    refresh() {
      if (!isMounted()) return;
      page().refresh();
      page().reloadQuote();
    },
  };
}

export type PurchaseState = ReturnType<typeof createPurchaseState>;
