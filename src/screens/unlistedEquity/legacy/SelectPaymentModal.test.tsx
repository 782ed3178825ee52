/*
 * Checks which payment modes the sheet offers for an amount, and which one Pay Now hands to the
 * caller.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ThemeProvider } from '@/theme/ThemeContext';
import { SelectPaymentModal } from './SelectPaymentModal';

// NEFT is disabled, so its absence from the list tests that flag and not the amount.
jest.mock('@/hooks/useRemoteConfig', () => ({
  useRemoteConfig: () => ({
    paymentModes: [
      { label: 'UPI', value: 'upi', enabled: true },
      { label: 'Net banking', value: 'netbanking', enabled: true },
      { label: 'NEFT', value: 'neft', enabled: false },
    ],
  }),
}));

test('lists the enabled modes that take the amount, and hands over the selected one', () => {
  const createOrder = jest.fn();
  const sheet = (amount: number) => (
    <SafeAreaProvider>
      <ThemeProvider>
        <SelectPaymentModal
          isVisible
          {...{ amount, createOrder }}
          setShowPaymentModal={jest.fn()}
        />
      </ThemeProvider>
    </SafeAreaProvider>
  );
  const payNow = () => fireEvent.press(screen.getByRole('button', { name: 'Pay Now' }));

  render(sheet(100_000));
  // getByRole throws on a second match, so this also proves that UPI is left out at 1,00,000.
  expect(screen.getByRole('radio')).toHaveTextContent('Net banking');
  payNow();
  // One rupee less lets UPI in again. No radio was pressed, so the preselected mode has to follow
  // the amount by itself.
  screen.rerender(sheet(99_999));
  payNow();
  expect(createOrder.mock.calls).toEqual([
    [{ paymentMode: 'netbanking' }],
    [{ paymentMode: 'upi' }],
  ]);
});
