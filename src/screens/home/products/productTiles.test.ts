/*
 * Pins down which tiles a user type gets and under which event name a tile press is reported.
 */
import { getEventName, selectTiles } from './productTiles';

/**
 * Six cards, more than the limit, with bonds in between: dropping them must move `more` up into
 * fourth place.
 */
const CARDS = ['fd', 'bonds', 'mld', 'fd', 'bonds', 'more'].map((productType) => ({ productType }));

test.each([
  ['generic', ['fd', 'bonds', 'mld', 'fd']],
  ['fd', ['fd', 'mld', 'fd', 'more']],
  [undefined, ['fd', 'mld', 'fd', 'more']],
])('user type %s gets the first four eligible tiles', (userType, expected) => {
  expect(selectTiles(CARDS, userType).map(({ productType }) => productType)).toEqual(expected);
  expect(selectTiles(undefined, userType)).toEqual([]);
});

// The two rows titled `MLDs*` and `MLDs` differ only in the asterisk, which alone decides between
// the events.
test.each([
  ['unlistedEquities', 'Shares', 'Home_PreIPOCard'],
  ['fd', 'Deposits', 'Home_FDCard'],
  ['bonds', 'MLDs*', 'Home_MLDCard'],
  ['bonds', 'MLDs', 'Home_CBCard'],
  ['bullion', 'Digital\ngold\nand silver', 'Home_Digitalgold\nand silver'],
  ['more', undefined, 'Home_'],
])('a tile of %s named %j is reported as %j', (productType, title, expected) => {
  expect(getEventName(productType, title)).toBe(expected);
});
