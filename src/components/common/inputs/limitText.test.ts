/*
 * Checks that a seventh character typed into a full six-character text is refused, while a paste
 * is cut to six.
 */
import { limitText } from './limitText';

test.each([
  ['typed into a full field', '4121004', '411004', '411004'],
  ['pasted over a full field', '5600019', '411004', '560001'],
  ['pasted into an empty field', '56000199', '', '560001'],
  ['typed into a field with room', '412100', '41100', '412100'],
])('text %s', (_, text, previous, result) => {
  expect(limitText(text, previous, 6)).toBe(result);
});
