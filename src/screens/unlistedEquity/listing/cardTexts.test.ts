/*
 * Checks the texts of the cards at their edges: the word limit, and the share states that are left
 * unsaid.
 */
import { describeShare, shortenDescription } from './cardTexts';

// Exactly 17 words come back unchanged; the 18th is replaced by dots.
test('a description is cut after 17 words', () => {
  const seventeen = Array(17).fill('word').join(' ');
  expect(shortenDescription(seventeen)).toBe(seventeen);
  expect(shortenDescription(`${seventeen} more`)).toBe(`${seventeen}...`);
});

test.each([
  ['unlisted', 'Banking', 'Banking'],
  [undefined, 'Banking', 'Banking'],
  ['listed', 'Banking', 'Listed • Banking'],
  ['listed', undefined, 'Listed'],
])('a share in state %s and sector %s reads "%s"', (shareState, sector, expected) => {
  expect(describeShare({ shareState, company: { sector } })).toBe(expected);
});
