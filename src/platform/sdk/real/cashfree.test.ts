import { AppState, Platform } from 'react-native';
import { CFPaymentGatewayService } from 'react-native-cashfree-pg-sdk';
import { cashfree } from './cashfree';

jest.mock('react-native-cashfree-pg-sdk', () => ({
  CFPaymentGatewayService: { setCallback: jest.fn(), doWebPayment: jest.fn() },
}));

const { setCallback, doWebPayment } = jest.mocked(CFPaymentGatewayService);
const session = { sessionId: 'S', orderId: 'A', environment: 'PRODUCTION' } as const;

test('each result is delivered once, to the handlers of the moment and with its order', async () => {
  const removed = { onVerify: jest.fn(), onError: jest.fn() };
  const present = { onVerify: jest.fn(), onError: jest.fn() };
  cashfree.onResult(removed);
  cashfree.removeHandlers();
  cashfree.onResult(present);
  await cashfree.startWebCheckout(session);
  expect(setCallback).toHaveBeenCalledTimes(1);
  const sdk = setCallback.mock.calls[0]?.[0];
  sdk?.onVerify('B');
  sdk?.onError({ getCode: () => 'action_cancelled' } as never, '');
  expect(present.onVerify.mock.calls).toEqual([['B']]);
  expect(present.onError.mock.calls).toEqual([[{ code: 'action_cancelled' }, 'A']]);
  expect(removed.onVerify).not.toHaveBeenCalled();
});

test('a checkout without a session does not open', async () => {
  doWebPayment.mockClear();
  await expect(cashfree.startWebCheckout({ ...session, sessionId: '' })).rejects.toThrow('empty');
  expect(doWebPayment).not.toHaveBeenCalled();
});

test.each([
  ['without a word', false, 'action_cancelled'],
  ['with a result', true, 'payment_failed'],
])(
  'an app that Android shows again %s hears once that the checkout is over',
  async (_, isTold, code) => {
    jest.useFakeTimers();
    jest.replaceProperty(Platform, 'OS', 'android');
    const listen = jest.spyOn(AppState, 'addEventListener');
    const onError = jest.fn();
    cashfree.removeHandlers();
    cashfree.onResult({ onVerify: jest.fn(), onError });
    await cashfree.startWebCheckout(session);
    const setAppState = listen.mock.lastCall?.[1];
    setAppState?.('background');
    setAppState?.('active');
    const sdk = setCallback.mock.calls[0]?.[0];
    if (isTold) sdk?.onError({ getCode: () => 'payment_failed' } as never, 'A');
    jest.advanceTimersByTime(5000);
    expect(onError.mock.calls).toEqual([[{ code }, 'A']]);
  },
);
