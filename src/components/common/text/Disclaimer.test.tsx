/*
 * Tests both disclaimers against the app's store, whose config is changed through `configure`, and
 * with fake timers that `wait` moves on. The store outlives a test, so a test that relies on a
 * text, or on having none, sets that first.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { setAppData } from '@/store/appData';
import { store } from '@/store/store';
import { Disclaimer } from './Disclaimer';
import { Disclaimer as LegacyDisclaimer } from './legacy/Disclaimer';

const GOLD = 'Prices follow the market and may fall.';

/**
 * The async `act` also lets pending promises and the updates they cause finish.
 */
const wait = (time: number) => act(async () => jest.advanceTimersByTime(time));
const configure = (disclaimers: unknown) =>
  act(async () => store.dispatch(setAppData({ disclaimers })));

async function open(view: ReactElement) {
  render(<Provider store={store}>{view}</Provider>);
  await wait(0);
}

beforeEach(() => {
  jest.useFakeTimers();
  globalThis.fetch = () => new Promise(() => {}); // no icons
});

test('opening it shows the text as it is configured now', async () => {
  await configure(undefined);
  await open(<Disclaimer mode="bullion" />);
  fireEvent.press(screen.getByRole('button', { name: 'Disclaimer', expanded: false }));
  await wait(300);
  await configure({ bullion: GOLD });
  expect(screen.getByText(GOLD)).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Disclaimer', expanded: true }));
  expect(screen.queryByText(GOLD)).toBeNull();
});

test('the page scrolls to its end once the text has opened, and never on closing', async () => {
  // Throwing also checks that a failing scroll does no harm to the component.
  const scrollToEnd = jest.fn(() => {
    throw new Error('The page is gone');
  });
  await open(<Disclaimer scrollViewRef={{ current: { scrollToEnd } }} />);
  const press = () => fireEvent.press(screen.getByRole('button', { name: 'Disclaimer' }));
  press();
  // One millisecond short of the 300 that the text gets to expand.
  await wait(299);
  expect(scrollToEnd).not.toHaveBeenCalled();
  await wait(1);
  expect(scrollToEnd).toHaveBeenCalledWith({ animated: true });
  press();
  await wait(300);
  press();
  press(); // closed again before it had opened
  await wait(300);
  // Only the first opening scrolled: the second was closed before its 300 ms had passed, which
  // cancelled the timer.
  expect(scrollToEnd).toHaveBeenCalledTimes(1);
});

test('the legacy disclaimer renders only when it has text and is not loading', async () => {
  await configure({ fd: 'Interest is taxable.' });
  await open(
    <>
      <LegacyDisclaimer mode="fd" loading />
      <LegacyDisclaimer mode="gold" />
    </>,
  );
  // The first has text but is loading; the second isn't loading, but `gold` has no text.
  expect(screen.toJSON()).toBeNull();
  screen.unmount();

  await open(<LegacyDisclaimer mode="fd" showButton />);
  expect(screen.getByText('Interest is taxable.')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { expanded: true }));
  expect(screen.queryByText('Interest is taxable.')).toBeNull();
});
