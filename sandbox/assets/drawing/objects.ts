/*
 * Composes isometric objects from blocks, discs and upright plates, with flat details projected
 * onto their walls and tops. An entry takes a point in space and returns shapes already projected
 * to the picture. Nothing is sorted by depth here: parts with larger x, y or z are nearer to the
 * viewer and have to come later wherever they overlap. Wall details are drawn around an anchor on
 * the wall, with their second coordinate running downwards from it.
 */
import { coin, materials } from './elements';
import { ellipse, line, type Outline, type Point, path, polygon, rectangle } from './outline';
import { palette } from './palette';
import {
  block,
  disc,
  type Material,
  onDisc,
  onFloor,
  onLeftWall,
  onRightWall,
  type Point3D,
  plate,
  project,
  sides,
} from './solids';
import { place, type Shape } from './svg';

const green: Material = { top: '#5FDDAE', left: '#22B584', right: '#0B8F63' };

/** Isometric objects, about 40 wide, positioned by the centre of their base. */
export const objects = {
  bank: ({ x, y, z }: Point3D): Shape[] => {
    // `out` is half the slab's width, which centres it on the base, and `from` is its height above
    // the base. The parts stack without gaps: slabs from 0 to 5 and 5 to 9, columns up to 29, the
    // upper slab up to 37.
    const step = (out: number, height: number, from: number) =>
      block(
        { x: x - out, y: y - out, z: z + from, width: out * 2, depth: out * 2, height, radius: 2 },
        materials.white,
      );
    // `dx` and `dy` give the column's corner with the smallest x and y, not its centre: 9 covers 9
    // to 15, within the step that reaches 19.
    const column = (dx: number, dy: number) =>
      block(
        { x: x + dx, y: y + dy, z: z + 9, width: 6, depth: 6, height: 20, radius: 2.5 },
        materials.blue,
      );
    // Middle of the upper edge of the top slab's right wall: 20 is the slab's half width and 37
    // its top.
    const roof = { x: x + 20, y, z: z + 37 };
    const gable = (on: typeof onRightWall, at: Point3D) =>
      [on(polygon([-20, 0], [20, 0], [0, -15]), at)] as Outline[];
    // The ridge is at 52 because the gable rises 15 above the slab's top at 37. Changing one means
    // changing the other.
    const back = [
      project({ x: x - 20, y, z: z + 52 }),
      project({ x: x + 20, y, z: z + 52 }),
    ] as const;
    // Listed from front to back, opposite to the ridge, so that the four corners go round the roof
    // slope without crossing.
    const eaves = [
      project({ x: x + 20, y: y + 20, z: z + 37 }),
      project({ x: x - 20, y: y + 20, z: z + 37 }),
    ] as const;
    // Five columns stand along the two visible sides. The corner one at [9, 9] belongs to the
    // first row, so the second row leaves it out. The roof comes last to cover the slab's top.
    return [
      ...step(23, 5, 0),
      ...step(19, 4, 5),
      ...[-15, -3, 9].flatMap((d) => [...column(d, 9)]),
      ...[-3, -15].flatMap((d) => column(9, d)),
      ...step(20, 8, 29),
      { outlines: [polygon(back[0], back[1], eaves[0], eaves[1])], fill: materials.orange.top },
      { outlines: gable(onRightWall, roof), fill: materials.orange.left },
      { outlines: [onRightWall(ellipse([0, -5], 5), roof)], fill: palette.white },
    ];
  },

  gift: ({ x, y, z }: Point3D): Shape[] => {
    const box = { x: x - 17, y: y - 17, z, width: 34, depth: 34, height: 26, radius: 3 };
    // Overhangs the box by 2 on each side and rests on its top at 26, so the lid's own top is at
    // 34.
    const lid = { ...box, x: x - 19, y: y - 19, z: z + 26, width: 38, depth: 38, height: 8 };
    const top = { x, y, z: z + 34 };
    // `side` mirrors the x values to give the left or right half of the bow. Both halves start and
    // end at the origin, which becomes the knot.
    const loop = (side: 1 | -1) =>
      path(
        `M0 0C${6 * side} -16 ${22 * side} -16 ${19 * side} -5C${17 * side} 1 ${8 * side} 2 0 0Z`,
      );
    // The box's ribbons come before the lid, so the overhanging lid covers their upper ends and
    // then gets ribbons of its own. The bow is only moved to the projected top, not skewed, so it
    // faces the viewer.
    return [
      ...block(box, materials.blue),
      {
        outlines: [onRightWall(rectangle(-4, 0, 8, 26), { x: x + 17, y, z: z + 26 })],
        fill: palette.orange,
      },
      {
        outlines: [onLeftWall(rectangle(-4, 0, 8, 26), { x, y: y + 17, z: z + 26 })],
        fill: '#FF7A47',
      },
      ...block(lid, materials.blue),
      {
        outlines: [onRightWall(rectangle(-4, 0, 8, 8), { x: x + 19, y, z: z + 34 })],
        fill: palette.orange,
      },
      {
        outlines: [onLeftWall(rectangle(-4, 0, 8, 8), { x, y: y + 19, z: z + 34 })],
        fill: '#FF7A47',
      },
      {
        outlines: [rectangle(-19, -4, 38, 8), rectangle(-4, -19, 8, 38)].map((o) =>
          onFloor(o, top),
        ),
        fill: materials.orange.top,
      },
      ...place(
        [
          { outlines: loop(-1), fill: '#FF7A47' },
          { outlines: loop(1), fill: palette.orange },
        ],
        project(top),
      ),
    ];
  },

  clock: ({ x, y, z }: Point3D): Shape[] => {
    // 24 is half the plate's size of 48, so the clock's lower edge rests at the base height.
    const middle = { x: x + 3, y, z: z + 24 };
    const on = (outline: Outline) => onRightWall(outline, middle);
    return [
      ...plate(ellipse([0, 0], 48), middle, 8, { ...materials.blue, face: palette.blue }),
      { outlines: [on(ellipse([0, 0], 37))], fill: palette.white },
      { outlines: [on(line([0, -11], [0, 0], [8, 5]))], stroke: palette.orange, width: 3.4 },
    ];
  },

  /** A flat pie chart with one raised slice. */
  pie: ({ x, y, z }: Point3D): Shape[] => {
    const lid = { x, y, z: z + 9 };
    // The slice floats 8 above the lid, 17 against 9. The depth passed to `sides` below is the
    // same 8, so the two have to change together.
    const raised = { ...lid, z: z + 17 };
    // A quarter circle with the disc's radius of 23; the control points at 12.7 are about 0.552
    // times the radius, the usual Bézier approximation of a circle.
    const quarter = path('M0 0L0 -23C12.7 -23 23 -12.7 23 0Z');
    const next = path('M0 0L23 0C23 12.7 12.7 23 0 23Z');
    const piece = quarter.map((o) => onDisc(o, raised));
    return [
      ...disc({ x, y, z, radius: 23, height: 9 }, materials.blue),
      { outlines: next.map((o) => onDisc(o, lid)), fill: palette.blueSoft },
      { outlines: piece.flatMap((o) => sides(o, [0, 8])), fill: materials.orange.right },
      { outlines: piece, fill: materials.orange.top },
    ];
  },

  target: ({ x, y, z }: Point3D): Shape[] => {
    const middle = { x: x + 3, y, z: z + 24 };
    // Ordered from large to small, because each ring is painted over the one before; the plate
    // itself forms the outermost orange ring.
    const rings = [
      { size: 36, colour: palette.white },
      { size: 24, colour: palette.orange },
      { size: 11, colour: palette.white },
    ];
    return [
      ...plate(ellipse([0, 0], 48), middle, 8, { ...materials.orange, face: palette.orange }),
      ...rings.map(({ size, colour }) => ({
        outlines: [onRightWall(ellipse([0, 0], size), middle)],
        fill: colour,
      })),
    ];
  },

  medal: ({ x, y, z }: Point3D): Shape[] => {
    const middle = { x: x + 3, y, z: z + 22 };
    const on = (outline: Outline) => onRightWall(outline, middle);
    const ribbon = polygon([-9, -42], [9, -42], [9, -12], [-9, -12]);
    // The ribbon reaches down to -12 while the disc begins at -21, so its lower end disappears
    // behind the plate drawn after it.
    return [
      { outlines: [on(ribbon)], fill: palette.blue },
      { outlines: [on(polygon([-3, -42], [3, -42], [3, -12], [-3, -12]))], fill: palette.orange },
      ...plate(ellipse([0, 0], 42), middle, 7, { ...materials.gold, face: '#F5B83D' }),
      { outlines: [on(ellipse([0, 0], 32))], fill: '#FFD564' },
      { outlines: star(10.5).map(on), fill: '#C98A14' },
    ];
  },

  /** A crate of mixed goods. */
  basket: ({ x, y, z }: Point3D): Shape[] => {
    const wall = { x: x - 21, y: y - 21, z, width: 42, depth: 42, height: 20, radius: 5 };
    // Back to front, with the tallest at the back. They start 8 above the base, so their tops lie
    // at 48, 40, 38 and 35, all above the crate's rim at 20.
    const goods = [
      { dx: -14, dy: -14, height: 40, material: materials.orange },
      { dx: 2, dy: -14, height: 32, material: green },
      { dx: -14, dy: 2, height: 30, material: materials.gold },
      { dx: 2, dy: 2, height: 27, material: materials.blue },
    ];
    // A crate in a single colour serves as the inside, the goods follow, and then just the first
    // shape of the white crate covers their lower parts. This depends on the order in which
    // `block` returns its shapes.
    return [
      ...block({ ...wall, height: 19.5 }, { top: '#8C98CF', left: '#8C98CF', right: '#8C98CF' }),
      ...goods.flatMap(({ dx, dy, height, material }) =>
        block(
          { x: x + dx, y: y + dy, z: z + 8, width: 12, depth: 12, height, radius: 3 },
          material,
        ),
      ),
      ...block(wall, materials.white).slice(0, 1),
    ];
  },

  scales: ({ x, y, z }: Point3D): Shape[] => {
    // Bars are 16 deep, so they cover -22 to -6 and 6 to 22: equally far from the middle of the
    // beam, whose top at 12 + 4 = 16 carries them.
    const bars = [
      { dy: -22, height: 26, material: materials.orange },
      { dy: 6, height: 26, material: materials.blue },
    ];
    return [
      ...block(
        { x: x - 8, y: y - 5, z, width: 16, depth: 10, height: 12, radius: 3 },
        materials.gold,
      ),
      ...block(
        { x: x - 10, y: y - 28, z: z + 12, width: 20, depth: 56, height: 4, radius: 2 },
        materials.white,
      ),
      ...bars.flatMap(({ dy, height, material }) =>
        block(
          { x: x - 8, y: y + dy, z: z + 16, width: 16, depth: 16, height, radius: 4 },
          material,
        ),
      ),
    ];
  },

  house: ({ x, y, z }: Point3D): Shape[] => {
    // Middle of the right wall's upper edge. The gable rises 19 from here to the ridge at 45, and
    // the door spans 8 to 26 below it, down to the ground.
    const wall = { x: x + 17, y, z: z + 26 };
    const ridge = [
      project({ x: x - 18, y, z: z + 45 }),
      project({ x: x + 18, y, z: z + 45 }),
    ] as const;
    // The roof extends 3 past the wall at 17, so its edge drops to 23, below the wall's top at 26,
    // which roughly continues the gable's slope.
    const eaves = [
      project({ x: x + 18, y: y + 20, z: z + 23 }),
      project({ x: x - 18, y: y + 20, z: z + 23 }),
    ] as const;
    return [
      ...block(
        { x: x - 17, y: y - 17, z, width: 34, depth: 34, height: 26, radius: 2 },
        materials.white,
      ),
      {
        outlines: [onRightWall(polygon([-17, 0], [17, 0], [0, -19]), wall)],
        fill: materials.white.right,
      },
      { outlines: [onRightWall(rectangle(-5, 8, 10, 18, 2), wall)], fill: palette.blue },
      { outlines: [polygon(ridge[0], ridge[1], eaves[0], eaves[1])], fill: palette.orange },
    ];
  },

  // Each stack grows upwards, so a coin covers the one below. A coin of radius 13 is 3.64 high and
  // the step is 4.5, which leaves a narrow gap between coins.
  coins: ({ x, y, z }: Point3D): Shape[] =>
    [
      { dx: -12, dy: -12, count: 5 },
      { dx: 14, dy: -10, count: 3 },
      { dx: -4, dy: 14, count: 2 },
    ].flatMap(({ dx, dy, count }) =>
      Array.from({ length: count }, (_, i) =>
        coin({ x: x + dx, y: y + dy, z: z + i * 4.5 }, 13),
      ).flat(),
    ),

  // Pairs of x offset and height. The lower bars cover -17 to -2 and 1 to 16; the third, from -8
  // to 7, lies centred over the gap between them and is drawn last.
  silver: ({ x, y, z }: Point3D): Shape[] =>
    [
      [-17, 0],
      [1, 0],
      [-8, 10],
    ].flatMap(([dx = 0, dz = 0]) =>
      block(
        { x: x + dx, y: y - 18, z: z + dz, width: 15, depth: 36, height: 10, radius: 2.5 },
        materials.silver,
      ),
    ),

  lock: ({ x, y, z }: Point3D): Shape[] => {
    const middle = { x: x + 5, y, z: z + 17 };
    const on = (outline: Outline) => onRightWall(outline, middle);
    // The ends stop at -15, just inside the body that begins at -16, so the plate drawn afterwards
    // hides them.
    const shackle = path('M-11 -15V-24C-11 -39 11 -39 11 -24V-15').map(on);
    // The darker copy, moved by [-5, -3] in the picture, lies behind the shackle and gives it
    // thickness.
    return [
      ...place([{ outlines: shackle, stroke: '#9AA2B8', width: 6.5 }], [-5, -3]),
      { outlines: shackle, stroke: '#C4CAD9', width: 6.5 },
      ...plate(rectangle(-19, -16, 38, 33, 6), middle, 12, {
        ...materials.orange,
        face: palette.orange,
      }),
      { outlines: [on(ellipse([0, -1], 9)), on(rectangle(-2, 0, 4, 10, 2))], fill: palette.white },
    ];
  },

  phone: ({ x, y, z }: Point3D): Shape[] => {
    // The body reaches 32 below this point, so the phone stands on the base height.
    const middle = { x: x + 3, y, z: z + 32 };
    const on = (outline: Outline) => onRightWall(outline, middle);
    return [
      ...plate(rectangle(-17, -32, 34, 64, 7), middle, 6, {
        ...materials.blue,
        face: palette.blue,
      }),
      { outlines: [on(rectangle(-14, -29, 28, 58, 5))], fill: '#F7F8FE' },
      { outlines: [on(rectangle(-10, -23, 20, 16, 3))], fill: palette.blueMid },
      { outlines: [on(rectangle(-10, 15, 20, 8, 4))], fill: palette.orange },
      { outlines: [-2, 4].map((v) => on(rectangle(-10, v, 20, 3, 1.5))), fill: palette.blueSoft },
    ];
  },
} satisfies Record<string, (at: Point3D) => Shape[]>;

/** A five-pointed star centred on the origin. */
export function star(radius: number): Outline[] {
  // Ten points, 36 degrees apart, alternate between the tips and the notches at 0.45 of the
  // radius. The first is the top tip, as -cos(0) points upwards: radius 10.5 starts at [0, -10.5],
  // then goes to about [2.8, -3.8].
  const points = Array.from({ length: 10 }, (_, i): Point => {
    const [angle, reach] = [(i * Math.PI) / 5, i % 2 ? radius * 0.45 : radius];
    return [Math.sin(angle) * reach, -Math.cos(angle) * reach];
  });
  return [polygon(...points)];
}
