import { waitSignedIn } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import { onNextPress } from '@/platform/lastPress';
import { askBeforeTransfer, confirmSwitchFromTransfer } from '@/services/payments/beforeAnother';
import { awaitsTransfer, paymentNotice } from '@/services/payments/payment';
import { takesTooLong } from '@/utils/takesTooLong';
import { bondOrders } from '../orders/bondOrders';
import type { InvestState } from './investState';
import type { InvestStep } from './investStep';
import { openRazorPay } from './openRazorPay';
import { switchToTransfer } from './orderRequests';
import type { PaymentMode } from './paymentModes';

/** In milliseconds. */
const DELAY = {
  beforeCheckout: 1500,
  afterCheckout: 1200,
  beforeNeftAlert: 1200,
  afterNeftAlert: 1200,
};

/** The part of a purchase from the choice of a way to pay to the reload after the payment. */
export function createPaymentActions(state: InvestState) {
  const { currentStep, page, goTo, options, stop, reload, stopAndReload, log, currentId } = state;

  function onPaymentModeSelect({ paymentMode }: { paymentMode: PaymentMode | 'close' }) {
    if (currentStep().name !== 'paymentMode') return;
    if (paymentMode === 'close') return stopAndReload();
    log('payment_selected', { paymentMode });
    return paymentMode === 'neft' ? payByTransfer() : payByCheckout();
  }

  async function payByTransfer() {
    const paid = currentId();
    const chosen = bondOrders.find(paid);
    const paying: InvestStep = { name: 'paying' };
    goTo(paying);
    // The gateway takes a payment once, but nothing stops a transfer beside it.
    if (chosen && !(await askBeforeTransfer(bondOrders, chosen))) return stopAndReload();
    const { goesOn } = await state.showDuring(paying, switchToTransfer(paid));
    const record = bondOrders.find(paid);
    const isSwitched = record !== undefined && awaitsTransfer(record);
    if (isSwitched) log('neft_payment_complete', { paymentMode: 'neft' });
    if (!goesOn) return;
    if (isSwitched) goTo({ name: 'neft', order: record.order });
    else stopAndReload();
  }

  async function payByCheckout() {
    const paid = currentId();
    const paying: InvestStep = { name: 'paying' };
    goTo(paying);
    const record = bondOrders.find(paid);
    if (record && awaitsTransfer(record) && !(await confirmSwitchFromTransfer()))
      return stopAndReload();
    if (!(await waitSignedIn(DELAY.beforeCheckout))) return;

    const closing = openRazorPay(paid, page(), options);
    if ((await takesTooLong(closing)) && currentStep() === paying) uncoverAtPress();
    await closing;
    if (currentStep().name === 'longCheckout') goTo(paying);
    await Promise.all([waitSignedIn(DELAY.afterCheckout), settleNotice(paid)]);
    if (currentStep() === paying) stop();
    if (currentStep().name === 'ready') reload();
  }

  /** Until somebody presses the page, the checkout covers it, and a notice would flash up when that closes. */
  function uncoverAtPress() {
    const covered: InvestStep = { name: 'longCheckout' };
    goTo(covered);
    onNextPress(() => currentStep() === covered && stop());
  }

  /** The host's next answer may make the notice of a payment outdated before anybody has read it. */
  async function settleNotice(id: string) {
    const record = bondOrders.find(id);
    if (record && paymentNotice(record)) await bondOrders.ask(id);
  }

  async function onNeftInstructionsModalClose(isConfirmed: boolean) {
    if (currentStep().name !== 'neft') return;
    if (!isConfirmed) return stop();
    const id = currentId();
    void bondOrders.ask(id); // another phone may have cancelled it
    goTo({ name: 'waiting' });
    if (!(await waitSignedIn(DELAY.beforeNeftAlert))) return;
    const record = bondOrders.find(id);
    // It is gone once its user has read that it is cancelled.
    if (!record || !awaitsTransfer(record)) return stopAndReload();
    showAlert(
      'Your order has been placed successfully!',
      'Units will be credited to your Demat account subject to the realization of payment.',
    );
    if (await waitSignedIn(DELAY.afterNeftAlert)) stopAndReload();
  }

  function cancelNeft() {
    const step = currentStep();
    if (step.name !== 'neft') return;
    if (options.returnsFromNeft) goTo({ name: 'paymentMode', order: step.order });
    else stopAndReload(); // the server already awaits the transfer
  }

  return { onPaymentModeSelect, onNeftInstructionsModalClose, cancelNeft };
}
