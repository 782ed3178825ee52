import { scrolledWidth } from './scrolledWidth';

const FIVE = [{ header: 'A' }, { header: 'B' }, { header: 'C' }, { header: 'D' }, { header: 'E' }];
const WIDE_FIRST = [{ header: 'A', width: 3 }, { header: 'B' }];

test.each([
  ['a cut through a column stays', FIVE, 700, 328, 700],
  ['a cut between two columns moves into the next one', FIVE, 700, 288, 617],
  ['columns differ in width', WIDE_FIRST, 400, 310, 372],
  ['a table that fits keeps its width', FIVE, 0, 328, 0],
])('%s', (_, columns, width, visible, expected) => {
  expect(scrolledWidth(columns, width, visible)).toBe(expected);
});
