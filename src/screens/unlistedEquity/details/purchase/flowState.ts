import type { NavigationProp } from '@react-navigation/native';
import type { UnlistedPriceQuote } from '@/api/unlistedRecords';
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

/** The step and the page as they are now, for actions that go on after a request or a timer. */
export function createFlowState(firstPage: PurchasePage, onStep: (step: PurchaseStep) => void) {
  let step: PurchaseStep = { name: 'ready' };
  let page = firstPage;
  let isMounted = true;

  function goTo(next: PurchaseStep) {
    step = next;
    onStep(next);
  }

  return {
    currentStep: () => step,
    page: () => page,
    isMounted: () => isMounted,
    goTo,

    /** Closes the open sheet. Resolves after the delay, with whether the page is still there. */
    async pause(delayMs: number): Promise<boolean> {
      goTo({ name: 'pause' });
      return (await waitSignedIn(delayMs)) && isMounted;
    },

    /** The quote too: the first order uses up its benefits, and a cancellation restores them. */
    refresh() {
      if (!isMounted) return;
      page.refresh();
      page.reloadQuote();
    },

    /** An effect for every render of the page. */
    attach(latest: PurchasePage) {
      page = latest;
      isMounted = true;
      return () => {
        isMounted = false;
      };
    },
  };
}

export type FlowState = ReturnType<typeof createFlowState>;
