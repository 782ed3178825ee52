import { Keyboard } from 'react-native';
import type { Result } from '@/components/bullions/useResult';
import type { FlowState } from '@/hooks/useFlowState';
import { waitSignedIn, watchSignOut } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import { AnalyticsService } from '@/services/AnalyticsService';
import { setIsFetchingQuote } from '@/store/bullions/bullions';
import { store } from '@/store/store';
import { mandateResult } from './mandateResult';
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
  showResult(result: Result): void;
  reload(): unknown;
}

const LAYER_CLOSING_MS = 500;

const MAY_BE_CREATED =
  'We could not confirm your SIP, but it may have been set up. Please check your SIPs before starting another.';

const MAY_BE_APPROVED =
  'If you have approved the auto-debit, your SIP will appear shortly. Please check before starting another.';

/** Sets up a SIP. Every action checks the current step, so a second press does nothing. */
export function createSetupFlow(state: FlowState<SetupStep, SetupPage>) {
  const { currentStep, page, isMounted, goTo } = state;

  /** Resolves with whether the page is still there once the open layer has closed. */
  async function pause(): Promise<boolean> {
    goTo({ name: 'pause' });
    return (await waitSignedIn(LAYER_CLOSING_MS)) && isMounted();
  }

  function review(sip: NewSip) {
    if (currentStep().name !== 'form') return;
    Keyboard.dismiss();
    goTo({ name: 'review', sip });
  }

  function closeReview() {
    if (currentStep().name === 'review') goTo({ name: 'form' });
  }

  async function setupAutoPay() {
    const step = currentStep();
    if (step.name !== 'review') return;
    const { sip } = step;
    const hasSignedOut = watchSignOut();
    goTo({ name: 'creating', sip });
    store.dispatch(setIsFetchingQuote(true)); // the sheet's button shows that it is busy
    const creation = await createSip(sip);
    if (hasSignedOut()) return;
    store.dispatch(setIsFetchingQuote(false));

    if (creation.kind === 'failed') {
      showToast('error', creation.message);
      return goTo({ name: 'review', sip });
    }
    if (!(await pause())) return;
    if (creation.kind === 'created') {
      return goTo({ name: 'signing', sip, session: creation.session });
    }
    showToast('error', creation.kind === 'refused' ? creation.message : MAY_BE_CREATED);
    goTo({ name: 'form' });
    if (creation.kind === 'unknown') page().reload();
  }

  async function onPaymentComplete({ paymentStatus }: { paymentStatus: string }) {
    const step = currentStep();
    if (step.name !== 'signing') return;
    const { sip } = step;
    goTo({ name: 'pause' });
    if (!(await waitSignedIn(LAYER_CLOSING_MS))) return;

    const result = mandateResult(paymentStatus);
    if (result.status === 'success') {
      const { eventName, eventData } = sipEvent('done', sip);
      AnalyticsService.logEvent({ eventName, eventData: { ...eventData, paymentStatus } });
    }
    page().showResult(result);
    goTo({ name: 'form' });
    page().reload();
  }

  /** The mandate may have been approved all the same, so the form waits for the SIPs. */
  function closeCheckout() {
    if (currentStep().name !== 'signing') return;
    goTo({ name: 'form' });
    showToast('success', MAY_BE_APPROVED);
    page().reload();
  }

  return { review, closeReview, setupAutoPay, onPaymentComplete, closeCheckout };
}

export type SetupFlow = ReturnType<typeof createSetupFlow>;
