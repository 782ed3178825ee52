import { toastOffset } from './toastOffset';

const button = { from: 100, to: 150 };
const field = { from: 150, to: 200 };

test.each([
  ['at the bottom', { from: 300, to: 350 }, 80],
  ['above the button', button, 150],
  ['below what is high enough', { from: 140, to: 190 }, 80],
  ['above the button and the field over it', [field, button], 200],
  ['at the bottom if there is no other place', { from: 100, to: 380 }, 80],
])('a toast is shown %s', (_, keptFree, offset) => {
  expect(toastOffset(60, { from: 80, to: 400 }, [keptFree].flat())).toBe(offset);
});
