import type { NavigationProp } from '@react-navigation/native';
import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import type {
  UnlistedOrderDetails,
  UnlistedPaymentOrder,
  UnlistedPaymentType,
} from '@/api/unlistedRecords';
import type { ShareOrder } from '@/components/unlistedEquity/orders/shareOrder';
import { shareOrders } from '@/components/unlistedEquity/orders/shareOrders';
import { findRecord } from '@/components/unlistedEquity/orders/standing';
import type { FlowState } from '@/hooks/useFlowState';
import { errorMessage, HttpError, isCancelled, isRefusal, isTurnedDown } from '@/http/HttpError';
import { requireSuccess } from '@/http/requireSuccess';
import { showAlert } from '@/platform/alert';
import { showToast } from '@/platform/toast';
import { tellUser } from '@/services/askUser';
import type { Message } from '@/services/journal/createTeller';
import { showUnconfirmedAlert } from '@/services/payments/reportResult';
import { confirmSwitchFromTransfer } from '@/services/payments/transferQuestions';
import type { RouteParams } from '@/services/routeParams';
import { createQueue } from '@/utils/createQueue';
import { logError } from '@/utils/logError';
import { takesTooLong } from '@/utils/takesTooLong';
import { openRazorPay } from './openRazorPay';
import { returnToAssetPage } from './returnToAssetPage';

export type PaymentParams = Partial<RouteParams['PaymentModeScreen']>;

/** "busy" blocks the screen, which the user can leave all the same. */
export type PaymentStep = { name: 'ready' | 'busy' };

export interface PaymentPage {
  params: PaymentParams;
  orderDetails?: UnlistedOrderDetails;
  /** Resolves with nothing if they can't be loaded. */
  loadOrderDetails(): Promise<UnlistedOrderDetails | undefined>;
}

type Navigation = Pick<NavigationProp<RouteParams>, 'navigate' | 'isFocused' | 'addListener'>;

const UPDATE_FAILED = 'Something went wrong, unable to create the order.';
const NOT_PAYABLE = 'This order can no longer be paid. Please place a new one.';
const SLOW = 'This takes longer than usual. Your payment will start as soon as it is ready.';

const notPayable = () => new HttpError('refused', undefined, NOT_PAYABLE);

function showFailure(error: unknown) {
  if (isRefusal(error)) return showAlert('', error.message);
  logError('Update Order (Error):', error);
  showAlert('Error', isTurnedDown(error) ? errorMessage(error) : UPDATE_FAILED);
}

/**
 * Takes the payment of a signed order. What becomes of it is written into its record, and `present`
 * leads on from there.
 */
export function createPaymentFlow(
  { currentStep, page, isMounted, goTo }: FlowState<PaymentStep, PaymentPage>,
  navigation: Navigation,
) {
  /** One thing at a time: a late choice or failure would undo the payment that follows it. */
  const tellHost = createQueue();
  let newest = 0;

  const currentRecord = () => findRecord(shareOrders.list(), page().params.orderId);

  /** Blocks the screen for 15 seconds at most. */
  async function showBusy<Result>(request: Promise<Result>, onSlow?: () => void): Promise<Result> {
    const busy: PaymentStep = { name: 'busy' };
    goTo(busy);
    if (await takesTooLong(request)) {
      if (currentStep() === busy) goTo({ name: 'ready' });
      onSlow?.();
    }
    return request;
  }

  async function createOrder(paymentType: UnlistedPaymentType): Promise<void> {
    if (currentStep().name === 'busy') return;
    goTo({ name: 'busy' });
    newest += 1;
    const attempt = newest;
    const isWanted = () => attempt === newest && isMounted();
    try {
      const record = currentRecord();
      if (record?.stage === 'paid') await confirmPayment(record.id);
      else await startPayment(paymentType, isWanted);
    } catch (error) {
      if (!isCancelled(error) && isWanted()) showFailure(error);
    }
    if (attempt === newest) goTo({ name: 'ready' });
  }

  /** Sends the report of a paid checkout again. */
  async function confirmPayment(id: string) {
    await showBusy(shareOrders.ask(id));
    if (isMounted() && currentRecord()?.stage === 'paid') showUnconfirmedAlert();
  }

  async function startPayment(paymentType: UnlistedPaymentType, isWanted: () => boolean) {
    const isSwitch = paymentType !== 'neft' && currentRecord()?.account !== undefined;
    if (isSwitch && !(await confirmSwitchFromTransfer())) return;

    const order = await showBusy(
      tellHost(async () => {
        const orderDetails = await page().loadOrderDetails();
        if (!orderDetails || !isWanted()) return undefined;
        const record = currentRecord();
        const isSigned = orderDetails.digioDocDetails?.agreement_status === 'completed';
        if (!record || orderDetails.status !== 'created' || !isSigned) throw notPayable();
        return paymentType === 'neft' ? switchToTransfer(record) : update(record, paymentType);
      }),
      () => isMounted() && paymentType !== 'neft' && showToast('error', SLOW),
    );
    const record = currentRecord();
    if (order && record && isWanted()) {
      await openRazorPay(record, { order, params: page().params, showBusy, tellHost });
    }
  }

  async function switchToTransfer({ id }: { id: string }): Promise<undefined> {
    if (await shareOrders.choose(id, { type: 'chooseTransfer' })) await shareOrders.ask(id);
  }

  async function update(
    { isin, orderId = '' }: ShareOrder,
    paymentType: UnlistedPaymentType,
  ): Promise<UnlistedPaymentOrder> {
    const request = UnlistedEquityService.updateOrder({ isin, orderId, paymentType });
    const { data: order } = await requireSuccess(request, { fallback: UPDATE_FAILED });
    if (!order?.orderId) throw notPayable();
    return order;
  }

  /** The user says that they didn't pay in a checkout which was cut off. */
  function deny() {
    const { id = '' } = currentRecord() ?? {};
    void shareOrders.receive(id, { type: 'deny' });
  }

  /** Tells the news of the order on the screen, if the next screen doesn't say it. */
  function present(
    { stage, account = {} }: ShareOrder,
    { type, onPage }: Message,
  ): Promise<unknown> | undefined {
    const { params, orderDetails } = page();
    const isNews = type === 'success';
    if (isNews && stage === 'ended') {
      const leave = () => returnToAssetPage(navigation, params);
      if (navigation.isFocused()) return leave();
      // A link has opened another screen on top, which must stay.
      const stop = navigation.addListener('focus', () => {
        stop();
        void leave();
      });
    }
    if (!isMounted() || !navigation.isFocused()) return undefined;
    if (!isNews || stage !== 'transfer') return onPage && tellUser(...onPage);

    const { assetDetails = {}, units = 0, amount = 0, orderId, isin } = params;
    navigation.navigate('NEFTStepsScreen', {
      ...{ units, assetDetails, amount, orderId, isin },
      paymentMode: 'neft',
      fetchOrderDetails: orderDetails,
      setShowPaymentSuccess: (show) => params.setShowPaymentSuccess?.(show),
      virtualAccountDetails: [account],
    });
    return Promise.resolve();
  }

  return { createOrder, deny, present };
}
