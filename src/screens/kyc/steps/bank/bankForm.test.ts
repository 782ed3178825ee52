/*
 * Pins which IFSC message wins at each stage of typing, and how a name is cleaned.
 */
import { cleanName, ifscTypingError } from './bankForm';

test.each([
  ['', 'Please enter an IFSC code'],
  ['SAH', 'First 4 characters must be letters'],
  ['SAH10000123', 'First 4 characters must be letters'],
  ['SAHB', 'IFSC code must be of 11 characters'],
  ['SAHBX', '5th character must be a digit'],
  ['SAHBX0', 'IFSC code must be of 11 characters'],
  ['SAHBX000123', 'Invalid IFSC format'],
  ['SAHB7000A23', ''],
])('the IFSC code "%s" shows "%s"', (code, message) => {
  expect(ifscTypingError(code)).toBe(message);
});

test('a name keeps letters and single spaces', () => {
  // The dot and the digit go first, which leaves two adjoining spaces to merge; the trailing space
  // stays.
  expect(cleanName('R. 2 Kulkarni ')).toBe('R Kulkarni ');
});
