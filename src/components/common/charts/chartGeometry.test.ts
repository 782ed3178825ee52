/*
 * Checks the pure chart functions with small numbers: scaling values to a path, finding a point
 * from a touch or key, and placing a label.
 */
import { indexAfterKey, labelLeft, nearestIndex, toPositions, toSvgPath } from './chartGeometry';

/**
 * The margins of 1 leave 50 of the height. Halfway between 10 and 20, the value 15 thus gets y 1 +
 * 50 × 0.5 = 26.
 */
const frame = { width: 100, height: 52 };

test.each([
  ['from the lowest to the highest', [10, 20, 15], frame, 'M0.0 51.0L50.0 1.0L100.0 26.0'],
  ['on a scale from zero', [10, 20], { ...frame, lowest: 0 }, 'M0.0 26.0L100.0 1.0'],
  ['of equal values', [7, 7], frame, 'M0.0 26.0L100.0 26.0'],
  ['of a single value', [7], frame, 'M0.0 26.0L100.0 26.0'],
  ['across missing values', [10, undefined, Number.NaN, 20], frame, 'M0.0 51.0L100.0 1.0'],
  ['without values', [], frame, ''],
])('the line %s', (_, values, box, path) => {
  expect(toSvgPath(toPositions(values, box), box.width)).toBe(path);
});

test('a touch finds the nearest point, also from outside', () => {
  // Three points lie at 0, 50 and 100, so the choice changes at 25: 24 gives 0.48 and 26 gives
  // 0.52 before rounding.
  expect([-5, 24, 26, 80, 120].map((x) => nearestIndex(x, 100, 3))).toEqual([0, 0, 1, 2, 2]);
  expect(nearestIndex(60, 100, 1)).toBe(0);
});

test('keys stay within the points', () => {
  const keys = ['ArrowLeft', 'ArrowRight', 'PageUp', 'PageDown', 'Home', 'End', 'Tab'];
  // A page is a tenth of the 100 points, so PageDown from 5 would reach -5 and is clamped to 0.
  expect(keys.map((key) => indexAfterKey(key, 5, 100))).toEqual([4, 6, 15, 0, 0, 99, undefined]);
});

test('a label stays within the chart', () => {
  const label = { width: 80, shift: 0 };
  expect([10, 150, 290].map((x) => labelLeft(x, label, 300))).toEqual([0, 110, 220]);
  expect(labelLeft(150, { width: 80, shift: -40 }, 300)).toBe(70);
});
