import { formatPriceRange, roundToNearestStepSize } from './priceLadder';

test.each([
  [1196.98, 0.5, 1197],
  [1209.8688, 0.05, 1209.85],
  [90.27, undefined, 90.3],
  [829.5, 1, 830],
  [1.15, 0.1, 1.2],
  [90.27, 0, 90.27],
])('%d on a tick of %s is %d', (value, step, expected) => {
  expect(roundToNearestStepSize(value, step)).toBe(expected);
});

const BANDS = [
  [1, 49, 0],
  [200, null, 0.03],
  [50, 199, 0.01],
];

test.each([
  ['starts at the cheapest band', 840, 1, BANDS, '₹815 - ₹840'],
  ['skips an incomplete band', 123456.789, 1, [[1], [2, 9, 0.1]], '₹1,11,111 - ₹1,23,456.79'],
  ['takes a price that the band brings', 840, undefined, [[1, 9, 0.1, 750]], '₹750 - ₹840'],
  ['needs bands', 840, 1, [], undefined],
  ['needs a tick', 840, undefined, BANDS, undefined],
  ['needs a list price', undefined, 1, BANDS, undefined],
])('the price range %s', (_, price, priceStepSize, staggeredPrice, expected) => {
  expect(formatPriceRange({ price: { price }, priceStepSize, staggeredPrice })).toBe(expected);
});
