/*
 * Builds the scene of four growing columns on a plinth, with coins landing on the tallest and two
 * info cards. Each column is a blue deposit of equal height with an orange part for the interest
 * on top, and every part grows out of a thin slab. The columns are painted from the last year to
 * the first, but each keeps its own index, so the first year still starts earliest.
 */
import { coin, floorShadow, hoverShadow, materials } from '../../drawing/elements';
import { icons } from '../../drawing/icons';
import { palette } from '../../drawing/palette';
import { type Box, block, type Point3D } from '../../drawing/solids';
import { easing, type Layer } from '../scene';
import { noteAppears, onStage, stage } from './stage';

/**
 * Its top face lies at 0, the level on which the columns stand.
 */
const plinth: Box = { x: -56, y: -140, z: -12, width: 112, depth: 280, height: 12, radius: 30 };

const size = 44;
/**
 * The columns are 58 apart. The interest is a height in drawing units, not an amount.
 */
const years = [
  { y: 82, interest: 10 },
  { y: 24, interest: 28 },
  { y: -34, interest: 54 },
  { y: -92, interest: 92 },
];

const columnShadow = ({ y }: { y: number }): [Point3D, Point3D] => [
  { x: 2, y: y + 14, z: 0 },
  { x: 18, y: y + 14, z: 0 },
];

function column({ y, interest }: { y: number; interest: number }, index: number): Layer[] {
  const foot = { x: -size / 2, y: y - size / 2, width: size, depth: size, radius: 11 };
  // One function draws both the full and the flat state, because lottie pairs their outlines by
  // position when it morphs one into the other.
  const deposit = (height: number) => onStage(block({ ...foot, z: 0, height }, materials.blue));
  const returns = (height: number, z: number) =>
    onStage(block({ ...foot, z, height }, materials.orange));
  const at = 0.05 + index * 0.06;
  return [
    {
      name: `deposit ${index}`,
      shapes: deposit(50),
      before: deposit(1),
      enter: { at, lasts: 0.5 },
    },
    {
      name: `returns ${index}`,
      shapes: returns(interest, 50),
      before: returns(1, 50),
      enter: { at: at + 0.16, lasts: 0.8, ease: easing.settle },
    },
  ];
}

/**
 * The coins stack at 142, the top of the last column: 50 of deposit and 92 of interest. They start
 * at 0.7, 0.84 and 0.98 seconds, each 6 higher than the one before, and only the first has a
 * shadow, as the others lie on a coin.
 */
function coinFalls(index: number): Layer {
  const shadow = floorShadow({ x: -16, y: -108, z: 142, width: 32, depth: 32, radius: 16 }, 6, 0.4);
  const shapes = coin({ x: 0, y: -92, z: 142 + index * 6 }, 17);
  return {
    name: `coin ${index}`,
    shapes: onStage(index ? shapes : [shadow, ...shapes]),
    enter: { at: 0.7 + index * 0.14, lasts: 0.45, shift: [0, -70], fade: true },
  };
}

export const growth = stage([
  {
    name: 'plinth',
    shapes: onStage([
      floorShadow({ ...plinth, z: -30 }, 52, 0.4),
      ...block(plinth, materials.white),
    ]),
  },
  {
    name: 'shadows',
    shapes: onStage([hoverShadow(years.map(columnShadow), 22, 0.5)]),
    enter: { at: 0.2, lasts: 0.5, fade: true },
  },
  ...[...years].reverse().flatMap((year, index) => column(year, years.length - 1 - index)),
  ...[0, 1, 2].map(coinFalls),
  noteAppears(
    [26, 116],
    {
      label: 'FDs up to',
      value: '9.20% p.a.',
      icon: icons.safe(palette.blue),
      tint: palette.blueTint,
    },
    0.35,
  ),
  noteAppears(
    [186, 392],
    {
      label: 'Corporate bonds',
      value: '10–12% p.a.',
      icon: icons.certificate(palette.orange),
      tint: palette.orangeTint,
    },
    0.55,
  ),
]);
