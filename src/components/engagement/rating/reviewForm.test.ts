/*
 * Checks the form rules around the boundary between three and four stars, where a user becomes
 * satisfied.
 */
import { asksForComment, canSubmit, rate } from './reviewForm';

// Crossing the boundary in either direction clears the comment; 3 to 1 stays below it and keeps
// the text.
test.each([
  { from: 2, to: 4, expected: '' },
  { from: 5, to: 3, expected: '' },
  { from: 3, to: 1, expected: 'slow' },
])('a comment on $from stars is "$expected" with $to', ({ from, to, expected }) => {
  expect(rate({ ratings: from, comment: 'slow' }, to)).toEqual({ ratings: to, comment: expected });
});

// A comment of mere white space counts as empty, so three stars with a blank and a line break
// cannot be submitted.
test.each([
  { ratings: 0, comment: '', showsComment: false, ready: false },
  { ratings: 3, comment: ' \n', showsComment: true, ready: false },
  { ratings: 3, comment: 'slow', showsComment: true, ready: true },
  { ratings: 4, comment: '', showsComment: false, ready: true },
])('$ratings stars with "$comment"', ({ showsComment, ready, ...form }) => {
  expect([asksForComment(form.ratings), canSubmit(form)]).toEqual([showsComment, ready]);
});
