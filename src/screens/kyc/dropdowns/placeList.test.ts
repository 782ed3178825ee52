import { placeList } from './placeList';

test.each([
  ['under the field', 100, 1000, 800, { top: 150, height: 200 }],
  ['over a field near the bottom', 700, 1000, 800, { top: 500, height: 200 }],
  ['directly over it when it is short', 700, 70, 800, { top: 630, height: 70 }],
  ['below, shortened, when there is less room above', 100, 1000, 300, { top: 150, height: 150 }],
  ['above, shortened, when there is less room below', 180, 1000, 300, { top: 20, height: 160 }],
])('puts the list %s', (_, y, contentHeight, bottom, frame) => {
  const field = { x: 16, y, width: 120, height: 50 };
  expect(placeList(field, contentHeight, { top: 20, bottom }).frame).toEqual({
    left: 16,
    width: 120,
    ...frame,
  });
});
