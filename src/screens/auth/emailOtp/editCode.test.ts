import { editCode } from './editCode';

test.each([
  ['the first digit', '', 0, '5', '5', 1],
  ['the last digit', '123', 3, '4', '1234', 3],
  ['a digit beyond the end', '1', 3, '5', '15', 3],
  ['another digit in the place of the selected one', '1234', 1, '7', '1734', 2],
  ['another digit behind the old one', '1234', 1, '27', '1734', 2],
  ['another digit before the old one', '1234', 1, '72', '1734', 2],
  ['the same digit once more', '1234', 1, '22', '1234', 2],
  ['a letter', '12', 2, 'x', '12', 2],
  ['nothing', '1234', 2, '', '124', 2],
  ['a whole code', '', 0, ' 12-34 ', '1234', 3],
  ['a whole code over another', '9999', 0, '9876', '9876', 3],
  ['a whole code behind an old digit', '9999', 0, '91234', '1234', 3],
  ['a whole code before an old digit that it contains', '2', 0, '12342', '1234', 3],
  ['a whole code half-way', '12', 1, '5678', '5678', 3],
  ['a whole code after typed digits', '12', 2, '5678', '5678', 3],
  ['a whole code behind the last digit', '9999', 3, '91234', '1234', 3],
  ['the rest of a code', '12', 2, '34', '1234', 3],
])('a box receives %s', (_, before, index, text, code, focus) => {
  expect(editCode(before, index, text)).toEqual({ code, focus });
});

test('the caret decides which of two equal digits is the old one', () => {
  expect(editCode('5', 0, '56785', true).code).toBe('5678');
  expect(editCode('5', 0, '56785', false).code).toBe('6785');
});
