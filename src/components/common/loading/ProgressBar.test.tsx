/*
 * Covers the labels of `ProgressBar`, the values that hide it and the animation of its fill, with
 * fake timers that stop the animation at chosen moments.
 */
import { act, render, screen } from '@testing-library/react-native';
import { ProgressBar } from './ProgressBar';

jest.useFakeTimers();

test.each([
  ['45', 'bonds', '45% Sold'],
  [12.5, undefined, '12.5% Sold'],
  [100, 'bonds', '100% Sold Out'],
  [100, 'ipo', '100% Subscribed'],
])('%s of %s reads %s', (percentage, assetType, label) => {
  render(<ProgressBar percentage={percentage} assetType={assetType} />);
  expect(screen.getByText(label)).toBeOnTheScreen();
});

test.each([0, undefined, '', 'na', -5, 101])('%s shows nothing', (percentage) => {
  render(<ProgressBar percentage={percentage} />);
  expect(screen.toJSON()).toBeNull();
});

test('the bar animates to a new value', () => {
  // Advances the clock first, then takes the fill's width out of the serialized tree.
  const widthAfter = (time: number) => {
    act(() => jest.advanceTimersByTime(time));
    return /"width":"([\d.]+)%"}/.exec(JSON.stringify(screen.toJSON()))?.[1];
  };
  const { rerender } = render(<ProgressBar percentage={40} />);
  expect(widthAfter(0)).toBe('0');
  expect(widthAfter(600)).toBe('40');
  rerender(<ProgressBar percentage={60} />);
  // Half of the 500 ms animation has passed, and the easing is symmetric: 40 + (60 - 40) / 2 = 50.
  expect(widthAfter(250)).toBe('50');
  expect(widthAfter(350)).toBe('60');
});
