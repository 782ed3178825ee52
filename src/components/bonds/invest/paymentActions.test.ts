import { BondsService } from '@/api/BondsService';
import { presses } from '@/platform/lastPress';
import { razorpay } from '@/platform/sdk/razorpay';
import { showResultToast } from '@/platform/toast';
import { AnalyticsService } from '@/services/AnalyticsService';
import { emptyJournal } from '@/testing/walkFlow';
import { buyerOf } from '../investor';
import { bondOrders } from '../orders/bondOrders';
import { BOND_FLOW, type FlowOptions, MLD_FLOW } from './flowOptions';
import { createInvestState } from './investState';
import { canStart, type InvestStep, isPaying } from './investStep';
import { createPaymentActions } from './paymentActions';

jest.mock('@/platform/toast');
jest.mock('@/platform/platformName', () => ({ platformName: 'ios' }));

const order = { orderId: 'O1' };
const logEvent = jest.spyOn(AnalyticsService, 'logEvent');

/** The flow of a page whose order has been signed. */
async function openPaymentModes(options: FlowOptions) {
  let step: InvestStep = { name: 'ready' };
  const page = {
    asset: { product: 'a' },
    buyer: buyerOf(),
    host: { state: '', orders: [] } as const,
    isCovered: false,
    refreshAllData() {},
    reloadOrders() {},
    scrollToTop() {},
  };
  const state = {
    currentStep: () => step,
    page: () => page,
    isMounted: () => true,
    goTo(next: InvestStep) {
      step = next;
    },
  };
  const explainsRefusal = options.explainsNeftRefusal;
  const record = await bondOrders.begin({
    ...{ stage: 'payable', product: 'a', name: 'A', facts: [] },
    ...{ order, explainsRefusal },
  });
  const purchase = createInvestState(state, options);
  if (record) purchase.takeUp(record);
  state.goTo({ name: 'paymentMode', order });
  return { ...createPaymentActions(purchase), ...state };
}

beforeEach(() => {
  jest.useFakeTimers();
  emptyJournal();
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => jest.useRealTimers());

describe.each([
  {
    name: 'bond',
    options: BOND_FLOW,
    refusal: /Something went wrong$/,
    afterCancel: 'paymentMode',
    events: 3,
  },
  {
    name: 'debenture',
    options: MLD_FLOW,
    refusal: /Too late$/,
    afterCancel: 'ready',
    events: 0,
  },
])('the purchase of a $name', ({ options, refusal, afterCancel, events }) => {
  test('tells of a refused bank transfer', async () => {
    const response = { data: { success: false, message: 'Too late' } };
    jest.spyOn(BondsService, 'updatePaymentOrder').mockResolvedValue(response as never);
    jest.spyOn(BondsService, 'getTimeline').mockResolvedValue({ data: { success: true } } as never);
    const flow = await openPaymentModes(options);
    await flow.onPaymentModeSelect({ paymentMode: 'neft' });
    expect(jest.mocked(showResultToast).mock.lastCall?.[1]).toMatch(refusal);
    expect(flow.currentStep().name).toBe('ready');
  });

  test('can leave the bank details without confirming', async () => {
    const flow = await openPaymentModes(options);
    flow.goTo({ name: 'neft', order });
    flow.cancelNeft();
    expect(flow.currentStep().name).toBe(afterCancel);
  });

  test('reports a closed checkout in the form of iOS', async () => {
    const failure = { code: 2, description: 'Cancelled', details: { email: 'a@mail.example' } };
    jest.spyOn(razorpay, 'open').mockRejectedValue(failure);
    const send = jest.spyOn(BondsService, 'reportFailedPayment').mockRejectedValue(new Error());
    const flow = await openPaymentModes(options);
    void flow.onPaymentModeSelect({ paymentMode: 'nb' });
    await jest.advanceTimersByTimeAsync(2700);

    expect(send.mock.lastCall?.[0].data).toEqual({
      platform: 'app',
      code: 2,
      description: 'Cancelled',
      name: '',
      email: 'a@mail.example',
      contact: '',
      error: { ...failure.details, metadata: { order_id: 'O1' } },
    });
    expect(logEvent).toHaveBeenCalledTimes(events);
    expect(flow.currentStep().name).toBe('ready');
  });
});

/** Resolves after so many seconds. */
const after = (seconds: number, result?: object) =>
  new Promise<never>((resolve) => setTimeout(() => resolve(result as never), seconds * 1000));

async function payBy(checkout: Promise<never>) {
  jest.spyOn(razorpay, 'open').mockReturnValue(checkout);
  jest.spyOn(BondsService, 'getTimeline').mockResolvedValue({ data: { success: true } } as never);
  const flow = await openPaymentModes(BOND_FLOW);
  void flow.onPaymentModeSelect({ paymentMode: 'upi' });
  await jest.advanceTimersByTimeAsync(20_000);
  return flow;
}

test('a long checkout leads to no notice before its report is answered', async () => {
  const answer = { data: { success: true, data: { paymentStatus: 'success' } } };
  jest.spyOn(BondsService, 'sendRazorpayPayload').mockImplementation(() => after(5, answer));
  const flow = await payBy(after(30, { razorpay_payment_id: 'p' }));
  expect(isPaying(flow.currentStep())).toBe(true);
  await jest.advanceTimersByTimeAsync(13_000);
  expect(flow.currentStep().name).toBe('paying');
  await jest.advanceTimersByTimeAsync(3000);
  expect(flow.currentStep().name).toBe('ready');
});

test('a checkout that never answers leaves the page free, which says so at the first press', async () => {
  const flow = await payBy(new Promise(() => {}));
  expect(canStart(flow.currentStep())).toBe(true);
  presses.emit();
  expect(flow.currentStep().name).toBe('ready');
});
