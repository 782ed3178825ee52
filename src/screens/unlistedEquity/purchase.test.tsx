import { act, fireEvent, screen } from '@testing-library/react-native';
import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import { HttpError } from '@/http/HttpError';
import { showAlert } from '@/platform/alert';
import { presses } from '@/platform/lastPress';
import { navigationRef } from '@/platform/navigation';
import { renderPrompt } from '@/platform/simulator/renderPrompt';
import { storage } from '@/platform/storage';
import { showResultToast, showToast } from '@/platform/toast';
import { openRoute } from '@/testing/openRoute';
import { advance, answerSigning, button, isolateEachTest, press } from '@/testing/walkFlow';

jest.mock('@/platform/alert');
jest.mock('@/platform/toast');
jest.mock('@/platform/simulator/renderPrompt', () => ({ renderPrompt: jest.fn(() => () => {}) }));
jest.mock('@/screens/home/AppHomeScreen', () => ({ AppHomeScreen: () => null }));

const PAGE = 'UnlistedEquityAssetDetailsScreen';
const KELVARA = { isin: 'INE9KLV01013', assetCode: 'KELVARA', category: 'live' };
const ARJUN = '9000000004';
const VIKRAM = '9000000009';

const alert = jest.mocked(showAlert);
const toasts = () => jest.mocked(showResultToast).mock.calls.map(([, text]) => text);
const checkout = jest.mocked(renderPrompt);

async function open(as = ARJUN) {
  const { sandbox } = await openRoute('HomeScreen', { as });
  await act(async () => navigationRef.navigate(PAGE, KELVARA));
  await advance();
  return sandbox;
}

async function sign() {
  await press('Invest now', 400);
  await press('Proceed to Digio');
  await answerSigning('Sign');
  await advance();
}

async function payBy(mode: string) {
  fireEvent.press(screen.getByRole('radio', { name: mode }));
  await press('Pay Now');
}

async function answerAlert(choice: string) {
  act(() => alert.mock.lastCall?.[2]?.find(({ text }) => text === choice)?.onPress?.());
  await advance();
}

async function answerCheckout(choice: string) {
  checkout.mock.lastCall?.[1](choice);
  await advance();
}

async function returnToPage() {
  while (navigationRef.getCurrentRoute()?.name !== PAGE) {
    await act(async () => navigationRef.goBack());
    await advance();
  }
}

isolateEachTest();
beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation(() => {}); // callbacks in route parameters
});

test('a bank transfer whose response was lost still leads to its account', async () => {
  await open();
  await sign();
  const { updateOrder } = UnlistedEquityService;
  jest.spyOn(UnlistedEquityService, 'updateOrder').mockImplementationOnce(async (request) => {
    await updateOrder(request);
    throw new HttpError('network');
  });
  await payBy('NEFT/RTGS');
  expect(screen.getByText(/waiting for its confirmation/)).toBeOnTheScreen();
  expect(button('Pay Now')).toBeUndefined();
  await advance(5000);
  expect(navigationRef.getCurrentRoute()?.name).toBe('NEFTStepsScreen');
  await returnToPage();
  await press('Bank transfer details');
  expect(screen.getByText('SAHB0000777')).toBeOnTheScreen();
});

test('the user is asked before ordering beside a bank transfer, at another price', async () => {
  await open(VIKRAM);
  expect(screen.getByText('Cash Back')).toBeOnTheScreen();
  await sign();
  await payBy('NEFT/RTGS');
  await returnToPage();
  expect(screen.queryByText('Cash Back')).toBeNull();
  await press('Invest now');
  expect(alert.mock.lastCall?.[0]).toBe('You have ordered by bank transfer');
  await answerAlert('Not now');
  expect(button('Proceed to Digio')).toBeUndefined();
  await press('Invest now');
  await answerAlert('Order again');
  expect(button('Proceed to Digio')).toBeDefined();
});

test('the next payment waits until the host knows that the last one has failed', async () => {
  await open();
  await sign();
  const { razorpayPaymentCallback } = UnlistedEquityService;
  const send = jest.spyOn(UnlistedEquityService, 'razorpayPaymentCallback');
  send.mockImplementationOnce(async (report) => {
    await new Promise((resolve) => setTimeout(resolve, 10_000));
    return razorpayPaymentCallback(report);
  });
  await payBy('Net Banking');
  await answerCheckout('Close');
  await press('Pay Now');
  expect(checkout).toHaveBeenCalledTimes(1);
  await advance(10_000);
  expect(checkout).toHaveBeenCalledTimes(2);

  send.mockReturnValueOnce(new Promise(() => {}));
  await answerCheckout('Close');
  await press('Pay Now');
  await advance(15_000);
  expect(checkout).toHaveBeenCalledTimes(3);

  // That report may still arrive, and would end an order that awaits its transfer.
  await answerCheckout('Close');
  await payBy('NEFT/RTGS');
  await answerAlert('No, I did not'); // approve it in another app
  await advance(15_000);
  expect(alert.mock.lastCall?.[1]).toMatch('still being cancelled');
});

test('before another order, the user is asked whether the last payment was approved', async () => {
  await open();
  await sign();
  await payBy('Net Banking');
  await answerCheckout('Close');
  await returnToPage();
  expect(screen.getByText(/order is not placed/)).toBeOnTheScreen();
  await press('Invest now');
  expect(alert.mock.lastCall?.[0]).toBe(
    'Did you pay for your last order of Kelvara Commodity Exchange?',
  );
  await answerAlert('Yes, I did');
  await answerAlert('Not now');
  expect(button('I did not pay')).toBeDefined();
  await press('Invest now');
  await answerAlert('Order again');
  expect(button('Proceed to Digio')).toBeDefined();
});

test('a signature whose confirmation was lost counts, although its repetition is refused', async () => {
  await open();
  await press('Invest now', 400);
  await press('Proceed to Digio');
  const { handleDigioRedirection } = UnlistedEquityService;
  const send = jest.spyOn(UnlistedEquityService, 'handleDigioRedirection');
  send.mockImplementationOnce(async (url) => {
    await handleDigioRedirection(url);
    throw new HttpError('network');
  });
  send.mockRejectedValueOnce(new HttpError('refused', undefined, 'Processed already'));
  await answerSigning('Sign');
  await answerAlert('Try again');
  expect(navigationRef.getCurrentRoute()?.name).toBe('PaymentModeScreen');
});

test('an order that was paid before it could be cancelled is shown as placed', async () => {
  await open();
  await sign();
  await returnToPage();
  expect(toasts()).toEqual([expect.stringMatching('not received a payment')]);
  await press('Invest now', 400);
  const { isin } = KELVARA;
  const pending = (await UnlistedEquityService.getPendingTransactionList()).data.data;
  const order = { isin, orderId: pending?.[0]?.orderId ?? '' };
  const payment = await UnlistedEquityService.updateOrder({ ...order, paymentType: 'netbanking' });
  const data = { razorpay_payment_id: 'p', razorpay_order_id: payment.data.data?.orderId };
  await UnlistedEquityService.razorpayPaymentCallback({ isin, data });
  await press('Cancel all');
  expect(alert.mock.lastCall?.[1]).toMatch(/may have been paid/);
  expect(screen.getByText(/^Your order is placed successfully/)).toBeOnTheScreen();
});

test('a checkout that never answers locks nobody in', async () => {
  await open();
  await sign();
  await payBy('Net Banking');
  await advance(15_000);
  expect(button('Pay Now')).toBeUndefined();
  act(() => presses.emit()); // nothing covers the app
  await press('I did not pay');
  await press('Pay Now');
  await answerCheckout('Pay');
  expect(navigationRef.getCurrentRoute()?.name).toBe(PAGE);
});

test('nothing is ordered if the phone has no room for its record', async () => {
  await open();
  const order = jest.spyOn(UnlistedEquityService, 'createOrder');
  const setItem = jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('Full'));
  await press('Invest now', 400);
  await press('Proceed to Digio');
  setItem.mockRestore();
  expect(order).not.toHaveBeenCalled();
  expect(showToast).toHaveBeenCalledWith('error', expect.stringMatching(/storage is full/));
  expect(button('Invest now')).toBeEnabled();
});
