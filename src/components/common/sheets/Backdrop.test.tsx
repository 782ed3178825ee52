import { fireEvent, render, screen } from '@testing-library/react-native';
import { Backdrop } from './Backdrop';

test('screen readers close it without touching its middle, which the content covers', () => {
  const close = jest.fn();
  render(<Backdrop onPress={close} />);
  const button = screen.getByRole('button', { name: 'Close' });
  fireEvent(button, 'accessibilityTap'); // iOS
  expect(close).toHaveBeenCalledTimes(1);
  expect(button.props.tabIndex).toBe(0); // Android sends clicks to focusable views only
});
