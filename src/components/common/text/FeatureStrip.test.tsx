/*
 * Follows the strip on a fake clock, noting which text is exposed to screen readers at each full
 * second, and checks the single label they get when one is running.
 */
import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Animated } from 'react-native';
import { FeatureStrip } from './FeatureStrip';

/**
 * Taken before the spy is set, or the mock would call itself without end.
 */
const { timing } = Animated;

beforeEach(() => {
  jest.useFakeTimers();
  // Native-driver animations finish instantly in Jest; in JS they follow the fake timers.
  jest
    .spyOn(Animated, 'timing')
    .mockImplementation((value, options) => timing(value, { ...options, useNativeDriver: false }));
});

const FEATURES = ['one', 'two', 'three'];

/** The visible text, sampled once a second. */
async function watch(seconds: number): Promise<string> {
  const seen: (string | undefined)[] = [];
  for (let second = 0; second < seconds; second += 1) {
    await act(() => jest.advanceTimersByTime(1000));
    // The slot with the other text is `aria-hidden`, so it isn't found.
    seen.push(FEATURES.find((text) => screen.queryByText(text, { hidden: false })));
  }
  return seen.join(' ');
}

test('the texts rotate, one every two seconds', async () => {
  render(<FeatureStrip features={FEATURES} />);
  expect(await watch(9)).toBe('one one two two three three one one two');
});

test('a transition longer than the interval still completes', async () => {
  render(<FeatureStrip features={FEATURES} animationDuration={2500} />);
  // The change begun at 2 s ends at 4.5 s; the tick at 4 s falls within it and has no effect. The
  // next change runs from 6 s to 8.5 s.
  expect(await watch(9)).toBe('one one one one two two two two three');
});

test('a list that has become shorter still shows a text', async () => {
  const { rerender } = render(<FeatureStrip features={FEATURES} />);
  await watch(5);
  rerender(<FeatureStrip features={['one']} />);
  // The index stands at 2 by now, and 2 % 1 = 0 picks the only text.
  expect(await watch(3)).toBe('one one one');
});

test('a screen reader finds all texts in one place', async () => {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValueOnce(true);
  render(<FeatureStrip features={FEATURES} />);
  expect(await screen.findByLabelText('one\ntwo\nthree')).toBeOnTheScreen();
});
