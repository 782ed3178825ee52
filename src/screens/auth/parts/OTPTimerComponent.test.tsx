import { act, render, screen } from '@testing-library/react-native';
import { OTPTimerComponent } from './OTPTimerComponent';

test('the countdown goes on while the phone has stopped the timers of the app', () => {
  jest.useFakeTimers();
  const setShowTimer = jest.fn();
  render(<OTPTimerComponent setShowTimer={setShowTimer} />);
  const advance = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  expect(screen.getByText('in 30s')).toBeOnTheScreen();
  advance(1000);
  expect(screen.getByText('in 29s')).toBeOnTheScreen();

  jest.setSystemTime(Date.now() + 15_000); // in the messages app
  advance(1000);
  expect(screen.getByText('in 13s')).toBeOnTheScreen();
  advance(12_000);
  expect(setShowTimer).not.toHaveBeenCalled();
  advance(1000);
  expect(setShowTimer.mock.calls).toEqual([[false]]);
});
