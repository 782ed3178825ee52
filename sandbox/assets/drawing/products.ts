/*
 * Draws small isometric objects as lists of shapes that later code paints in order, so whatever
 * lies nearer the viewer comes later in a list. Solid bodies come from `block`, `plate` and
 * `coin`; flat details are drawn around an origin and then projected onto a face of the body.
 * Entries share no state and depend on the given point alone for their position.
 */
import { mark, onBlue } from './brand';
import { coin, materials } from './elements';
import { ellipse, line, rectangle } from './outline';
import { palette } from './palette';
import { block, onDisc, onRightWall, type Point3D, plate } from './solids';
import type { Shape } from './svg';

/** One isometric object per product, on a base of about 40 x 40, positioned by its centre. */
export const products = {
  bond: ({ x, y, z }: Point3D): Shape[] => {
    const sheet = { x: x + 2, y, z: z + 23 };
    // Takes several outlines so that details of one colour, such as the two text rows, can share a
    // shape.
    const onSheet = (...outlines: ReturnType<typeof rectangle>[]) =>
      outlines.map((outline) => onRightWall(outline, sheet));
    return [
      ...plate(rectangle(-17, -22, 34, 44, 5), sheet, 5, {
        top: '#DDE2F5',
        left: '#A9B4DF',
        right: palette.white,
      }),
      { outlines: onSheet(rectangle(-11, -15, 14, 3.5, 1.7)), fill: palette.blue },
      {
        outlines: onSheet(rectangle(-11, -7, 22, 2.5, 1.2), rectangle(-11, -1, 22, 2.5, 1.2)),
        fill: palette.blueSoft,
      },
      { outlines: onSheet(ellipse([5, 11], 12)), fill: palette.orange },
      {
        outlines: onSheet(line([2.5, 11.2], [4.4, 13], [7.8, 9])),
        stroke: palette.white,
        width: 1.4,
      },
    ];
  },

  deposit: ({ x, y, z }: Point3D): Shape[] => {
    // The block reaches from x - 16 to x + 16, so this is the middle of its right-hand wall, at
    // half the height of 32.
    const door: Point3D = { x: x + 16, y, z: z + 16 };
    const onDoor = (outline: ReturnType<typeof rectangle>) => onRightWall(outline, door);
    return [
      ...block(
        { x: x - 16, y: y - 16, z, width: 32, depth: 32, height: 32, radius: 5 },
        materials.blue,
      ),
      { outlines: [onDoor(rectangle(-11, -11, 22, 22, 3))], fill: palette.blueDeep },
      { outlines: [onDoor(ellipse([0, 0], 13))], fill: palette.orange },
      { outlines: [onDoor(line([0, 0], [3, -3]))], stroke: palette.white, width: 1.8 },
    ];
  },

  gold: ({ x, y, z }: Point3D): Shape[] => {
    // Bars are 15 wide, so the lower two cover -17 to -2 and 1 to 16. The upper one covers -8 to
    // 7, centred over the gap, and is painted last.
    const bar = (dx: number, dz: number) =>
      block(
        { x: x + dx, y: y - 18, z: z + dz, width: 15, depth: 36, height: 10, radius: 2.5 },
        materials.gold,
      );
    return [...bar(-17, 0), ...bar(1, 0), ...bar(-8, 10)];
  },

  shares: ({ x, y, z }: Point3D): Shape[] => {
    // Listed from far to near, as a larger y is closer to the viewer. With a depth of 10 the bars
    // cover -18 to -8, -5 to 5 and 8 to 18.
    const bars = [
      { dy: -18, height: 40, material: materials.orange },
      { dy: -5, height: 26, material: materials.blue },
      { dy: 8, height: 14, material: materials.blue },
    ];
    return bars.flatMap(({ dy, height, material }) =>
      block({ x: x - 5, y: y + dy, z, width: 10, depth: 10, height, radius: 2.5 }, material),
    );
  },

  usStocks: ({ x, y, z }: Point3D): Shape[] => [
    ...coin({ x, y, z }, 17, '', materials.blue),
    ...coin({ x, y, z: z + 5 }, 17, '$', { ...materials.blue, sign: palette.white }),
  ],

  // The mark is drawn flat, then its outlines are laid on the floor, turned so that its rows stay
  // level. Fill, stroke and width carry over unprojected.
  app: ({ x, y, z }: Point3D): Shape[] =>
    mark([-13, -17], 34, onBlue).map((shape) => ({
      ...shape,
      outlines: shape.outlines.map((outline) => onDisc(outline, { x, y, z })),
    })),
};
