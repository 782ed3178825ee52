/*
 * Checks the blink by reading the opacity of the rendered root at chosen moments of a fake clock,
 * once with motion allowed and once with it reduced.
 */
import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { BlinkingTextComponent } from './BlinkingTextComponent';

// Values on the native driver can't be read here.
jest.mock('@/platform/views/motion', () => ({
  timing: (value: unknown, options: object) =>
    require('react-native').Animated.timing(value, { ...options, useNativeDriver: false }),
}));
jest.useFakeTimers();

function opacityAfter(time: number) {
  act(() => jest.advanceTimersByTime(time));
  return Number(Number(screen.root.props.style.opacity).toFixed(1));
}

test.each([
  ['fades in, stays, fades out and begins again', false, [0, 0.5, 1, 1, 0.5, 1]],
  ['stays visible when motion is reduced', true, [1, 1, 1, 1, 1, 1]],
])('the text %s', async (_, isReduced, opacities) => {
  jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(isReduced);
  render(<BlinkingTextComponent inputText="Selling fast" duration={1000} />);
  // Lets the mocked setting arrive before the first reading.
  await act(async () => {});
  // The steps add up, so the readings fall at 0, 500, 1100, 1450, 2000 and 3700 ms.
  expect([0, 500, 600, 350, 550, 1700].map(opacityAfter)).toEqual(opacities);
});
