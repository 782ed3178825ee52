/*
 * Renders three small components and checks what a user sees or sets off: the initials of a name,
 * the checked radio in a list, and the calls made by a pressed option. The setters are mocks that
 * store nothing, so a press is observed through its arguments and not through a changed selection.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ProfileIcon } from '../ProfileIcon';
import { DropDownComponent } from './DropDownComponent';
import { DropDownPickerModal } from './DropDownPickerModal';

// `ravi k.Singh` gives capitals and skips the middle `k`. Punctuation alone gives no initials,
// just like a missing name.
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

test('the list marks the selected item and reports the pressed one', () => {
  // The array index becomes the value, so 1 selects Current and pressing Joint reports 2.
  const items = ['Savings', 'Current', 'Joint'].map((label, value) => ({ label, value }));
  const setValue = jest.fn();
  render(<DropDownComponent items={items} value={1} setValue={setValue} />);
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/Current/);
  fireEvent.press(screen.getByText('Joint'));
  expect(setValue).toHaveBeenCalledWith(2);
});

test('the full-screen list reports the selection and closes', () => {
  const setOpen = jest.fn();
  const setValue = jest.fn();
  const items = [
    { label: '1st', value: 1 },
    { label: '5th', value: 5 },
  ];
  render(<DropDownPickerModal open {...{ setOpen, setValue, items }} />);
  fireEvent.press(screen.getByRole('radio', { name: '5th' }));
  expect(setValue).toHaveBeenCalledWith(5);
  expect(setOpen).toHaveBeenCalledWith(false);
});
