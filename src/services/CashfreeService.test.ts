import { waitFor } from '@testing-library/react-native';
import { BullionsService } from '@/api/BullionsService';
import { renderPrompt } from '@/platform/simulator/renderPrompt';
import { showToast } from '@/platform/toast';
import { validateQuote } from '@/store/bullions/confirmation';
import { fetchQuote } from '@/store/bullions/quotes';
import { store } from '@/store/store';
import { GOLD, openBullions } from '@/testing/bullionCustomer';
import { startSandbox } from '@/testing/sandbox';
import { CashfreeService } from './CashfreeService';

jest.mock('@/platform/simulator/renderPrompt', () => ({ renderPrompt: jest.fn(() => () => {}) }));
jest.mock('@/platform/toast');

declare const device: { answerPrompt(choice: string): void };

const sandbox = startSandbox();
const slice = () => store.getState().bullions;

const onPaymentSuccess = jest.fn();
const onPaymentError = jest.fn();

beforeEach(async () => {
  jest.clearAllMocks();
  await openBullions(sandbox);
  CashfreeService.subscribe({ onPaymentSuccess, onPaymentError });
});
afterEach(CashfreeService.unsubscribe);

test.each([
  ['Pay', 'SUCCESS', onPaymentSuccess],
  ['Pay through a slow bank', 'PENDING', onPaymentSuccess],
  ['Let the payment fail', 'FAILED', onPaymentError],
  ['Close', 'PENDING', onPaymentError],
])('"%s": the order is %s', async (choice, status, handler) => {
  const gram = { productId: GOLD, quantity: '1', unit: 'W', mode: 'EXECUTE' } as const;
  const orderId = String((await fetchQuote('BUY', gram)).order_id);
  const { payment_session_id: sessionId } = await validateQuote({ orderId });

  CashfreeService.initializePayment({ orderId, sessionId });
  await waitFor(() => expect(renderPrompt).toHaveBeenCalled());
  device.answerPrompt(choice);
  await waitFor(() => expect(handler).toHaveBeenCalledTimes(1));
  expect(onPaymentSuccess.mock.calls.length + onPaymentError.mock.calls.length).toBe(1);

  const { data } = await BullionsService.getPaymentStatus({ orderId });
  expect(data.data?.payment_status).toBe(status);
  await waitFor(() => expect(slice().portfolio.XAU).toBeDefined());
});

test('a payment without a session does not start', async () => {
  CashfreeService.initializePayment({ orderId: 'BLN1' });
  await waitFor(() => expect(showToast).toHaveBeenCalledWith('error', expect.any(String)));
  expect(renderPrompt).not.toHaveBeenCalled();
});
