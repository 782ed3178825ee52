import { waitSignedIn } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import { isLastUnpaid } from '@/services/payments/lastPayment';
import { confirmSwitchFromTransfer } from '@/services/payments/transferQuestions';
import { takesTooLong } from '@/utils/takesTooLong';
import { bondOrders } from '../orders/bondOrders';
import { awaitsTransfer } from '../orders/standing';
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
    goTo({ name: 'waiting' });
    // The gateway takes a payment once, but nothing stops a transfer beside it.
    if (chosen && !(await isLastUnpaid(bondOrders, [chosen]))) return stopAndReload();
    const { goesOn } = await state.showDuring({ name: 'waiting' }, switchToTransfer(paid));
    const record = bondOrders.find(paid);
    const isSwitched = record !== undefined && awaitsTransfer(record);
    if (isSwitched) log('neft_payment_complete', { paymentMode: 'neft' });
    if (goesOn) goTo(isSwitched ? { name: 'neft', order: record.order } : { name: 'ready' });
  }

  async function payByCheckout() {
    const paid = currentId();
    goTo({ name: 'waiting' });
    const record = bondOrders.find(paid);
    if (record && awaitsTransfer(record) && !(await confirmSwitchFromTransfer()))
      return stopAndReload();
    const checkout: InvestStep = { name: 'checkout' };
    goTo(checkout);
    if (!(await waitSignedIn(DELAY.beforeCheckout))) return;

    const closing = openRazorPay(paid, page(), options);
    // It may have closed without telling us. If the user is still paying, it covers the page.
    if ((await takesTooLong(closing)) && currentStep() === checkout) stop();
    await closing;
    await waitSignedIn(DELAY.afterCheckout);
    if (currentStep() === checkout) stop();
    if (currentStep().name === 'ready') reload();
  }

  async function onNeftInstructionsModalClose(isConfirmed: boolean) {
    if (currentStep().name !== 'neft') return;
    if (!isConfirmed) return stop();
    goTo({ name: 'waiting' });
    if (!(await waitSignedIn(DELAY.beforeNeftAlert))) return;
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
