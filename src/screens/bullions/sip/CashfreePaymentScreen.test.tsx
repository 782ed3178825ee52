import { act, fireEvent } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { openRoute } from '@/testing/openRoute';

const mockGoBack = jest.fn();
jest.mock('react-native-webview', () => ({
  WebView: jest.requireActual('react-native-webview/lib/WebView.android').default,
}));
jest.mock('react-native-webview/lib/RNCWebViewNativeComponent', () => ({
  __esModule: true,
  default: jest.requireActual('react-native').View,
  Commands: { goBack: mockGoBack },
}));
jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({
  __esModule: true,
  default: { shouldStartLoadWithLockIdentifier: jest.fn() },
}));

test('a link to a UPI app that Android also tries to load opens it once, and the checkout stays', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const { screen } = await openRoute('CashfreePaymentScreen', { as: '9000000003' });
  const checkout = await screen.findByLabelText('Payment Checkout');
  jest.useFakeTimers();

  // What RNCWebViewClient sends after 250 ms without an answer, in this order.
  const nativeEvent = { url: 'upi://mandate?am=500', lockIdentifier: 1, loading: false };
  const error = { code: -10, description: 'net::ERR_UNKNOWN_URL_SCHEME' };
  let isPrevented = false;
  fireEvent(checkout, 'shouldStartLoadWithRequest', { nativeEvent });
  fireEvent(checkout, 'loadingFinish', { nativeEvent });
  fireEvent(checkout, 'loadingError', {
    nativeEvent: { ...nativeEvent, ...error },
    persist() {},
    preventDefault: () => {
      isPrevented = true;
    },
    isDefaultPrevented: () => isPrevented,
  });
  fireEvent(checkout, 'loadingStart', { nativeEvent });
  await act(() => jest.advanceTimersByTimeAsync(1000));

  expect(openURL.mock.calls).toEqual([['upi://mandate?am=500']]);
  expect(mockGoBack).toHaveBeenCalledTimes(1);
  expect(screen.queryByText(/Something went wrong|Error loading page/)).toBeNull();
  expect(screen.getByLabelText('Payment Checkout')).toBeOnTheScreen();
});
