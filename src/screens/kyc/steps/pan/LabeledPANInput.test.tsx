/*
 * Drives the PAN field with focus, selection and text events under fake timers, because the
 * keyboard type and the dismissal are checked after a delay.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard } from 'react-native';
import { ThemeProvider } from '@/theme/ThemeContext';
import { LabeledPANInput } from './LabeledPANInput';

jest.useFakeTimers();

const field = () => screen.getByLabelText('PAN');
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => {
  render(<LabeledPANInput label="PAN" onChangeText={jest.fn()} />, { wrapper: ThemeProvider });
  fireEvent(field(), 'focus');
});

test('shows the number pad where the digits go', () => {
  // The digits of a PAN such as ABCPD1234E stand at positions 5 to 8, so 4 and 9 lie just outside
  // them.
  const keyboards = [4, 5, 8, 9].map((start) => {
    fireEvent(field(), 'selectionChange', { nativeEvent: { selection: { start } } });
    wait(100);
    return field().props.keyboardType;
  });
  expect(keyboards).toEqual(['default', 'number-pad', 'number-pad', 'default']);
});

test('dismisses the keyboard after a full PAN, unless the user has moved to another field', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  fireEvent.changeText(field(), 'ABCPD1234E');
  // The blur comes before the delay is over, so by then the keyboard may belong to another field.
  fireEvent(field(), 'blur');
  wait(1500);
  expect(dismiss).not.toHaveBeenCalled();

  fireEvent.changeText(field(), 'ABCPD1234F');
  wait(1500);
  expect(dismiss).toHaveBeenCalledTimes(1);
});
