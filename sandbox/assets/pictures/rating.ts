/*
 * Builds a small scene from solids in three dimensions, projects it to flat shapes and scales the
 * result onto a pale oval. The order of the scene's list matters: shadow and rear star come first,
 * then the phone, its screen and face, and the two front stars last.
 */
import { hoverShadow, linearGradient, materials } from '../drawing/elements';
import { fitInto } from '../drawing/frame';
import { star } from '../drawing/objects';
import { ellipse, type Outline, path, rectangle } from '../drawing/outline';
import { palette } from '../drawing/palette';
import { onRightWall, type Point3D, plate } from '../drawing/solids';
import { type Shape, svg } from '../drawing/svg';

/**
 * The depth follows the radius, so stars of all sizes keep their proportions: a radius of 20 gives
 * 6.
 */
const goldStar = (radius: number, middle: Point3D): Shape[] =>
  star(radius).flatMap((outline) =>
    plate(outline, middle, radius * 0.3, { ...materials.gold, face: '#F7CE55' }),
  );

/** A phone that smiles among stars. */
export function happyPhone(): string {
  const size = { width: 320, height: 130 };
  // Half of the phone's height of 92, so its lower edge rests at z 0, level with the shadow.
  const middle: Point3D = { x: 0, y: 0, z: 46 };
  // Projects flat drawings with the phone's own middle, which keeps screen, eyes and mouth in
  // place on its front.
  const on = (outline: Outline) => onRightWall(outline, middle);
  const scene: Shape[] = [
    hoverShadow(
      [
        [
          { x: -60, y: 60, z: 0 },
          { x: 60, y: -60, z: 0 },
        ],
      ],
      22,
      0.3,
    ),
    ...goldStar(20, { x: -34, y: 44, z: 66 }),
    ...plate(rectangle(-29, -46, 58, 92, 11), middle, 10, {
      ...materials.blue,
      face: palette.blue,
    }),
    { outlines: [on(rectangle(-25, -42, 50, 84, 8))], fill: '#F7F8FE' },
    { outlines: [ellipse([-10, -9], 7, 9), ellipse([10, -9], 7, 9)].map(on), fill: palette.ink },
    { outlines: path('M-12 6C-7 15 7 15 12 6').map(on), stroke: palette.ink, width: 3.2 },
    ...goldStar(26, { x: 30, y: -34, z: 24 }),
    ...goldStar(14, { x: 8, y: 52, z: 30 }),
  ];
  return svg(size, [
    {
      outlines: [ellipse([160, 84], 280, 84)],
      fill: linearGradient([0, 42], [0, 126], '#E9EDFB', '#FBFCFF'),
    },
    ...fitInto(scene, { x: 30, y: 3, width: 260, height: 116 }),
  ]);
}
