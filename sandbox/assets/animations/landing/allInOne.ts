/*
 * Builds the scene of a phone lying on the floor with six product tiles floating above its screen
 * and two info cards beside it. Later layers are painted over earlier ones, so the order is phone,
 * shadows, tiles, cards. Solids are placed in floor coordinates around the origin and moved to the
 * canvas by onStage, while the cards are given canvas points directly. The last entrance ends at
 * 1.3 of the stage's 2.4 seconds, after which the picture rests.
 */
import { floorShadow, hoverShadow, linearGradient, materials } from '../../drawing/elements';
import { textOutlines } from '../../drawing/font';
import { icons } from '../../drawing/icons';
import { ellipse, type Outline, rectangle } from '../../drawing/outline';
import { palette } from '../../drawing/palette';
import { products } from '../../drawing/products';
import { type Box, block, onFloor, type Point3D } from '../../drawing/solids';
import { easing, type Layer } from '../scene';
import { noteAppears, onStage, stage } from './stage';

const phone: Box = { x: -64, y: -128, z: 0, width: 128, depth: 256, height: 12, radius: 24 };
/**
 * The phone's corner moved in by 7 on both axes and up to its top face at 12. The screen's 114 by
 * 242 leaves the same border of 7 on the other sides.
 */
const screen: Point3D = { x: -57, y: -121, z: 12 };
const onScreen = (outline: Outline) => onFloor(outline, screen);

const label = { size: 12, weight: 'SemiBold', align: 'centre' } as const;

const dark = { top: '#2A3E9E', left: palette.blueDeep, right: '#131C4A' };
const blue = { top: '#3A50B8', left: '#4359C4', right: palette.blue };

const tile = 50;
/**
 * The order is both the painting order and the order of entering. The heights fall from 112 to 24
 * along it.
 */
const tiles = [
  { draw: products.app, column: 0, row: 0, z: 112, material: blue },
  { draw: products.bond, column: 1, row: 0, z: 92 },
  { draw: products.deposit, column: 0, row: 1, z: 76 },
  { draw: products.shares, column: 1, row: 1, z: 56 },
  { draw: products.gold, column: 0, row: 2, z: 42 },
  { draw: products.usStocks, column: 1, row: 2, z: 24 },
];

/** Where the shadow of a tile falls on the screen. */
function tileShadow({ column, row }: { column: number; row: number }): [Point3D, Point3D] {
  // The centre of the tile, on the screen's surface at 12. Column 0, row 0 gives -29 and -87, the
  // middle of a tile of 50 with its corner at -54 and -112. The step of 58 is the tile and its
  // gap, so it has to change along with tileLayer.
  const [x, y, z] = [column * 58 - 29, row * 58 - 87, 12];
  return [
    { x: x - 6, y: y + 6, z },
    { x: x + 6, y: y - 6, z },
  ];
}

function tileLayer(
  { draw, column, row, z, material }: (typeof tiles)[number],
  index: number,
): Layer {
  // Two columns of 50 with a gap of 8 make 108, so starting at -54 centres them on the phone.
  const [x, y] = [-54 + column * (tile + 8), -112 + row * (tile + 8)];
  const foot = { x, y, width: tile, depth: tile, radius: 12 };
  return {
    name: `tile ${index}`,
    shapes: onStage([
      ...block({ ...foot, z, height: 8 }, material ?? materials.white),
      ...draw({ x: x + tile / 2, y: y + tile / 2, z: z + 8 }),
    ]),
    enter: { at: 0.1 + index * 0.06, lasts: 0.7, shift: [0, 50], fade: true, ease: easing.settle },
  };
}

export const allInOne = stage([
  {
    name: 'backdrop',
    shapes: [
      {
        outlines: [ellipse([180, 218], 316)],
        fill: linearGradient([180, 60], [180, 376], '#EEF1FC', '#FFFFFF'),
      },
    ],
  },
  {
    name: 'phone',
    shapes: onStage([
      floorShadow({ ...phone, z: -24 }, 52, 0.4),
      ...block(phone, dark),
      { outlines: [onScreen(rectangle(0, 0, 114, 242, 18))], fill: '#F7F8FE' },
      { outlines: [onScreen(rectangle(10, 202, 94, 26, 13))], fill: palette.orange },
      { outlines: textOutlines('Invest', [57, 219], label).map(onScreen), fill: palette.white },
    ]),
    enter: { at: 0, lasts: 0.5, shift: [0, 30], fade: true },
  },
  {
    name: 'shadows',
    shapes: onStage([hoverShadow(tiles.map(tileShadow), 24, 0.34)]),
    enter: { at: 0.3, lasts: 0.5, fade: true },
  },
  ...tiles.map(tileLayer),
  noteAppears(
    [20, 104],
    {
      label: 'Portfolio',
      value: '₹4,82,500',
      icon: icons.pie(palette.blue),
      tint: palette.blueTint,
    },
    0.45,
  ),
  noteAppears(
    [208, 394],
    {
      label: 'Gold from',
      value: '₹10',
      icon: icons.bars(palette.orange),
      tint: palette.orangeTint,
    },
    0.6,
  ),
]);
