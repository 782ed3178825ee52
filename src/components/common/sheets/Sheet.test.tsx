import { NavigationContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { whenLayersStandStill } from '@/platform/movingLayers';
import { Text } from '@/theme/typography';
import { Sheet } from './Sheet';

test('a sheet reopened while it is closing stays open', () => {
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

test('a sheet that follows another is presented once that one has slid away', () => {
  jest.useFakeTimers();
  const show = (step: string) => (
    <>
      {['Consent', 'Payment'].map((label) => (
        <Sheet key={label} isOpen={step === label} label={label}>
          <Text>{label}</Text>
        </Sheet>
      ))}
    </>
  );
  render(show('Consent'));
  screen.rerender(show('Payment'));
  expect(screen.queryByText('Payment')).toBeNull();

  act(() => jest.advanceTimersByTime(400));
  screen.getByText('Payment');
  expect(screen.queryByText('Consent')).toBeNull();
});

test('a checkout waits until a sheet has slid away', async () => {
  jest.useFakeTimers();
  const show = (isOpen: boolean) => (
    <Sheet isOpen={isOpen} label="Payment">
      <Text>Pay now</Text>
    </Sheet>
  );
  const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  render(show(true));
  await wait(400);
  screen.rerender(show(false));
  const openCheckout = jest.fn();
  void whenLayersStandStill().then(openCheckout);
  await wait(200);
  expect(openCheckout).not.toHaveBeenCalled();
  await wait(200);
  expect(openCheckout).toHaveBeenCalled();
});

test('a covered sheet counts as closed only once its parent has closed it', () => {
  jest.useFakeTimers();
  const onClosed = jest.fn();
  const show = (isOpen: boolean, isCovered: boolean) => {
    const navigation = { isFocused: () => !isCovered, addListener: () => () => {} };
    return (
      <NavigationContext value={navigation as never}>
        <Sheet isOpen={isOpen} label="Payment" onClosed={onClosed}>
          <Text>Pay now</Text>
        </Sheet>
      </NavigationContext>
    );
  };
  const rerender = (isOpen: boolean, isCovered: boolean) => {
    screen.rerender(show(isOpen, isCovered));
    act(() => jest.advanceTimersByTime(400));
  };
  render(show(true, false));
  rerender(true, true);
  expect(screen.queryByText('Pay now')).toBeNull();
  rerender(true, false);
  screen.getByText('Pay now');
  expect(onClosed).not.toHaveBeenCalled();

  rerender(true, true);
  rerender(false, true);
  expect(onClosed).toHaveBeenCalledTimes(1);

  rerender(true, false);
  screen.rerender(show(false, true)); // by a button that also opens the other screen
  screen.getByText('Pay now');
});
