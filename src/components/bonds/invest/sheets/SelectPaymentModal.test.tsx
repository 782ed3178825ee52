/*
 * Checks which payment modes the sheet offers, which one it reports and how long a choice lasts.
 * The helpers find elements by role and visible text, and the tests share one onClose mock.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SelectPaymentModal } from './SelectPaymentModal';

const onClose = jest.fn();
const sheet = (isOpen: boolean, userAmount?: number, rfqCugUser?: boolean) => (
  <SelectPaymentModal {...{ isOpen, userAmount, rfqCugUser, onClose }} />
);
const press = (role: string, name: string) => fireEvent.press(screen.getByRole(role, { name }));
/**
 * The anchored pattern skips the note, which mentions Net Banking and NEFT/RTGS inside a longer
 * text. Results come in render order, so the tests check the order too.
 */
const listed = () =>
  screen.getAllByText(/^(UPI|Net Banking|NEFT\/RTGS)$/).map((text) => text.props.children);
const selected = () => screen.getByRole('radio', { checked: true });

beforeEach(() => {
  jest.useFakeTimers();
  // Calls would otherwise carry over and break the next test's exact comparison.
  onClose.mockClear();
});

// UPI is still offered at 99,999.99 but not at 100,000, where the first remaining mode becomes the
// default.
test.each([
  [99_999.99, false, ['UPI', 'Net Banking', 'NEFT/RTGS'], 'upi'],
  [undefined, undefined, ['UPI', 'Net Banking', 'NEFT/RTGS'], 'upi'],
  [100_000, false, ['Net Banking', 'NEFT/RTGS'], 'nb'],
  [5000, true, ['NEFT/RTGS'], 'neft'],
])('for %s, RFQ group %s, offers %j and pays by %s', (amount, isRfqUser, labels, paymentMode) => {
  render(sheet(true, amount, isRfqUser));
  expect(listed()).toEqual(labels);
  press('button', 'Pay');
  expect(onClose.mock.calls).toEqual([[{ paymentMode }]]);
});

test('reports the chosen mode and the close icon, and ignores the back action', () => {
  render(sheet(true, 5000));
  press('radio', 'NEFT/RTGS');
  // The event climbs from the radio to the nearest onRequestClose handler, and must add no call to
  // the two expected below.
  fireEvent(selected(), 'requestClose');
  press('button', 'Pay');
  press('button', 'Close');
  expect(onClose.mock.calls).toEqual([[{ paymentMode: 'neft' }], [{ paymentMode: 'close' }]]);
});

test('stays as it was while it slides out, and drops the choice for a new showing or amount', () => {
  render(sheet(true, 200_000));
  press('radio', 'NEFT/RTGS');
  // The amount is left out on purpose: it defaults to 0, which would bring UPI back if the sheet
  // didn't hold the last one.
  screen.rerender(sheet(false));
  expect(listed()).toEqual(['Net Banking', 'NEFT/RTGS']);
  expect(selected()).toHaveTextContent('NEFT/RTGS');

  screen.rerender(sheet(true, 200_000));
  expect(selected()).toHaveTextContent('Net Banking');
  press('radio', 'NEFT/RTGS');
  screen.rerender(sheet(true, 300_000));
  expect(selected()).toHaveTextContent('Net Banking');
});
