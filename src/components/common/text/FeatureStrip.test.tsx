import { act, render, screen } from '@testing-library/react-native';
import { Animated } from 'react-native';
import { FeatureStrip } from './FeatureStrip';

const { timing } = Animated;

beforeEach(() => {
  jest.useFakeTimers();
  // What the phone itself moves arrives at once in jest; this way it takes its time.
  jest
    .spyOn(Animated, 'timing')
    .mockImplementation((value, options) => timing(value, { ...options, useNativeDriver: false }));
});

const FEATURES = ['one', 'two', 'three'];

/** What is seen, second by second. */
async function watch(seconds: number): Promise<string> {
  const seen: (string | undefined)[] = [];
  for (let second = 0; second < seconds; second += 1) {
    await act(() => jest.advanceTimersByTime(1000));
    seen.push(FEATURES.find((text) => screen.queryByText(text, { hidden: false })));
  }
  return seen.join(' ');
}

test('the texts take turns, one every two seconds', async () => {
  render(<FeatureStrip features={FEATURES} />);
  expect(await watch(9)).toBe('one one two two three three one one two');
});

test('a change that outlasts the time between two is brought to its end', async () => {
  render(<FeatureStrip features={FEATURES} animationDuration={2500} />);
  expect(await watch(9)).toBe('one one one one two two two two three');
});

test('a list that has become shorter still shows a text', async () => {
  const { rerender } = render(<FeatureStrip features={FEATURES} />);
  await watch(5);
  rerender(<FeatureStrip features={['one']} />);
  expect(await watch(3)).toBe('one one one');
});
