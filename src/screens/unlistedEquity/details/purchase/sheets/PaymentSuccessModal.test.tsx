import { fireEvent, render, screen } from '@testing-library/react-native';
import { PaymentSuccessModal } from './PaymentSuccessModal';

jest.mock('@/platform/views/Animation', () => ({ Animation: () => null }));

test.each([
  ['Explore', true],
  ['Close', false],
])('%s reports %p, and the system back nothing', (name, explores) => {
  jest.useFakeTimers();
  const onClose = jest.fn();
  render(<PaymentSuccessModal isVisible onClose={onClose} />);
  fireEvent(screen.getByLabelText('Order placed'), 'requestClose');
  fireEvent.press(screen.getByRole('button', { name }));
  expect(onClose.mock.calls).toEqual([[explores]]);
  screen.unmount();
  jest.runOnlyPendingTimers();
});
