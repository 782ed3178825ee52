import type { NavigationProp } from '@react-navigation/native';
import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import type {
  UnlistedOrderDetails,
  UnlistedPaymentOrder,
  UnlistedPaymentType,
} from '@/api/unlistedRecords';
import type { ShareOrder } from '@/components/unlistedEquity/orders/shareOrder';
import { fetchArrival, shareOrders } from '@/components/unlistedEquity/orders/shareOrders';
import { findRecord, isSigned } from '@/components/unlistedEquity/orders/standing';
import type { FlowState } from '@/hooks/useFlowState';
import { errorMessage, HttpError, isCancelled, isRefusal, isTurnedDown } from '@/http/HttpError';
import { requireSuccess } from '@/http/requireSuccess';
import { showAlert } from '@/platform/alert';
import { onNextPress } from '@/platform/lastPress';
import { showToast } from '@/platform/toast';
import { tellUser } from '@/services/askUser';
import type { Message } from '@/services/journal/createTeller';
import type { Entry } from '@/services/journal/entries';
import { askBeforeTransfer, confirmSwitchFromTransfer } from '@/services/payments/beforeAnother';
import { showUnconfirmedAlert } from '@/services/payments/messages';
import { hasFact, mayHaveBeenPaid, paymentNotice, standingOf } from '@/services/payments/payment';
import { whenFailureReported } from '@/services/payments/takePayment';
import type { RouteParams } from '@/services/routeParams';
import { createQueue } from '@/utils/createQueue';
import { logError } from '@/utils/logError';
import { takesTooLong } from '@/utils/takesTooLong';
import { isFailureBeingReported, openRazorPay } from './openRazorPay';
import type { PaymentParams } from './paymentParams';
import { returnToAssetPage } from './returnToAssetPage';

export type PaymentStep =
  | { name: 'ready' }
  /** The screen is blocked. The user can leave it all the same. */
  | { name: 'busy' }
  /** The checkout has been open for long. It covers the screen, unless it has closed without telling us. */
  | { name: 'longCheckout' };

export interface PaymentPage {
  params: PaymentParams;
  orderDetails?: UnlistedOrderDetails;
  /** Resolves with nothing if they can't be loaded. */
  reloadOrderDetails(): Promise<UnlistedOrderDetails | undefined>;
}

type Own = ShareOrder & Entry;
type Navigation = Pick<NavigationProp<RouteParams>, 'navigate' | 'isFocused' | 'addListener'>;

const UPDATE_FAILED = 'Something went wrong, unable to create the order.';
const NOT_PAYABLE = 'This order can no longer be paid. Please place a new one.';
const NOT_SIGNED = 'Your signature has not arrived yet. Please try again in a few seconds.';
const STILL_CANCELLING =
  'Your last payment is still being cancelled. Please choose the bank transfer again in a minute, or pay online.';
const SLOW = 'This takes longer than usual. Your payment will start as soon as it is ready.';

const refusal = (text: string) => new HttpError('refused', undefined, text);

function showFailure(error: unknown) {
  if (isRefusal(error)) return showAlert('', error.message);
  logError('Update Order (Error):', error);
  showAlert('Error', isTurnedDown(error) ? errorMessage(error) : UPDATE_FAILED);
}

const isUnconfirmed = (record: ShareOrder) => paymentNotice(record)?.name === 'unconfirmed';

async function createGatewayOrder(
  { isin, orderId = '' }: ShareOrder,
  paymentType: UnlistedPaymentType,
): Promise<UnlistedPaymentOrder> {
  const request = UnlistedEquityService.updateOrder({ isin, orderId, paymentType });
  const { data: order } = await requireSuccess(request, { fallback: UPDATE_FAILED });
  if (!order?.orderId) throw refusal(NOT_PAYABLE);
  return order;
}

/**
 * Takes the payment of a signed order. What becomes of it is written into its record, and `present`
 * leads on from there.
 */
export function createPaymentFlow(
  { currentStep, page, isMounted, goTo }: FlowState<PaymentStep, PaymentPage>,
  navigation: Navigation,
) {
  /** A choice that arrives late would undo the next one. */
  const inTurn = createQueue();
  let newest = 0;

  const currentRecord = () => findRecord(shareOrders.list(), page().params.orderId);

  /** Returns the function that ends the step. */
  function begin(name: PaymentStep['name']): () => void {
    const step: PaymentStep = { name };
    goTo(step);
    return () => {
      if (currentStep() === step) goTo({ name: 'ready' });
    };
  }

  async function createOrder(paymentType: UnlistedPaymentType): Promise<void> {
    if (currentStep().name === 'busy') return;
    newest += 1;
    const attempt = newest;
    const isWanted = () => attempt === newest && isMounted();
    begin('busy');
    try {
      const record = currentRecord();
      if (!record) throw refusal(NOT_PAYABLE);
      if (isUnconfirmed(record)) await confirmPayment(record);
      else await startPayment(record, paymentType, isWanted);
    } catch (error) {
      if (!isCancelled(error) && isWanted()) showFailure(error);
    }
    if (attempt === newest) goTo({ name: 'ready' });
  }

  /** Sends the report of a paid checkout again. */
  async function confirmPayment({ id }: Own) {
    await shareOrders.ask(id);
    const record = currentRecord();
    if (isMounted() && record && isUnconfirmed(record)) showUnconfirmedAlert();
  }

  async function startPayment(
    record: Own,
    paymentType: UnlistedPaymentType,
    isWanted: () => boolean,
  ) {
    const isSwitch = paymentType !== 'neft' && standingOf(record, Date.now()) === 'transfer';
    if (isSwitch && !(await confirmSwitchFromTransfer())) return;
    // The gateway takes a payment once, but nothing stops a transfer beside it.
    if (paymentType === 'neft' && !(await askBeforeTransfer(shareOrders, record))) return;

    const choice = inTurn(() => choose(record, paymentType, isWanted));
    const unblock = begin('busy');
    if (await takesTooLong(choice)) {
      unblock();
      if (isMounted() && paymentType !== 'neft') showToast('error', SLOW);
    }
    const order = await choice;
    if (!order || !isWanted()) return;
    let end = begin('busy');
    await openRazorPay(record, {
      order,
      params: page().params,
      onSlow() {
        end = begin('longCheckout');
        onNextPress(end); // nothing covers the screen then
      },
      onPaid() {
        end = begin('busy');
      },
      onUnpaid: () => end(),
    });
    end();
  }

  /** Tells the host how an order is to be paid. Resolves with the gateway's order if that needs a checkout. */
  async function choose(
    record: Own,
    paymentType: UnlistedPaymentType,
    isWanted: () => boolean,
  ): Promise<UnlistedPaymentOrder | undefined> {
    await whenFailureReported(record.isin);
    // The host would then end the order that awaits its transfer.
    if (paymentType === 'neft' && isFailureBeingReported(record.id)) {
      throw refusal(STILL_CANCELLING);
    }
    const { orderDetails, reloadOrderDetails } = page();
    const details = isSigned(orderDetails) ? orderDetails : await reloadOrderDetails();
    if (!details || !isWanted()) return undefined;
    try {
      if (details.status !== 'created') throw refusal(NOT_PAYABLE);
      if (!isSigned(details)) throw refusal(NOT_SIGNED);
      if (paymentType !== 'neft') return await createGatewayOrder(record, paymentType);
    } catch (error) {
      // The user may have approved the last payment, and closed its checkout.
      if (isTurnedDown(error) && (await fetchArrival(record))) return undefined;
      throw error;
    }
    if (await shareOrders.choose(record.id, { type: 'transferChosen' })) {
      await shareOrders.ask(record.id);
    }
    return undefined;
  }

  /** The user says that they didn't pay in a checkout which was cut off. */
  function deny() {
    const { id = '' } = currentRecord() ?? {};
    void shareOrders.receive(id, { type: 'denied' });
  }

  /** Tells the news of the order on the screen, if the next screen doesn't say it. */
  function present(record: ShareOrder, { onPage }: Message): Promise<unknown> | undefined {
    const { params, orderDetails } = page();
    if (hasFact(record, 'received')) {
      const leave = () => returnToAssetPage(navigation, params);
      if (navigation.isFocused()) return leave();
      // A link has opened another screen on top, which must stay.
      const stop = navigation.addListener('focus', () => {
        stop();
        void leave();
      });
    }
    if (!isMounted() || !navigation.isFocused()) return undefined;
    const news = record.facts.at(-1);
    if (news?.type === 'closed' && news.how === 'failed' && !mayHaveBeenPaid(record)) {
      return tellUser('Error', onPage?.[1]);
    }
    if (news?.type !== 'transferAwaited') return onPage && tellUser(...onPage);

    const { assetDetails = {}, units = 0, amount = 0, orderId, isin } = params;
    navigation.navigate('NEFTStepsScreen', {
      units,
      assetDetails,
      amount,
      orderId,
      isin,
      paymentMode: 'neft',
      fetchOrderDetails: orderDetails,
      setShowPaymentSuccess: (show) => params.setShowPaymentSuccess?.(show),
      virtualAccountDetails: [news.account ?? {}],
    });
    return Promise.resolve();
  }

  /** The user says that nothing covers the screen. */
  function uncover() {
    if (currentStep().name === 'longCheckout') goTo({ name: 'ready' });
  }

  return { createOrder, deny, uncover, present };
}
