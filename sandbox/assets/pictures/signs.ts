import { star } from '../drawing/objects';
import { ellipse, line, map, path, rectangle } from '../drawing/outline';
import { palette } from '../drawing/palette';
import { type Shape, svg } from '../drawing/svg';

const sign = (shapes: Shape[]) => svg({ width: 48, height: 48 }, shapes);

/** A head and shoulders in white, for a coloured circle. */
export const avatar = () =>
  sign([
    { outlines: [ellipse([24, 16], 18)], fill: palette.white },
    {
      outlines: path(
        'M6 43C6 33 14 28 24 28C34 28 42 33 42 43C42 44.5 41 45 40 45H8C7 45 6 44.5 6 43Z',
      ),
      fill: palette.white,
    },
  ]);

export const handset = () =>
  sign([
    {
      outlines: path(
        'M13 5L18 15L13.5 19.5C16.5 26 22 31.5 28.5 34.5L33 30L43 35V41C43 42.7 41.7 44 40 44C20.7 43 5 27.3 4 8C4 6.3 5.3 5 7 5Z',
      ),
      stroke: palette.ink,
      width: 4,
    },
  ]);

export const chevron = () =>
  sign([{ outlines: [line([16, 6], [34, 24], [16, 42])], stroke: palette.ink, width: 8 }]);

export const starSign = () =>
  sign([
    { outlines: star(21).map((o) => map(o, ([x, y]) => [x + 24, y + 26])), fill: palette.orange },
  ]);

/** Single colour, so the app can tint it. */
export const giftSign = () =>
  sign([
    {
      outlines: [rectangle(6, 15, 36, 9, 3), rectangle(9, 24, 30, 18, 3)],
      stroke: palette.white,
      width: 3.4,
    },
    { outlines: [line([24, 15], [24, 42])], stroke: palette.white, width: 3.4 },
    {
      outlines: path('M24 15C18 15 13 13 14 9C15 4 22 5 24 15C26 5 33 4 34 9C35 13 30 15 24 15'),
      stroke: palette.white,
      width: 3.4,
    },
  ]);

export const headset = () =>
  sign([
    { outlines: path('M7 28V24C7 2 41 2 41 24V28'), stroke: palette.ink, width: 3.6 },
    { outlines: [rectangle(5, 26, 8, 13, 3.5), rectangle(35, 26, 8, 13, 3.5)], fill: palette.ink },
    { outlines: path('M39 38C39 43 34 44 27 44'), stroke: palette.ink, width: 3 },
  ]);
