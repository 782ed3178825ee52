/*
 * Draws upright papers as lists of shapes, back to front. `sheet` and `idCard` make the solid
 * plate and then call `content` with `on`, a function that lays a flat outline on the front face.
 * Flat coordinates start at the middle of that face, with x to the right and y downwards, so
 * details must stay within 20 by 26 of it on a sheet and 27 by 18 on a card.
 */
import { ellipse, line, type Outline, type Point, path, rectangle } from './outline';
import { palette } from './palette';
import { onRightWall, type Point3D, plate } from './solids';
import type { Shape } from './svg';

const paper = { top: '#DDE2F5', left: '#A9B4DF', right: palette.white };

/** An upright sheet of paper; `content` draws on it. */
function sheet(
  { x, y, z }: Point3D,
  content: (on: (outline: Outline) => Outline) => Shape[],
): Shape[] {
  // Half the height of 52 puts the lower edge at `z`. The plate extends 5 backwards from x + 2, so
  // it straddles `x`.
  const middle = { x: x + 2, y, z: z + 26 };
  const on = (outline: Outline) => onRightWall(outline, middle);
  return [...plate(rectangle(-20, -26, 40, 52, 5), middle, 5, paper), ...content(on)];
}

/** A wide card, such as an identity card. */
function idCard(
  { x, y, z }: Point3D,
  content: (on: (outline: Outline) => Outline) => Shape[],
): Shape[] {
  const middle = { x: x + 2, y, z: z + 18 };
  const on = (outline: Outline) => onRightWall(outline, middle);
  return [...plate(rectangle(-27, -18, 54, 36, 5), middle, 4, paper), ...content(on)];
}

/**
 * The head ends at y + 4 and the shoulders peak at about y + 5.9, which leaves a narrow gap
 * between them.
 */
const person = (on: (outline: Outline) => Outline, [x, y]: Point, colour: string): Shape => ({
  outlines: [
    ellipse([x, y], 8),
    ...path(`M${x - 7} ${y + 13}C${x - 7} ${y + 3.5} ${x + 7} ${y + 3.5} ${x + 7} ${y + 13}Z`),
  ].map(on),
  fill: colour,
});

/**
 * `size` is the diameter, and the tick scales with it: 12 gives a stroke of 1.44. The disc comes
 * first so that the tick is painted over it.
 */
const seal = (on: (outline: Outline) => Outline, [x, y]: Point, size: number): Shape[] => [
  { outlines: [on(ellipse([x, y], size))], fill: palette.orange },
  {
    outlines: [
      on(
        line(
          [x - size * 0.2, y],
          [x - size * 0.04, y + size * 0.16],
          [x + size * 0.23, y - size * 0.17],
        ),
      ),
    ],
    stroke: palette.white,
    width: size * 0.12,
  },
];

const rows = (
  on: (outline: Outline) => Outline,
  x: number,
  width: number,
  ys: number[],
): Shape => ({
  outlines: ys.map((y) => on(rectangle(x, y, width, 3, 1.5))),
  fill: palette.blueSoft,
});

/** Upright papers and cards, positioned by the centre of their base. */
export const papers = {
  document: (at: Point3D) =>
    sheet(at, (on) => [
      { outlines: [on(rectangle(-13, -18, 16, 4, 2))], fill: palette.blue },
      rows(on, -13, 26, [-9, -3, 3]),
      ...seal(on, [6, 15], 12),
    ]),

  // The figure's x of -13.5 is the middle of the panel, which runs from -22 to -5, and its
  // shoulders end on the panel's lower edge at 13.
  identity: (at: Point3D) =>
    idCard(at, (on) => [
      { outlines: [on(rectangle(-27, -18, 54, 8, 4))], fill: palette.blue },
      { outlines: [on(rectangle(-22, -6, 17, 19, 3))], fill: palette.blueTint },
      person(on, [-13.5, 0], palette.blueMid),
      rows(on, 0, 20, [-5, 1, 7]),
    ]),

  account: (at: Point3D) =>
    idCard(at, (on) => [
      { outlines: [on(rectangle(-27, -11, 54, 7))], fill: palette.blue },
      { outlines: [on(rectangle(-21, 3, 11, 8, 2))], fill: palette.gold },
      rows(on, -2, 22, [5]),
    ]),
};
