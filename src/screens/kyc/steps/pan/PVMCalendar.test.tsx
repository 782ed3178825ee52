/*
 * Operates the open calendar through its drop-downs and days, with today fixed at 15 June 2026
 * unless a test sets another date. The limits are then 15 June 1896 and 15 June 2026, and the
 * calendar starts at 15 June 2025.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { chooseOption, openDropdown } from '@/testing/dropdowns';
import { ThemeProvider } from '@/theme/ThemeContext';
import { PVMCalendar } from './PVMCalendar';

jest.useFakeTimers();
beforeEach(() => {
  jest.setSystemTime(new Date(2026, 5, 15, 10));
});

function open() {
  const onDateConfirm = jest.fn();
  render(<PVMCalendar show onClose={jest.fn()} onDateConfirm={onDateConfirm} />, {
    wrapper: ThemeProvider,
  });
  return onDateConfirm;
}
const confirm = () => screen.getByRole('button', { name: 'Confirm' });

/**
 * Tells a choice by its shape: a space means a day's label, a leading digit a year, the rest a
 * month.
 */
function choose(choice: string) {
  if (choice.includes(' ')) fireEvent.press(screen.getByLabelText(choice));
  else chooseOption(/^\d/.test(choice) ? /Select Year/ : /Select Month/, choice);
}

test('needs a month and a year, and offers no month that is still to come', () => {
  open();
  choose('3 June 2025');
  choose('2026');
  expect(confirm()).toBeDisabled();
  openDropdown(/Select Month/);
  expect(screen.getAllByRole('radio')).toHaveLength(6);
  fireEvent.press(screen.getByLabelText('Close'));
  expect(screen.queryByRole('radio')).toBeNull();
  expect(confirm()).toBeDisabled();
});

// The day is kept where it can be: 31 March becomes 29 February 2000. 30 June 2026 and 15 January
// 1896 lie outside the limits and move to the nearest one.
test.each([
  [['2000', 'March', '31 March 2000', 'February'], '29/02/2000'],
  [['2000', 'February', '29 February 2000', '2001'], '28/02/2001'],
  [['2000', 'November', '2026'], '15/06/2026'],
  [['May', '30 May 2025', '2026', 'June'], '15/06/2026'],
  [['January', '1896'], '15/06/1896'],
])('choosing %j confirms %s', (choices, date) => {
  const onDateConfirm = open();
  choices.forEach(choose);
  fireEvent.press(confirm());
  expect(onDateConfirm).toHaveBeenCalledWith(date);
});

test('offers every month in January, too, until a year is chosen', () => {
  // The calendar starts at 4 January 2026 here, so December is on offer; 2027 would have January
  // alone.
  jest.setSystemTime(new Date(2027, 0, 4, 10));
  const onDateConfirm = open();
  ['December', '25 December 2026', '1990'].forEach(choose);
  fireEvent.press(confirm());
  expect(onDateConfirm).toHaveBeenCalledWith('25/12/1990');
});
