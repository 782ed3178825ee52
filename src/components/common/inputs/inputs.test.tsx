import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, type ViewStyle } from 'react-native';
import { LabeledInput } from '../legacy/LabeledInput';
import { AnimatedErrorText } from './AnimatedErrorText';
import { LabeledBorderInput } from './LabeledBorderInput';
import { LabeledDateInput } from './LabeledDateInput';
import { SimpleInputBase } from './SimpleInputBase';

// Native-driver animations can't be observed in Jest, so run them in JS.
jest.mock('@/platform/views/motion', () => {
  const { Animated } = jest.requireActual<typeof import('react-native')>('react-native');
  const timing: typeof import('@/platform/views/motion').timing = (value, options) =>
    Animated.timing(value, { ...options, useNativeDriver: false });
  return { timing };
});

beforeEach(() => {
  jest.useFakeTimers();
  globalThis.fetch = () => new Promise(() => {}); // no icons
});

const wait = (time: number) => act(async () => jest.advanceTimersByTime(time));

test('an error line shakes when its text is new', async () => {
  const { rerender, root } = render(<AnimatedErrorText error="Too short" />);
  const offset = () => {
    const style: ViewStyle = StyleSheet.flatten(root.props.style);
    return style.transform;
  };
  const atRest = [{ translateX: 0 }];
  await wait(50);
  expect(offset()).not.toEqual(atRest);
  await wait(300);
  expect(offset()).toEqual(atRest);

  rerender(<AnimatedErrorText error="Too short" style={{ color: 'black' }} />);
  await wait(50);
  expect(offset()).toEqual(atRest);

  rerender(<AnimatedErrorText error="Too long" />);
  await wait(50);
  expect(offset()).not.toEqual(atRest);

  rerender(<AnimatedErrorText error="" />);
  expect(screen.queryByRole('alert')).toBeNull();
});

test('a box that opens a list is a button with the chosen value', () => {
  const open = jest.fn();
  const box = { label: 'Employment type', editable: false, inputCallback: open };
  const { rerender } = render(<SimpleInputBase {...box} placeholder="Select an option" />);
  fireEvent.press(screen.getByRole('button', { name: 'Employment type' }));
  rerender(<SimpleInputBase {...box} value="Salaried" />);
  fireEvent.press(screen.getByRole('button', { name: 'Employment type, Salaried' }));
  expect(open).toHaveBeenCalledTimes(2);
});

test('a field with only an aria-label accepts text and shows its error', async () => {
  const setValue = jest.fn();
  render(<SimpleInputBase aria-label="PIN code" setValue={setValue} error="Six digits, please" />);
  await wait(0);
  fireEvent.changeText(screen.getByLabelText('PIN code'), '40');
  expect(setValue.mock.lastCall?.[0]).toBe('40');
  expect(screen.getByRole('alert', { name: 'Six digits, please' })).toBeTruthy();
});

test('a date shows once there is one, and its box can be disabled', () => {
  const open = jest.fn();
  const date = { label: 'Date of Birth', value: '24/08/1991', onPress: open };
  const { rerender } = render(<LabeledDateInput {...date} />);
  expect(screen.getByText('DD/MM/YYYY')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Date of Birth' }));
  expect(open).toHaveBeenCalledTimes(1);

  for (const lock of [{ disabled: true }, { editable: false }]) {
    rerender(<LabeledDateInput {...date} hasValue {...lock} />);
    fireEvent.press(screen.getByRole('button', { name: 'Date of Birth, 24/08/1991' }));
  }
  expect(open).toHaveBeenCalledTimes(1);
});

test('the bank of an IFSC code shows once the code is verified', async () => {
  const bankDetails = { bank: 'HDFC Bank', branch: 'Andheri' };
  const { rerender } = render(<LabeledBorderInput label="IFSC Code" bankDetails={bankDetails} />);
  expect(screen.queryByText(/HDFC/)).toBeNull();
  rerender(<LabeledBorderInput label="IFSC Code" success />);
  expect(screen.queryByText(/Bank name/)).toBeNull();
  rerender(<LabeledBorderInput label="IFSC Code" success bankDetails={bankDetails} />);
  await wait(0);
  expect(screen.getByText('Bank name - HDFC Bank')).toBeTruthy();
  expect(screen.getByText('Branch - Andheri')).toBeTruthy();
});

test('a floating label rises on focus and drops on blur when the field is empty', async () => {
  const props = { label: 'Name', onFocus: jest.fn(), onBlur: jest.fn() };
  const { rerender } = render(<LabeledInput {...props} />);
  const top = () => StyleSheet.flatten(screen.getByText('Name').props.style).top;
  const field = screen.getByLabelText('Name');
  expect(top()).toBe(18);
  fireEvent(field, 'focus');
  await wait(300);
  expect(top()).toBe(-5);
  fireEvent(field, 'blur');
  await wait(300);
  expect(top()).toBe(18);
  expect(props.onFocus).toHaveBeenCalledTimes(1);
  expect(props.onBlur).toHaveBeenCalledTimes(1);

  rerender(<LabeledInput {...props} value="Asha" />);
  await wait(300);
  expect(top()).toBe(-5);
});
