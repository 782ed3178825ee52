import { ellipse, type Point } from '../drawing/outline';
import { palette } from '../drawing/palette';
import { type Shape, svg } from '../drawing/svg';

const rings = (at: Point, sizes: number[], opacity: number): Shape[] =>
  sizes.map((size) => ({ outlines: [ellipse(at, size)], fill: palette.white, opacity }));

/** Circles that let the card's own colour shine through. */
export const circles = () =>
  svg({ width: 360, height: 160 }, [
    ...rings([318, 24], [260, 180, 104], 0.12),
    ...rings([24, 168], [150, 88], 0.1),
  ]);

/** Corner variant, on a canvas wider than most cards. */
export const cornerCircles = () =>
  svg({ width: 500, height: 230 }, rings([372, 70], [320, 236, 156, 84], 0.1));

/** A pale corner, which text can overlap. */
export const paleCorner = () =>
  svg(
    { width: 133, height: 125 },
    [230, 160, 90].map((size) => ({
      outlines: [ellipse([133, 0], size)],
      fill: palette.blueSoft,
      opacity: 0.18,
    })),
  );

/** Fine rings for light panels, above the lines of text at the bottom. */
export const softCircles = () =>
  svg(
    { width: 360, height: 400 },
    [236, 176, 116].map((size) => ({
      outlines: [ellipse([180, 170], size)],
      stroke: palette.blueSoft,
      width: 1.2,
      opacity: 0.3,
    })),
  );
