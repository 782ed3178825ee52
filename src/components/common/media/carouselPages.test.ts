import { pagesToRender, slideIndex, swipePageDelta } from './carouselPages';

test('page numbers wrap around the slides in both directions', () => {
  expect([-4, -1, 0, 2, 3, 7].map((page) => slideIndex(page, 3))).toEqual([2, 2, 0, 2, 0, 1]);
});

test.each([
  ['at rest, not looping', { page: 0, from: 0 }, 3, false, [0, 1]],
  ['at the last slide', { page: 2, from: 2 }, 3, false, [1, 2]],
  ['at rest, looping', { page: 0, from: 0 }, 2, true, [-1, 0, 1]],
  ['moving across several pages', { page: 4, from: 1 }, 5, false, [0, 1, 2, 3, 4]],
  ['a single slide has no neighbours', { page: 0, from: 0 }, 1, true, [0]],
  ['after slides were removed', { page: 4, from: 4 }, 2, false, [4, 5]],
  ['without slides', { page: 0, from: 0 }, 0, true, []],
])('%s', (_, movement, count, loops, pages) => {
  expect(pagesToRender(movement, count, loops)).toEqual(pages);
});

test.each([
  ['far to the left', -150, 900, 1],
  ['far to the right', 150, 900, -1],
  ['short and slow', -60, 900, 0],
  ['short and quick', 60, 120, -1],
  ['too short to count', -8, 10, 0],
])('a swipe %s', (_, distance, duration, turned) => {
  expect(swipePageDelta({ distance, duration, width: 390 })).toBe(turned);
});
