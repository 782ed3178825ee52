import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AlertHost, showAlert } from './alert.web';

beforeEach(() => jest.useFakeTimers());
const read = () => act(() => jest.advanceTimersByTime(600));

test('alerts are queued, and a button may open another alert', () => {
  render(<AlertHost />);
  act(() => {
    showAlert('Log out?', undefined, [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Logout', onPress: () => showAlert('', 'Unable to logout.') },
    ]);
    showAlert('Enable Notifications');
  });
  expect(screen.queryByText('Enable Notifications')).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: 'Logout' }));
  screen.getByText('Log out?'); // the second tap of a double tap
  read();
  fireEvent.press(screen.getByRole('button', { name: 'Logout' }));
  screen.getByText('Enable Notifications');
  read();
  fireEvent.press(screen.getByRole('button', { name: 'OK' }));
  screen.getByText('Unable to logout.');
  read();
  fireEvent.press(screen.getByRole('button', { name: 'OK' }));
  expect(screen.queryByRole('button')).toBeNull();
});

test.each([
  ['presses Cancel', { text: 'Cancel', style: 'cancel' }, true],
  ['never presses the only action', { text: 'Update Now' }, false],
] as const)('Escape %s', (_, button, closes) => {
  const onPress = jest.fn();
  render(<AlertHost />);
  act(() => showAlert('', 'A new version is there', [{ ...button, onPress }]));
  read();
  const event = { key: 'Escape', stopPropagation() {} };
  fireEvent(screen.getByText(button.text), 'keyUp', event);
  expect(onPress).toHaveBeenCalledTimes(closes ? 1 : 0);
});
