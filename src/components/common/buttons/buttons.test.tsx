/*
 * Covers three things about buttons: the colours resolved for a style, scheme and disabled state,
 * the order of logging and handling a press, and the toast for an unsupported size. The colour
 * cases call `resolveButtonColors` directly, while the others render `RegularButton` with the
 * toast module mocked and `logEvent` stubbed.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { showToast } from '@/platform/toast';
import { AnalyticsService } from '@/services/AnalyticsService';
import { Color } from '@/theme/tokens';
import { resolveButtonColors } from './buttonColors';
import { RegularButton } from './RegularButton';

jest.mock('@/platform/toast');

const { Fill, Stroke, Text } = Color;

test.each([
  ['primary', 'default', false, Fill.brand.primary, undefined, Text['on-primary'].default],
  ['secondary', 'default', true, undefined, Stroke.disabled, Text.disabled],
  [
    'primary',
    'always-white',
    true,
    Fill.static['always-white-disabled'],
    undefined,
    Text.static['always-black-disabled'],
  ],
  ['tertiary', 'always-white', false, undefined, undefined, Text.static['always-white']],
] as const)('%s, %s, disabled %s', (style, color, disabled, background, border, content) => {
  expect(resolveButtonColors(style, color, disabled)).toEqual({ background, border, content });
});

test('a press is logged before onPress runs; a disabled button does neither', () => {
  // The stub and `onPress` push to the same array, so its order shows which of them ran first.
  const calls: string[] = [];
  jest.spyOn(AnalyticsService, 'logEvent').mockImplementation(({ eventName = '' }) => {
    calls.push(eventName);
  });
  const props = { label: 'Invest', eventName: 'Invest_Now', onPress: () => calls.push('pressed') };
  const { rerender } = render(<RegularButton {...props} />);
  fireEvent.press(screen.getByRole('button', { name: 'Invest' }));
  expect(calls).toEqual(['Invest_Now', 'pressed']);
  rerender(<RegularButton {...props} disabled />);
  fireEvent.press(screen.getByRole('button', { name: 'Invest' }));
  // Still the two entries of the first press, so the disabled button added neither an event nor a
  // call.
  expect(calls).toHaveLength(2);
});

test('an unsupported size is reported once', () => {
  const { rerender } = render(<RegularButton size="XS" label="Edit" />);
  rerender(<RegularButton size="XS" label="Save" />);
  // Only the label differs in the second render. A check that ran on every render would show two
  // toasts.
  expect(showToast).toHaveBeenCalledTimes(1);
  expect(showToast).toHaveBeenCalledWith('error', 'XS size is not supported in Regular Button.');
});
