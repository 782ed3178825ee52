import { BondsService } from '@/api/BondsService';
import { razorpay } from '@/platform/sdk/razorpay';
import { showToast } from '@/platform/toast';
import { AnalyticsService } from '@/services/AnalyticsService';
import { buyerOf } from '../investor';
import { BOND_FLOW, type FlowOptions, MLD_FLOW } from './flowOptions';
import { createInvestFlow } from './investFlow';
import type { InvestStep } from './investStep';

jest.mock('@/platform/toast');
jest.mock('@/platform/platformName', () => ({ platformName: 'ios' }));

const order = { orderId: 'O1' };
const logEvent = jest.spyOn(AnalyticsService, 'logEvent');

function flowAt(first: InvestStep, options: FlowOptions) {
  let step = first;
  const page = { asset: { product: 'a' }, buyer: buyerOf(), refreshAllData() {} };
  const state = {
    currentStep: () => step,
    page: () => page,
    isMounted: () => true,
    goTo(next: InvestStep) {
      step = next;
    },
  };
  return { ...createInvestFlow(state, options), ...state };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => jest.useRealTimers());

describe.each([
  {
    name: 'bond',
    options: BOND_FLOW,
    refusal: 'Something went wrong',
    afterCancel: 'paymentMode',
    more: { metadata: { order_id: 'O1' } },
    events: 3,
  },
  {
    name: 'debenture',
    options: MLD_FLOW,
    refusal: 'Too late',
    afterCancel: 'ready',
    more: {},
    events: 0,
  },
])('the purchase of a $name', ({ options, refusal, afterCancel, more, events }) => {
  test('tells of a refused bank transfer', async () => {
    const response = { data: { success: false, message: 'Too late' } };
    jest.spyOn(BondsService, 'updatePaymentOrder').mockResolvedValue(response as never);
    const flow = flowAt({ name: 'paymentMode', order }, options);
    await flow.onPaymentModeSelect({ paymentMode: 'neft' });
    expect(showToast).toHaveBeenCalledWith('error', refusal);
    expect(flow.currentStep().name).toBe('ready');
  });

  test('can leave the bank details without confirming', () => {
    const flow = flowAt({ name: 'neft', order }, options);
    flow.cancelNeft();
    expect(flow.currentStep().name).toBe(afterCancel);
  });

  test('reports a closed checkout in the form of iOS', async () => {
    const failure = { code: 2, description: 'Cancelled', details: { email: 'a@mail.example' } };
    jest.spyOn(razorpay, 'open').mockRejectedValue(failure);
    const send = jest.spyOn(BondsService, 'sendRazorpayPayload').mockRejectedValue(new Error());
    const flow = flowAt({ name: 'paymentMode', order }, options);
    flow.onPaymentModeSelect({ paymentMode: 'nb' });
    await jest.advanceTimersByTimeAsync(2700);

    expect(send.mock.lastCall?.[0].data).toEqual({
      platform: 'app',
      code: 2,
      description: 'Cancelled',
      name: '',
      email: 'a@mail.example',
      contact: '',
      error: { ...failure.details, ...more },
    });
    expect(logEvent).toHaveBeenCalledTimes(events);
    expect(flow.currentStep().name).toBe('ready');
  });
});
