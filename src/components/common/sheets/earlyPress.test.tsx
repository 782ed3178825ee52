import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Sheet } from '@/components/common/sheets/Sheet';

jest.unmock('@/hooks/useIsReadable');

test('a press that lands on a sheet before it can be read does nothing, at every opening', () => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  const sheet = (isOpen: boolean) => (
    <Sheet isOpen={isOpen} label="Sale" duration={400}>
      <RegularButton size="M" label="Sell Gold" onPress={onPress} />
    </Sheet>
  );
  const pressAfter = (ms: number) => {
    act(() => jest.advanceTimersByTime(ms));
    fireEvent.press(screen.getByRole('button', { name: 'Sell Gold' }));
  };
  render(sheet(true));
  pressAfter(600);
  expect(onPress).not.toHaveBeenCalled();
  pressAfter(450);
  expect(onPress).toHaveBeenCalledTimes(1);

  screen.rerender(sheet(false));
  act(() => jest.advanceTimersByTime(400));
  screen.rerender(sheet(true));
  pressAfter(600);
  expect(onPress).toHaveBeenCalledTimes(1);
});
