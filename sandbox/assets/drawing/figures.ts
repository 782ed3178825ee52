/*
 * Draws flat people, a megaphone, a puzzled face, a cart and quotation marks as shape lists. The
 * exported entries take no arguments and build new shapes on each call, every figure in
 * coordinates of its own, so callers have to scale and position the result. The order within a
 * list is the stacking order, back to front, so moving an entry changes what it covers.
 */
import { linearGradient } from './elements';
import { ellipse, line, map, type Outline, type Point, path, rectangle } from './outline';
import { mix, palette } from './palette';
import { place, type Shape } from './svg';

const skin = '#D8A07A';
const hair = '#2A2E44';

/**
 * Turns around the origin. As y grows downwards, positive angles turn clockwise; the megaphone's
 * -18 lifts its right end, moving [82, 0] to about [78, -25.3].
 */
const rotate = (outline: Outline, degrees: number): Outline => {
  const angle = (degrees * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  return map(outline, ([x, y]) => [x * cos - y * sin, x * sin + y * cos]);
};

/** A head-and-shoulders figure, about 120 x 120. */
interface PersonStyle {
  shirt: string;
  headset?: boolean;
  shortHair?: boolean;
}

/**
 * Both hair shapes lie behind the head. This one falls to y = 92 beside the face, the short one
 * stops at 64.
 */
const longHair =
  'M22 70C21 36 34 20 60 20C86 20 99 36 98 70C98 84 92 92 84 92H36C28 92 22 84 22 70Z';
const shortHair = 'M30 64C26 34 38 20 62 20C84 20 94 36 90 64Z';

function person(style: PersonStyle): Shape[] {
  const { shirt, headset } = style;
  // The neck comes before the face so that the chin covers its upper end, and the second hair
  // shape comes after the face to form the hairline over the forehead.
  const shapes: Shape[] = [
    {
      outlines: path(style.shortHair ? shortHair : longHair),
      fill: hair,
    },
    {
      outlines: path('M4 132C4 106 24 98 44 95H76C96 98 116 106 116 132Z'),
      fill: linearGradient([0, 90], [0, 132], shirt, mix(shirt, palette.ink, 0.25)),
    },
    { outlines: path('M48 80H72V96C72 104 48 104 48 96Z'), fill: '#BF8560' },
    {
      outlines: path(
        'M34 56C34 38 44 32 60 32C76 32 86 38 86 56C86 76 75 90 60 90C45 90 34 76 34 56Z',
      ),
      fill: skin,
    },
    {
      outlines: path(
        'M32 60C30 36 42 26 62 26C78 26 90 38 88 60C84 52 78 48 72 44C64 50 46 50 38 48C35 52 33 56 32 60Z',
      ),
      fill: hair,
    },
    { outlines: [ellipse([49, 61], 4.6), ellipse([71, 61], 4.6)], fill: palette.ink },
    { outlines: path('M51 74C55 80 65 80 69 74'), stroke: '#7E3A20', width: 2.6 },
  ];
  // The headset goes on last because its band and ear pads lie over the hair. The microphone arm
  // starts at [90, 73], inside the right pad, and ends at the mouthpiece, which covers its tip.
  if (!headset) return shapes;
  return [
    ...shapes,
    { outlines: path('M29 60C27 8 93 8 91 60'), stroke: palette.blue, width: 5 },
    {
      outlines: [rectangle(24, 54, 11, 20, 5), rectangle(85, 54, 11, 20, 5)],
      fill: palette.orange,
    },
    { outlines: path('M90 73C90 84 82 86 72 86'), stroke: palette.blue, width: 3 },
    { outlines: [ellipse([70, 86], 8, 6)], fill: palette.blue },
  ];
}

function megaphone(): Shape[] {
  const body: Shape[] = [
    {
      outlines: path('M-34 14H-18L-12 40C-11 44 -14 46 -17 46H-24C-27 46 -28 45 -29 42Z'),
      fill: palette.blueDeep,
    },
    {
      outlines: [rectangle(-50, -17, 34, 34, 12)],
      fill: linearGradient([0, -17], [0, 17], '#5C73DB', palette.blue),
    },
    {
      outlines: path('M-22 -17C0 -18 20 -28 38 -44V44C20 28 0 18 -22 17Z'),
      fill: linearGradient([0, -40], [0, 40], '#FF9467', '#D44A1A'),
    },
    { outlines: [ellipse([38, 0], 24, 90)], fill: '#B23E14' },
    { outlines: [ellipse([38, 0], 15, 66)], fill: '#7A2A0D' },
  ];
  // Drawn in the same unturned coordinates as the body, starting to the right of the bell, whose
  // centre is at x = 38.
  const sound: Shape = {
    outlines: [line([62, -20], [76, -27]), line([65, 0], [82, 0]), line([62, 20], [76, 27])],
    stroke: palette.gold,
    width: 6,
  };
  // Body and sound lines turn together, so the lines keep pointing out of the bell. Only outlines
  // are turned; the gradients' end points keep their values.
  return [...body, sound].map((shape) => ({
    ...shape,
    outlines: shape.outlines.map((outline) => rotate(outline, -18)),
  }));
}

/** A round face with the given brows and mouth. */
function face(brows: Outline[], mouth: Outline[]): Shape[] {
  // Brows and mouth are open lines in the face's own coordinates, with the origin at its centre,
  // and share one stroke.
  return [
    {
      outlines: [ellipse([0, 0], 100)],
      fill: linearGradient([0, -50], [0, 50], '#FFDE7A', '#F5B83D'),
    },
    { outlines: [ellipse([-17, -6], 11, 14), ellipse([17, -6], 11, 14)], fill: '#5B3A0A' },
    { outlines: [...brows, ...mouth], stroke: '#5B3A0A', width: 5 },
  ];
}

/** Flat figures that face the viewer. */
export const figures = {
  expert: () => person({ shirt: palette.blueMid, headset: true }),
  customer: () => person({ shirt: palette.orange }),
  colleague: () => person({ shirt: palette.blue, shortHair: true }),
  megaphone,

  confused: () => [
    ...face(
      path('M-27 -22C-23 -27 -14 -27 -10 -23M9 -30C14 -35 23 -34 27 -28'),
      path('M-16 25C-8 17 6 18 18 23'),
    ),
  ],

  /** Two people side by side. */
  friends: () => [
    ...place(person({ shirt: palette.blueMid, shortHair: true }), [-92, -62], 0.92),
    ...place(person({ shirt: palette.orange }), [-10, -43.5], 0.78),
  ],

  cart: (): Shape[] => {
    // The white hub has to follow the dark tyre, which would otherwise hide it.
    const wheel = (at: Point): Shape[] => [
      { outlines: [ellipse(at, 17)], fill: palette.blueDeep },
      { outlines: [ellipse(at, 6)], fill: palette.white },
    ];
    // `x` is 3 to the right of a bar's left edge. Bars are 16 wide and 20 apart, which leaves gaps
    // of 4.
    const bars = [
      { x: -20, height: 34, colour: '#5C73DB' },
      { x: 0, height: 50, colour: palette.blue },
      { x: 20, height: 70, colour: palette.orange },
    ];
    // Every bar ends at y = 10 whatever its height: for 70 it starts at -68 and is 78 long. The
    // basket's upper edge is at 0 and it is drawn later, so it hides the lower ends and the bars
    // seem to stand inside.
    return [
      ...bars.map(({ x, height, colour }) => ({
        outlines: [rectangle(x - 3, 2 - height, 16, height + 8, 4)],
        fill: linearGradient([0, 2 - height], [0, 10], mix(colour, palette.white, 0.25), colour),
      })),
      {
        outlines: path('M-62 -24H-50C-47 -24 -45 -22 -44 -19L-31 34C-30 38 -27 40 -23 40H38'),
        stroke: palette.slate,
        width: 6,
      },
      {
        outlines: path('M-41 0H52L43 26C42 29 40 30 37 30H-33Z'),
        fill: linearGradient([0, 0], [0, 30], '#FFFFFF', '#C3CAE6'),
        stroke: palette.blueSoft,
        width: 2,
      },
      ...wheel([-20, 54]),
      ...wheel([32, 54]),
    ];
  },

  quotes: (): Shape[] => {
    // One mark is 26 wide; the copy is moved by 34, which leaves a gap of 8.
    const mark = path('M0 30C0 12 10 2 26 0V9C17 11 13 16 13 22H26V46H0Z');
    return [
      { outlines: mark, fill: palette.orange },
      {
        outlines: mark.map((outline) => map(outline, ([x, y]) => [x + 34, y])),
        fill: palette.orange,
      },
    ];
  },
};
