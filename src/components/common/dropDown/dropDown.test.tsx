/*
 * Checks the drop-down through a form that uses it, and the keyboard jumps directly on the
 * function that computes them.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { FilterComponent } from '../legacy/FilterComponent';
import { optionAfterKey } from './optionAfterKey';

test('the field shows what was chosen, and its list closes', () => {
  render(<FilterComponent />);
  fireEvent.press(screen.getByRole('button', { name: 'Filter By, Select a filter' }));
  fireEvent.press(screen.getByRole('radio', { name: 'All' }));
  expect(screen.queryByRole('radio')).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: 'Filter By, All' }));
  expect(screen.getByRole('radio', { name: 'All', checked: true })).toBeTruthy();
});

// A letter searches after the current option first and then wraps: from Iran at 2, "i" finds
// nothing further on and returns to India at 1.
test.each([
  ['ArrowUp', 0, 0],
  ['ArrowDown', 1, 2],
  ['End', 0, 3],
  ['i', 0, 1],
  ['I', 1, 2],
  ['i', 2, 1],
  ['x', 0, undefined],
  [' ', 0, undefined],
  ['Tab', 0, undefined],
])('%p from option %i', (key, index, next) => {
  expect(optionAfterKey(key, index, ['Hungary', 'India', 'Iran', 'Japan'])).toBe(next);
});
