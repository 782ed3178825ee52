import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ProfileIcon } from '../ProfileIcon';
import { BlinkingTextComponent } from './BlinkingTextComponent';
import { DropDownComponent } from './DropDownComponent';

test.each([
  ['ravi k.Singh', 'RS'],
  ['Asha,', 'A'],
  [' . ', undefined],
  [undefined, undefined],
])('the initials of %j are %s', (name, initials) => {
  render(<ProfileIcon name={name} />);
  if (initials) expect(screen.getByText(initials)).toBeOnTheScreen();
  else expect(screen.queryByText(/./)).toBeNull();
});

test('a blinking text fades in, stays, fades out and begins again', () => {
  jest.useFakeTimers();
  render(<BlinkingTextComponent inputText="Selling fast" duration={1000} />);
  const opacityAfter = (time: number) => {
    act(() => jest.advanceTimersByTime(time));
    return Number(screen.getByText('Selling fast').props.style.opacity.toFixed(1));
  };
  expect([0, 500, 600, 350, 550, 1700].map(opacityAfter)).toEqual([0, 0.5, 1, 1, 0.5, 1]);
  jest.useRealTimers();
});

test('the list marks the selected item and reports the pressed one', () => {
  const items = ['Savings', 'Current', 'Joint'].map((label, value) => ({ label, value }));
  const setValue = jest.fn();
  render(<DropDownComponent items={items} value={1} setValue={setValue} />);
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/Current/);
  fireEvent.press(screen.getByText('Joint'));
  expect(setValue).toHaveBeenCalledWith(2);
});
