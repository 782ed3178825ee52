import { Keyboard } from 'react-native';
import type { Result } from '@/components/bullions/orders/result';
import type { FlowState } from '@/hooks/useFlowState';
import { waitSignedIn, watchSignOut } from '@/http/signOutWatch';
import { showResultToast, showToast } from '@/platform/toast';
import { AnalyticsService } from '@/services/AnalyticsService';
import { sipNameOf } from '../sipName';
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

const interruptedText = (sip: NewSip) =>
  `You left before the auto-debit was approved. Your ${sipNameOf(sip)} has not been set up.`;

const mayBeCreatedText = (sip: NewSip) =>
  `We could not confirm your ${sipNameOf(sip)}, but it may have been set up. Please check your SIPs before starting another.`;

const mayBeApprovedText = (sip: NewSip) =>
  `If you have approved the auto-debit, your ${sipNameOf(sip)} will appear shortly. Please check before starting another.`;

/** Sets up a SIP. Every action checks the current step, so a second press does nothing. */
export function createSetupFlow(state: FlowState<SetupStep, SetupPage>) {
  const { currentStep, page, isMounted, goTo } = state;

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
    const creation = await createSip(sip);
    if (hasSignedOut()) return;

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
    const text = creation.kind === 'created' ? interruptedText(sip) : mayBeCreatedText(sip);
    showResultToast('error', text);
    page().reload();
  }

  async function onPaymentComplete({ paymentStatus }: { paymentStatus: string }) {
    const step = currentStep();
    if (step.name !== 'signing') return;
    const { sip } = step;
    goTo({ name: 'pause' });
    if (!(await waitSignedIn(LAYER_CLOSING_MS))) return;

    const result = mandateResult(paymentStatus, sip);
    if (result.type === 'success') {
      const { eventName, eventData } = sipEvent('done', sip);
      AnalyticsService.logEvent({ eventName, eventData: { ...eventData, paymentStatus } });
    }
    page().showResult(result);
    goTo({ name: 'form' });
    page().reload();
  }

  /** The mandate may have been approved all the same, so the form waits for the SIPs. */
  function closeCheckout() {
    const step = currentStep();
    if (step.name !== 'signing') return;
    goTo({ name: 'form' });
    showResultToast('success', mayBeApprovedText(step.sip));
    page().reload();
  }

  return { review, closeReview, setupAutoPay, onPaymentComplete, closeCheckout };
}

export type SetupFlow = ReturnType<typeof createSetupFlow>;
