import type { FlowState } from '@/hooks/useFlowState';
import { watchSignOut } from '@/http/signOutWatch';
import { tellUser } from '@/services/askUser';
import type { Message } from '@/services/journal/createTeller';
import { takesTooLong } from '@/utils/takesTooLong';
import { type EventKey, logBondEvent } from '../logBondEvent';
import type { BondOrder } from '../orders/bondOrder';
import { bondOrders } from '../orders/bondOrders';
import type { HostOrders } from '../orders/standing';
import type { FlowOptions } from './flowOptions';
import type { InvestStep } from './investStep';
import type { Purchase } from './purchase';

/** What the flow needs of the page. */
export interface InvestPage extends Purchase {
  host: HostOrders;
  /** Another screen is shown over the page. */
  isCovered: boolean;
  refreshAllData(): void;
  reloadOrders(): void;
  /** Where the notices of open orders are. */
  scrollToTop(): void;
}

/** The order that the page deals with, and the moves that all parts of its purchase use. */
export function createInvestState(state: FlowState<InvestStep, InvestPage>, options: FlowOptions) {
  const { currentStep, page, isMounted, goTo } = state;
  const hasSignedOut = watchSignOut();
  let id = '';
  let stopPresenting = () => {};
  /** Pending while the user is being asked whether to order again. */
  let answer: Promise<void> | undefined;

  const stop = () => goTo({ name: 'ready' });

  function reload() {
    if (isMounted() && !hasSignedOut()) page().refreshAllData();
  }

  function reloadOrders() {
    if (isMounted() && !hasSignedOut()) page().reloadOrders();
  }

  /** Tells the news of the order on the screen. */
  function present({ facts }: BondOrder, { onPage }: Message): Promise<unknown> | undefined {
    if (!isMounted() || page().isCovered) return undefined;
    const { name } = currentStep();
    const last = facts.at(-1)?.type;
    // The next sheet says it.
    if (last === 'transferAwaited' && name === 'paying') return Promise.resolve();
    if (last === 'transferRefused') return undefined;
    return onPage && tellUser(...onPage);
  }

  return {
    ...state,
    options,
    stop,
    reload,
    reloadOrders,
    stopAndReload() {
      stop();
      reload();
    },
    log: (event: EventKey, data?: object) =>
      options.logsEvents && logBondEvent(event, page().asset, data),

    /** The id of the order's record. */
    currentId: () => id,
    takeUp(record: { id: string }) {
      stopPresenting();
      id = record.id;
      stopPresenting = bondOrders.present(id, present);
    },
    /** News of the last order must not lie over the next one. */
    putAside: () => stopPresenting(),

    isAsking: () => answer !== undefined,
    /** Goes on if the user agrees. Else the notice of the order that stands against it has to be in sight. */
    ask(question: Promise<boolean>, goOn: () => void) {
      answer = question.then((isConfirmed) => {
        answer = undefined;
        if (isConfirmed) goOn();
        else page().scrollToTop();
      });
    },

    /**
     * Shows a step while a request runs, for 15 seconds at most. `goesOn` is false if the user has left
     * the page or begun anew by the time of the result.
     */
    async showDuring<Result>(step: InvestStep, request: Promise<Result>) {
      let shown = step;
      goTo(shown);
      if ((await takesTooLong(request)) && currentStep() === shown) {
        shown = { name: 'slow' };
        goTo(shown);
      }
      const result = await request;
      await answer; // or the next sheet would open under the question
      return { result, goesOn: isMounted() && currentStep() === shown };
    },
  };
}

export type InvestState = ReturnType<typeof createInvestState>;
