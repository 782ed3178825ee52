/*
 * Builds the scene of a shield with a tick in front of a standing certificate, on a round plinth
 * with a stack of coins. Layers are painted in order, so rings and plinth come first and the cards
 * last. Shapes are given around the origin and moved by onStage, but the points in "around" are
 * canvas points, as the layer's transform applies to shapes that have been moved already. The last
 * entrance, that of the rings, ends at 1.4 of 2.4 seconds.
 */
import { coin, floorShadow, hoverShadow, linearGradient, materials } from '../../drawing/elements';
import { icons } from '../../drawing/icons';
import { ellipse, type Outline, rectangle } from '../../drawing/outline';
import { palette } from '../../drawing/palette';
import { shield, shieldTick } from '../../drawing/shield';
import { disc, onFloor, onRightWall, type Point3D, plate } from '../../drawing/solids';
import type { Shape } from '../../drawing/svg';
import { easing } from '../scene';
import { noteAppears, onStage, stage } from './stage';

/**
 * Shield, tick and shield shadow derive from this point, so they move together when it changes.
 */
const shieldAt: Point3D = { x: 40, y: 10, z: 92 };
const certificate: Point3D = { x: -30, y: -46, z: 108 };
/**
 * The ends of the shadow's line on the plinth, whose top is at 0. Only y and z are replaced, so it
 * keeps the shield's x.
 */
const underShield: [Point3D, Point3D] = [
  { ...shieldAt, y: 34, z: 0 },
  { ...shieldAt, y: -12, z: 0 },
];
/**
 * Runs along y, from 42 on one side of the certificate's point to 40 on the other.
 */
const underCertificate: [Point3D, Point3D] = [
  { ...certificate, y: -4, z: 0 },
  { ...certificate, y: -86, z: 0 },
];
/**
 * Coordinates count from the certificate's middle: its plate reaches from -46 to 46 across and
 * from -66 to 66 down, and the bars have to stay within that.
 */
const onCertificate = (outline: Outline) => onRightWall(outline, certificate);

/**
 * Lies at -14, just below the plinth's underside at -12. The radii of 132 and 116 exceed the
 * plinth's 100, so the rings show around it.
 */
const ring = (radius: number, opacity: number): Shape => ({
  outlines: [onFloor(ellipse([0, 0], radius * 2), { x: 0, y: 0, z: -14 })],
  stroke: palette.blueSoft,
  width: 1.2,
  opacity,
});

/**
 * The tick has a layer of its own because "draws" trims all paths of a layer; together with the
 * shield, its outlines would be traced too.
 */
export const safety = stage([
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
    name: 'rings',
    shapes: onStage([ring(132, 0.35), ring(116, 0.6)]),
    around: [180, 344],
    enter: { at: 0.3, lasts: 1.1, scale: 0.6, fade: true },
  },
  {
    name: 'plinth',
    shapes: onStage([
      floorShadow({ x: -100, y: -100, z: -30, width: 200, depth: 200, radius: 100 }, 52, 0.4),
      ...disc({ x: 0, y: 0, z: -12, radius: 100, height: 12 }, materials.white),
    ]),
  },
  {
    name: 'certificate',
    shapes: onStage([
      hoverShadow([underCertificate], 18, 0.45),
      ...plate(rectangle(-46, -66, 92, 132, 13), certificate, 9, {
        top: '#DDE2F5',
        left: '#A9B4DF',
        right: '#FFFFFF',
      }),
      { outlines: [onCertificate(rectangle(-30, -48, 40, 9, 4.5))], fill: palette.orange },
      {
        outlines: [-26, -12, 2].map((y) => onCertificate(rectangle(-30, y, 60, 5, 2.5))),
        fill: palette.bluePale,
      },
    ]),
    enter: { at: 0.1, lasts: 0.6, shift: [0, 40], fade: true },
  },
  {
    name: 'shield',
    shapes: onStage([hoverShadow([underShield], 22, 0.6), ...shield(shieldAt)]),
    around: [210, 250],
    enter: { at: 0.2, lasts: 0.7, shift: [0, -60], scale: 0.8, fade: true, ease: easing.settle },
  },
  {
    name: 'tick',
    shapes: onStage(shieldTick(shieldAt)),
    enter: { at: 0.6, lasts: 0.45 },
    draws: true,
  },
  {
    name: 'coins',
    shapes: onStage([0, 1, 2].flatMap((i) => coin({ x: -20, y: 64, z: i * 7 }, 19))),
    enter: { at: 0.3, lasts: 0.6, shift: [0, -30], fade: true },
  },
  noteAppears(
    [20, 104],
    {
      label: 'Bonds held in',
      value: 'Your demat',
      icon: icons.certificate(palette.orange),
      tint: palette.orangeTint,
    },
    0.45,
  ),
  noteAppears(
    [178, 394],
    {
      label: 'Bank FDs insured',
      value: 'Up to ₹5 lakh',
      icon: icons.safe(palette.blue),
      tint: palette.blueTint,
    },
    0.6,
  ),
]);
