/*
 * Checks the search by name or dialling code, then one selection through the rendered modal. The
 * search ignores case and matches inside a code, so "91" also finds 591, but "+91" finds nothing.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { CountryPickerModal } from './CountryPickerModal';
import { findCountries } from './findCountries';

test.each([
  ['InD', ['British Indian Ocean Territory', 'India', 'Indonesia']],
  ['91', ['Bolivia', 'Eritrea', 'India', 'Micronesia']],
  ['+91', []],
])('%s finds %j', (text, names) => {
  expect(findCountries(text).map(({ name }) => name)).toEqual(names);
});

test('selecting a search result reports the country with its dialling code', () => {
  jest.useFakeTimers(); // FlashList sets state in an animation frame
  const onSelect = jest.fn();
  render(<CountryPickerModal visible selected="in" onClose={() => {}} onSelect={onSelect} />);
  fireEvent.changeText(screen.getByLabelText('Search'), 'nepal');
  // India is the selected country here, so this also shows that selection doesn't exempt a row
  // from the filter.
  expect(screen.queryByText('India')).toBeNull();
  fireEvent.press(screen.getByText('Nepal'));
  expect(onSelect).toHaveBeenCalledWith({ cCode: '977', iso2: 'np' });
});
