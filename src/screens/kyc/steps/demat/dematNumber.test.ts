/*
 * Puts typed text through the input mask, then checks whether the masked result counts as a
 * complete demat number; two results do not.
 */
import { validateDematInput, validateDematNumber } from './dematNumber';

test.each([
  ['in 3002-1412 345678', 'IN30021412345678', true],
  ['INx30021412345678', 'IN30021412345678', true],
  ['12a08160012345678', '1208160012345678', true],
  ['i130021412345678', 'I130021412345678', false],
  ['é१12', '112', false],
])('"%s" is typed as %s', (text, masked, isValid) => {
  expect(validateDematInput(text)).toBe(masked);
  expect(validateDematNumber(masked)).toBe(isValid);
});
