/*
 * Checks how the transfer sheet reports its two ways out: the button passes true to onClose, while
 * the close icon calls onCancel or, without it, passes false to onClose.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { NeftInstructionsModal } from './NeftInstructionsModal';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => jest.useFakeTimers());

// 100,000.126 is rounded to two decimals; zero leaves the amount off the label.
test.each([
  [100_000.126, 'Pay ₹1,00,000.13'],
  [0, 'Pay'],
])('for %s, "%s" confirms the order and stays while the sheet slides out', (amount, label) => {
  const onClose = jest.fn();
  render(<NeftInstructionsModal isOpen userAmount={amount} onClose={onClose} />);
  press(label);
  expect(onClose.mock.calls).toEqual([[true]]);
  // This render omits userAmount, so the label survives only if the sheet holds on to the amount
  // it last showed.
  screen.rerender(<NeftInstructionsModal isOpen={false} onClose={onClose} />);
  expect(screen.getByText(label)).toBeOnTheScreen();
});

test('the close icon never confirms the order', () => {
  const [onClose, onCancel] = [jest.fn(), jest.fn()];
  render(<NeftInstructionsModal isOpen onClose={onClose} onCancel={onCancel} />);
  press('Close');
  expect([onCancel.mock.calls, onClose.mock.calls]).toEqual([[[]], []]);

  screen.rerender(<NeftInstructionsModal isOpen onClose={onClose} />);
  press('Close');
  expect(onClose.mock.calls).toEqual([[false]]);
});
