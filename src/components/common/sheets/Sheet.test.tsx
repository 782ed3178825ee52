import { act, render, screen } from '@testing-library/react-native';
import { Text } from '@/theme/typography';
import { Sheet } from './Sheet';

test('a sheet that is opened again while it leaves stays', () => {
  jest.useFakeTimers();
  const onClosed = jest.fn();
  const show = (isOpen: boolean) => (
    <Sheet isOpen={isOpen} label="Payment" onClosed={onClosed}>
      <Text>Pay now</Text>
    </Sheet>
  );
  const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
  render(show(true));
  wait(400);
  screen.rerender(show(false));
  screen.rerender(show(true));
  wait(400);
  expect(onClosed).not.toHaveBeenCalled();
  screen.getByText('Pay now');

  screen.rerender(show(false));
  wait(400);
  expect(onClosed).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Pay now')).toBeNull();
});
