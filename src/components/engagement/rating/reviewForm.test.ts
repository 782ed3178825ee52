import { asksForComment, canSubmit, rate } from './reviewForm';

test.each([
  { from: 2, to: 4, kept: '' },
  { from: 5, to: 3, kept: '' },
  { from: 3, to: 1, kept: 'slow' },
])('a comment on $from stars is "$kept" with $to', ({ from, to, kept }) => {
  expect(rate({ ratings: from, comment: 'slow' }, to)).toEqual({ ratings: to, comment: kept });
});

test.each([
  { ratings: 0, comment: '', asks: false, ready: false },
  { ratings: 3, comment: ' \n', asks: true, ready: false },
  { ratings: 3, comment: 'slow', asks: true, ready: true },
  { ratings: 4, comment: '', asks: false, ready: true },
])('$ratings stars with "$comment"', ({ asks, ready, ...form }) => {
  expect([asksForComment(form.ratings), canSubmit(form)]).toEqual([asks, ready]);
});
