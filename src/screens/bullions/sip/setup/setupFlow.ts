import { Keyboard } from 'react-native';
import type { BullionSubscription } from '@/api/bullionRecords';
import type { Result } from '@/components/bullions/orders/result';
import { loadSipList } from '@/components/bullions/sips/loadSipList';
import type { SipSetup } from '@/components/bullions/sips/setup';
import { confirmAnotherSip, setups } from '@/components/bullions/sips/setups';
import type { FlowState } from '@/hooks/useFlowState';
import { waitSignedIn, watchSignOut } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import { AnalyticsService } from '@/services/AnalyticsService';
import { store } from '@/store/store';
import { createSip, type MandateSession, type NewSip, sipEvent } from './newSip';

export type SetupStep =
  | { name: 'form' }
  | { name: 'review'; sip: NewSip }
  /** The sheet stays open. */
  | { name: 'creating'; sip: NewSip }
  /** Between two layers. */
  | { name: 'pause' }
  /** At the gateway, where the user approves the debits. */
  | { name: 'signing'; sip: NewSip; session: MandateSession };

export interface SetupPage {
  /** The SIP that the plan has already. */
  subscription?: BullionSubscription;
  /** Resolves with whether it has been read. */
  showResult(result: Result): Promise<boolean>;
  reload(): unknown;
}

const LAYER_CLOSING_MS = 500;

/** Sets up a SIP. Every action checks the current step, so a second press does nothing. */
export function createSetupFlow(state: FlowState<SetupStep, SetupPage>) {
  const { currentStep, page, isMounted, goTo } = state;
  /** The record of the SIP that is being set up. */
  let setupId = '';

  function review(sip: NewSip) {
    if (currentStep().name !== 'form') return;
    Keyboard.dismiss();
    goTo({ name: 'review', sip });
  }

  function closeReview() {
    if (currentStep().name === 'review') goTo({ name: 'form' });
  }

  async function begin(sip: NewSip): Promise<boolean> {
    const { planId, planName, productId, productName, amount, startDate } = sip;
    const knownIds = store
      .getState()
      .bullions.activeSubscriptions.map(({ subscription_id }) => subscription_id);
    const setup = await setups.begin({
      stage: 'creating',
      planId,
      planName,
      productId,
      productName,
      amount,
      startDate,
      knownIds,
    });
    if (!setup) return false;
    for (const { id } of setups.list()) await setups.forgetFailure(id);
    setupId = setup.id;
    setups.present(setup.id, present);
    return true;
  }

  async function setupAutoPay() {
    const step = currentStep();
    if (step.name !== 'review') return;
    const { sip } = step;
    const hasSignedOut = watchSignOut();
    goTo({ name: 'creating', sip });
    // The last one may have turned out to run.
    if (!(await confirmAnotherSip(sip.planId)) || page().subscription)
      return goTo({ name: 'form' });
    if (!(await begin(sip))) return goTo({ name: 'review', sip });
    const creation = await createSip(setupId, sip);
    if (hasSignedOut()) return;

    // The plan may have a SIP that was set up on another phone.
    if (creation.kind === 'failed' || creation.kind === 'refused') void loadSipList();
    if (creation.kind === 'failed') {
      showToast('error', creation.message);
      return goTo({ name: 'review', sip });
    }
    goTo({ name: 'pause' });
    if (!(await waitSignedIn(LAYER_CLOSING_MS))) return;
    if (creation.kind === 'created' && isMounted()) {
      return goTo({ name: 'signing', sip, session: creation.session });
    }
    goTo({ name: 'form' });
    if (creation.kind === 'refused') return showToast('error', creation.message);
    page().reload();
  }

  /** The result of the checkout that is open. All other news are told in a toast. */
  function present({ id, untold: news, gatewayStatus }: SipSetup & { id: string }) {
    const step = currentStep();
    const isShown = isMounted() && step.name === 'signing' && id === setupId;
    if (!isShown || !news || !('popup' in news)) return undefined;
    return endCheckout(step.sip, news, gatewayStatus);
  }

  async function endCheckout(sip: NewSip, result: Result, paymentStatus = 'active') {
    goTo({ name: 'pause' });
    if (!(await waitSignedIn(LAYER_CLOSING_MS))) return true;
    if (result.popup.status !== 'failed') {
      const { eventName, eventData } = sipEvent('done', sip);
      AnalyticsService.logEvent({ eventName, eventData: { ...eventData, paymentStatus } });
    }
    goTo({ name: 'form' });
    page().reload();
    return page().showResult(result);
  }

  function onPaymentComplete({ paymentStatus }: { paymentStatus: string }) {
    if (currentStep().name !== 'signing') return;
    void setups.receive(setupId, { type: 'returned', status: paymentStatus });
  }

  function hideCheckout() {
    if (currentStep().name !== 'signing') return;
    goTo({ name: 'form' });
    void setups.receive(setupId, { type: 'closed' });
  }

  /** The debits may have been approved all the same, so the form waits for the SIPs. */
  function closeCheckout() {
    hideCheckout();
    page().reload();
  }

  /** The page has gone, and an open checkout with it. */
  function leave() {
    void setups.receive(setupId, { type: 'left' });
  }

  return {
    review,
    closeReview,
    setupAutoPay,
    onPaymentComplete,
    hideCheckout,
    closeCheckout,
    leave,
  };
}

export type SetupFlow = ReturnType<typeof createSetupFlow>;
