/*
 * Runs the carousel on fake timers and checks autoplay, looping, pausing, dragging and the
 * accessibility settings. No test sends a layout event, so the carousel's width stays 0 and it
 * renders the current slide alone. That is why finding a slide's text is enough to prove that it
 * is the current one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';
import { KeyboardScroll } from '@/platform/views/KeyboardScroll';
import { Carousel } from './Carousel';

const DOTS = { size: 5, color: 'white', currentColor: 'black' };

/**
 * The trailing spread lets a test override the defaults, which include a period of 4000 ms and no
 * looping.
 */
async function open(items: string[], props: { loops?: boolean } = {}) {
  render(
    <Carousel
      items={items}
      height={80}
      period={4000}
      dots={DOTS}
      renderItem={(item) => <Text>{item}</Text>}
      {...props}
    />,
  );
  await act(async () => {}); // wait for the reduced-motion setting
}
const advance = (time: number) => act(() => jest.advanceTimersByTime(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('slides advance automatically and loop after the last', async () => {
  await open(['first', 'last'], { loops: true });
  // One millisecond short of the period, so the next step pins down the exact moment of the
  // change.
  advance(3999);
  expect(screen.getByText('first')).toBeTruthy();
  advance(1);
  expect(screen.getByText('last')).toBeTruthy();
  // The 300 ms transition counts towards the period, so the next change comes exactly 4000 ms
  // after the last one.
  advance(4000);
  expect(screen.getByText('first')).toBeTruthy();
});

test('without looping the last slide stays', async () => {
  await open(['first', 'last']);
  advance(20000);
  expect(screen.getByText('last')).toBeTruthy();
});

test('autoplay pauses during a touch', async () => {
  await open(['first', 'last'], { loops: true });
  fireEvent(screen.getByText('first'), 'touchStart');
  advance(20000);
  fireEvent(screen.getByText('first'), 'touchEnd');
  // The wait starts over when the touch ends: a whole period has to pass again, however long the
  // touch lasted.
  advance(3999);
  expect(screen.getByText('first')).toBeTruthy();
  advance(1);
  expect(screen.getByText('last')).toBeTruthy();
});

test('the page scrolls again after a swipe during which the other slides were removed', async () => {
  const page = (items: string[]) => (
    <KeyboardScroll testID="page">
      <Carousel items={items} height={80} renderItem={(item) => <Text>{item}</Text>} />
    </KeyboardScroll>
  );
  const touch = { nativeEvent: { pageX: 0, timestamp: 0 } };
  render(page(['first', 'last']));
  fireEvent(screen.getByText('first'), 'responderGrant', touch);
  expect(screen.getByTestId('page').props.scrollEnabled).toBe(false);
  // With one item left swiping is off, yet the drag that has already begun must still be able to
  // end and give scrolling back to the page.
  screen.rerender(page(['first']));
  fireEvent(screen.getByText('first'), 'responderEnd', touch);
  expect(screen.getByTestId('page').props.scrollEnabled).toBe(true);
});

test.each([
  ['reduced motion', 'isReduceMotionEnabled'],
  ['a screen reader', 'isScreenReaderEnabled'],
] as const)('with %s, autoplay is off but the dots still work', async (_, setting) => {
  // Has to precede `open`, during which the setting is read. The mocked answer serves one call.
  jest.spyOn(AccessibilityInfo, setting).mockResolvedValueOnce(true);
  await open(['first', 'last'], { loops: true });
  advance(20000);
  expect(screen.getByText('first')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Slide 2 of 2' }));
  expect(screen.getByText('last')).toBeTruthy();
});
